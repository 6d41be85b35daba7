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

TEST(RewardedAdReason, IsCreatedForOneRewardOrNone) {
  using enum RewardedAdContext;
  const auto create = [](auto reward) {
    return RewardedAdReason::Create(win, std::make_shared<decltype(reward)>(reward));
  };
  EXPECT_EQ(RewardedAdReason::Create(win).GetId(), "win_");
  EXPECT_EQ(create(data::RewardBooster(boosters::BoosterType::Search, 1)).GetId(), "win_hint");
  const auto coins = create(data::RewardCurrency(currencies::CurrencyType::Coin, 50));
  EXPECT_EQ(coins.GetId(), "win_");
  EXPECT_TRUE(coins.Rewards.empty());
  EXPECT_THROW(create(data::RewardNoAds()), std::out_of_range);
  EXPECT_THROW(RewardedAdReason::Create(win, nullptr), std::out_of_range);
}

}  // namespace game::ads
