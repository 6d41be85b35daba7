#include "game/ads/no_ads/ads_access_model_provider.hpp"

namespace game::ads {

AdsAccessModels AdsAccessRemoteModel::Get(shop::PaidUserType type) const {
  for (auto& group : PaidTypeModels)
    if (std::ranges::count(group.PaidUserTypes, type)) return group.AdsAccessModels;
  return {};
}

AdsAccessModel AdsAccessModelProvider::GetModel(RewardedAdContext context) const {
  const AdsAccessModels models = _models.GetModel().Get(_player.GetPaidUserType().Get());
  switch (context) {
    using enum RewardedAdContext;
    case shop_item:
      return models.ShopCoins;
    case shop_hint:
    case shop_magnet:
    case shop_pointer:
      return models.ShopBoosters;
    case field:
    case gameplay_coins:
      return models.GameplayCoins;
    case win:
      return models.WinWindowCoins;
    case interstitial_interrupt:
      return models.GameplayInterruptBonus;
    case wof:
      return models.WofSpin;
    case daily_reward:
      return models.DailyReward;
    case progressive_offer:
      return models.ProgressiveOfferReward;
    case journey_quest_cooldown:
      return models.QuestCooldown;
    case journey_ability:
      return models.JourneyAbilityCharge;
    case no_booster:
      return models.ClassicBooster;
    case free_present:
      return models.FreePresent;
    case season_event_start:
      return models.SeasonEventStart;
    case collection_item_requested:
      return models.CollectionItemRequested;
    case daily_levels:
      return models.DailyLevels;
    case no_event_booster:
      return models.EventBooster;
    case coin_market_refresh:
      return models.CoinMarketRefresh;
    case extra_booster:
      break;
  }
  throw std::out_of_range("rewardedAdContext");
}

}  // namespace game::ads
