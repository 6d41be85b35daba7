#pragma once
#include "game/game.hpp"

namespace game::ads {

/// Where a rewarded ad is offered. Analytics get the name as the reason.
enum class RewardedAdContext {
  no_booster,
  extra_booster,
  win,
  field,
  wof,
  interstitial_interrupt,
  daily_reward,
  shop_item,
  journey_ability,
  shop_hint,
  shop_magnet,
  shop_pointer,
  free_present,
  progressive_offer,
  journey_quest_cooldown,
  gameplay_coins,
  season_event_start,
  collection_item_requested,
  daily_levels,
  no_event_booster,
  coin_market_refresh
};
BOOST_DESCRIBE_ENUM(RewardedAdContext, no_booster, extra_booster, win, field, wof, interstitial_interrupt, daily_reward,
                    shop_item, journey_ability, shop_hint, shop_magnet, shop_pointer, free_present, progressive_offer,
                    journey_quest_cooldown, gameplay_coins, season_event_start, collection_item_requested, daily_levels,
                    no_event_booster, coin_market_refresh)

}  // namespace game::ads
