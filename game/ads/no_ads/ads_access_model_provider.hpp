#pragma once
#include "game/ads/api/ads.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/shop/api/paid_user_type.hpp"

namespace game::ads {

/// For each place.
struct AdsAccessModels {
  AdsAccessModel ShopCoins{.Placement = "store_coins"};
  AdsAccessModel ShopBoosters{.Placement = "store_booster"};
  AdsAccessModel GameplayCoins{.Placement = "classic_coins"};
  AdsAccessModel WinWindowCoins{.Placement = "completewindow_bonus"};
  AdsAccessModel GameplayInterruptBonus{.Placement = "interrupt_bonus"};
  AdsAccessModel WofSpin{.Placement = "wof_spin"};
  AdsAccessModel DailyReward{.Placement = "calendar_reward"};
  AdsAccessModel ProgressiveOfferReward{.Placement = "progressiveoffer_reward"};
  AdsAccessModel QuestCooldown{.Placement = "journey_quest"};
  AdsAccessModel JourneyAbilityCharge{.Placement = "journey_ability"};
  AdsAccessModel ClassicBooster{.Placement = "classic_booster"};
  AdsAccessModel FreePresent{.Placement = "store_giftbox"};
  AdsAccessModel SeasonEventStart{.Placement = "event_start"};
  AdsAccessModel CollectionItemRequested{.Placement = "collection_item"};
  AdsAccessModel DailyLevels{.Placement = "daily_levels"};
  AdsAccessModel EventBooster{.Placement = "event_booster"};
  AdsAccessModel CoinMarketRefresh{.Placement = "coinmarket_refresh"};
  BOOST_DESCRIBE_CLASS(AdsAccessModels, (),
                       (ShopCoins, ShopBoosters, GameplayCoins, WinWindowCoins, GameplayInterruptBonus, WofSpin,
                        DailyReward, ProgressiveOfferReward, QuestCooldown, JourneyAbilityCharge, ClassicBooster,
                        FreePresent, SeasonEventStart, CollectionItemRequested, DailyLevels, EventBooster,
                        CoinMarketRefresh),
                       (), ())
};

/// For whoever pays so much.
struct PaidUserTypeAdsAccessModels {
  std::vector<shop::PaidUserType> PaidUserTypes;
  ads::AdsAccessModels AdsAccessModels;
  BOOST_DESCRIBE_CLASS(PaidUserTypeAdsAccessModels, (), (PaidUserTypes, AdsAccessModels), (), ())
};

/// Whoever is in no list may watch a video or skip it everywhere.
struct AdsAccessRemoteModel {
  static constexpr std::string_view kKey = "ad_access_behavior";
  std::vector<PaidUserTypeAdsAccessModels> PaidTypeModels;
  /// The first group counts.
  AdsAccessModels Get(shop::PaidUserType type) const;
  BOOST_DESCRIBE_CLASS(AdsAccessRemoteModel, (), (PaidTypeModels), (), ())
};

class AdsAccessModelProvider final : public Implements<IAdsAccessModelProvider> {
 public:
  AdsAccessModelProvider(const data::IRemoteModelProvider<AdsAccessRemoteModel>& models,
                         const shop::IPaidUserStatusProvider& player)
      : _models(models), _player(player) {}

  AdsAccessModel GetModel(RewardedAdContext context) const override;

 private:
  const data::IRemoteModelProvider<AdsAccessRemoteModel>& _models;
  const shop::IPaidUserStatusProvider& _player;
};

}  // namespace game::ads
