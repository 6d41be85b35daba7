#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::level {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// Binds what builds levels, and the rules of the modes.
struct GameplayInstaller final : Installer {
  void Install(Container& container) override;
};

struct GameMessageInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::level
