#pragma once
#include "game/data/api/products.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace game::shop {

/// A subscription that the store sells.
struct SubscriptionIAPProductData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"SubscriptionIAPProductData", "[Shop]SubscriptionProducts"};
  /// From which its daily bonus is drawn.
  std::string BonusGroupID;
  BOOST_DESCRIBE_CLASS(SubscriptionIAPProductData, (IAPSheetData), (BonusGroupID), (), ())
};

/// What may be in a daily bonus: one row of each bundle in the group is.
struct SubscriptionIAPBonusData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"SubscriptionIAPBonusData", "[Shop]SubscriptionBonus"};
  std::string GroupID, BundleID;
  BOOST_DESCRIBE_CLASS(SubscriptionIAPBonusData, (RewardableSheetData), (GroupID, BundleID), (), ())
};

/// Whether subscriptions are offered and give anything.
struct UserSubscriptionRemoteModel : data::StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "subscription_config";
  BOOST_DESCRIBE_CLASS(UserSubscriptionRemoteModel, (StatusCachedRemoteModel), (), (), ())
};

}  // namespace game::shop
