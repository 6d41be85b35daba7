#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ui {

/// Windows, the Back key and the waiting screen.
class WindowsServiceInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ui
