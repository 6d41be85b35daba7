#include <gtest/gtest.h>

#include "game/ads/api/ads.hpp"

namespace game::ads {

TEST(RewardedAdReason, NamesOnlyABoosterFromALevel) {
  using enum RewardedAdContext;
  const data::Rewards lens{std::make_shared<data::RewardBooster>(boosters::BoosterType::Search, 1)};
  const data::Rewards coins{std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 50)};
  EXPECT_EQ((RewardedAdReason{field, lens}.GetId()), "field_hint");
  EXPECT_EQ((RewardedAdReason{field, coins}.GetId()), "field_complex_reward");
  EXPECT_EQ((RewardedAdReason{no_booster, lens}.GetId()), "no_booster_complex_reward");
  EXPECT_EQ((RewardedAdReason{wof, {}}.GetId()), "wof_complex_reward");
}

}  // namespace game::ads
