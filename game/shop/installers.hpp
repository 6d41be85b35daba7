#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::shop {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// Products that free from ads.
struct NoAdsProductsInstaller final : Installer {
  void Install(Container& container) override;
};

/// Purchases with real money, and what follows from them.
struct PurchasesInstaller final : Installer {
  void Install(Container& container) override;
};

/// The shop with its groups, the market for coins and the present.
struct ShopInstaller final : Installer {
  void Install(Container& container) override;
};

/// What the player subscribes to.
struct SubscriptionsInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::shop
