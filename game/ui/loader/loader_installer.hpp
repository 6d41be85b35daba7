#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ui {

/// The loading screen.
class UILoaderInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// What it tells the player meanwhile.
class PreloaderTipsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ui
