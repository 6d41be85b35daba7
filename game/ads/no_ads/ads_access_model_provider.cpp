#include "game/ads/no_ads/ads_access_model_provider.hpp"

namespace game::ads {
namespace {

/// As reports name the places.
std::string_view GetPlacement(RewardedAdContext context) {
  using enum RewardedAdContext;
  switch (context) {
    case shop_item:
      return "store_coins";
    case shop_hint:
    case shop_magnet:
    case shop_pointer:
      return "store_booster";
    case field:
    case gameplay_coins:
      return "classic_coins";
    case win:
      return "completewindow_bonus";
    case interstitial_interrupt:
      return "interrupt_bonus";
    case wof:
      return "wof_spin";
    case daily_reward:
      return "calendar_reward";
    case progressive_offer:
      return "progressiveoffer_reward";
    case journey_quest_cooldown:
      return "journey_quest";
    case journey_ability:
      return "journey_ability";
    case no_booster:
      return "classic_booster";
    case free_present:
      return "store_giftbox";
    case season_event_start:
      return "event_start";
    case collection_item_requested:
      return "collection_item";
    case daily_levels:
      return "daily_levels";
    case no_event_booster:
      return "event_booster";
    case coin_market_refresh:
      return "coinmarket_refresh";
    case extra_booster:
      break;
  }
  throw std::out_of_range("rewardedAdContext");
}

}  // namespace

AdsAccessModel AdsAccessModelProvider::GetModel(RewardedAdContext context) const {
  return {.RV = true, .Vararoz = true, .Placement = std::string(GetPlacement(context))};
}

}  // namespace game::ads
