#pragma once
#include "game/core/api/clocks.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/subscriptions/subscription_tables.hpp"

namespace game::shop {

/// Draws the bonus of each day, so that everybody who asks gets the same.
class SubscriptionBenefitProvider final : public Implements<ISubscriptionBenefitsProvider> {
 public:
  SubscriptionBenefitProvider(const data::ISheetDataProvider<SubscriptionIAPProductData>& products,
                              const data::ISheetDataProvider<SubscriptionIAPBonusData>& bonuses,
                              player_data::IUserDataProvider<player_data::MetaUserModel>& meta,
                              const core::ILocalTimeProvider& localTime)
      : _products(products), _bonuses(bonuses), _meta(meta), _localTime(localTime) {}

  data::Rewards GetSubscriptionBenefits(std::string_view subscriptionId) const override;
  data::Rewards GetSubscriptionBonusRewards(std::string_view subscriptionId) const override;

 private:
  const data::ISheetDataProvider<SubscriptionIAPProductData>& _products;
  const data::ISheetDataProvider<SubscriptionIAPBonusData>& _bonuses;
  player_data::IUserDataProvider<player_data::MetaUserModel>& _meta;
  const core::ILocalTimeProvider& _localTime;
};

}  // namespace game::shop
