#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::ads {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// Ads of all kinds but videos, and what starts them.
struct AdsInstaller final : Installer {
  void Install(Container& container) override;
};

/// How the player can skip ads, or be rid of them.
struct NoAdsServiceInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::ads
