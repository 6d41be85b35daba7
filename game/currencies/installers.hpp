#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// Energy, which levels may cost.
struct EnergyServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// What lies in levels to be taken.
struct DynamicSpawnInstaller final : Installer {
  void Install(Container& container) override;
};

/// Buttons that sell something.
struct PurchaseModelsInstaller final : Installer {
  void Install(Container& container) override;
};

/// What shows the player the rewards that were granted.
struct EffectsRewardsInstaller final : Installer {
  void Install(Container& container) override;
};

/// Getting and paying.
struct RewardServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// What the player has, begins with, and what it looks like.
struct UserValuablesInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::currencies
