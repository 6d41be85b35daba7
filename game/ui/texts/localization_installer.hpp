#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ui {

/// The texts of the game in the player's language.
class LocalizationProviderInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::ui
