#pragma once
#include "game/currencies/api/reward_runtime.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/subscriptions/subscription_tables.hpp"

namespace game::shop {

/// Keeps the saved list of subscriptions that run, as the store and purchases say.
class UserSubscriptionProvider final : public Implements<IUserSubscriptionProvider, IUserSubscriptionEvents,
                                                         currencies::RewardReceiveStrategy<data::RewardSubscription>> {
 public:
  UserSubscriptionProvider(player_data::IUserDataProvider<player_data::SubscriptionUserModel>& saved,
                           const data::ISheetDataProvider<SubscriptionIAPProductData>& products,
                           const data::IRemoteModelProvider<UserSubscriptionRemoteModel>& settings,
                           player_data::ISaveTriggerProvider& saving)
      : _saved(saved), _products(products), _settings(settings), _saving(saving) {}

  void ActivateSubscription(std::string_view storeProductId) override;
  void DeactivateSubscription(std::string_view storeProductId) override;
  bool IsSubscriptionActive(std::string_view storeProductId) const override;
  bool IsAnySubscriptionActive() const override { return _saved.GetData().IsAnySubscriptionActive(); }
  bool IsSubscriptionFeatureEnabled() const override { return _settings.GetModel().IsEnabled; }
  std::vector<std::string> GetActiveSubscriptions() const override;

  const Signal<std::string>& OnSubscriptionActivated() const override { return _activated; }
  const Signal<std::string>& OnSubscriptionDeactivated() const override { return _deactivated; }

  /// It starts with the purchase.
  void Grant(const data::RewardSubscription& reward) override { ActivateSubscription(reward.SubscriptionStoreID); }
  Sprite GetSprite(const data::IReward&) const override { return FindSprite("ui/crown-icon"); }

 private:
  /// Empty for an unknown product.
  std::string FindId(std::string_view storeProductId) const;

  player_data::IUserDataProvider<player_data::SubscriptionUserModel>& _saved;
  const data::ISheetDataProvider<SubscriptionIAPProductData>& _products;
  const data::IRemoteModelProvider<UserSubscriptionRemoteModel>& _settings;
  player_data::ISaveTriggerProvider& _saving;
  Signal<std::string> _activated, _deactivated;
};

}  // namespace game::shop
