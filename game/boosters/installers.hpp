#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::boosters {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// Stacks of coins in levels.
struct CoinsInstaller final : Installer {
  void Install(Container& container) override;
};

struct BoosterInstaller final : Installer {
  void Install(Container& container) override;
};

/// How many boosters a day the player gets for videos.
struct BoosterRewardedLimitationInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::boosters
