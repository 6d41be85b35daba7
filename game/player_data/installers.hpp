#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// The copy of the progress in the player's account.
struct CloudInstaller final : Installer {
  void Install(Container& container) override;
};

/// The parts of the progress, how it is loaded and when it is saved.
struct UserDataInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::player_data
