#pragma once
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/api/purchases.hpp"
#include "services/analytics/analytics.hpp"
#include "services/publisher/publisher.hpp"

namespace game::analytics {

/// Keeps the services up to date on the player: whether they have ever paid, and how many coins they have.
class PlayerStatus final : public Implements<core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  PlayerStatus(IAnalytics& analytics, IPublisher& publisher, const shop::IPlayerPurchasesStorage& purchases,
               currencies::IUserDataValuableStorageAdapter& valuables)
      : _analytics(analytics), _publisher(publisher), _purchases(purchases), _valuables(valuables) {}

  void Initialization() override;

 private:
  void TellPurchaser();
  void TellCoins(int amount);

  IAnalytics& _analytics;
  IPublisher& _publisher;
  const shop::IPlayerPurchasesStorage& _purchases;
  currencies::IUserDataValuableStorageAdapter& _valuables;
  Subscription _onPurchase, _onCoins;
};

}  // namespace game::analytics
