#include "game/data/api/rewards.hpp"

#include <gtest/gtest.h>

namespace game::data {
namespace {

using Reward = std::shared_ptr<const IReward>;

TEST(RewardRecords, AreKnownByTheirMembers) {
  const std::pair<std::string, std::string> cases[]{
      {R"({"Value":5,"BoosterType":2})", "RewardBooster, BoosterType: Magnet; Value: 5"},
      {R"({"AbilityType":1,"BoosterType":0})", "RewardBooster, BoosterType: Search; Value: 0"},
      {R"({"CurrencyType":"Vararoz","Value":50})", "RewardCurrency, CurrencyType: Vararoz; Value: 50"},
      {R"({"MetaBoosterType":1,"Value":1})", "RewardMetaBooster, MetaBoosterType: Stopwatch; Value: 1"},
      {R"({"TicketType":0})", "RewardTickets, TicketType: Snowball; Value: 0"},
      {R"({"AbilityType":2,"Value":3})", "RewardAbility, AbilityType: Fairy; Value: 3"},
      {R"({"CostumeItemID":"hat"})", "RewardWardrobeItem, ItemID: hat"},
      {R"({"CostumeID":"fairy"})", "RewardWardrobeCostume CostumeID: fairy"},
      {R"({"LocationID":"moon"})", "RewardLocation, LocationID: moon"},
      {R"({"EventPassID":"easter"})", "RewardEventPass, EventID: easter"},
      {R"({"ExtendedEventID":"easter"})", "RewardEventExtension, EventID: easter"},
      {R"({"JourneyPassID":"1"})", "RewardJourneyPass, ListId: 1"},
      {R"({"SubscriptionID":"gold"})", "RewardSubscription, SubscriptionStoreID: gold"},
      {R"({"FreePresentSeconds":60})", "RewardFreePresent, CycleCooldownSeconds: 60"},
      {R"({"GrantNoAds":1})", "RewardNoAds, IsEnable: True"},
      {R"({"GrantNoAds":2})", "RewardNoAds, IsEnable: False"},
      {R"({"NoAdsSeconds":9})", "RewardTemporaryNoAds, Seconds: 9"},
      {R"({"JourneyKey":2})", "RewardKey, KeysCount: 2"},
      {R"({"RewardedAdCount":1})", "RewardRewardedAd, RewardedAdCount: 1"},
  };
  for (auto& [json, text] : cases) {
    const auto reward = FromJson<Reward>(json);
    EXPECT_EQ(reward->ToString(), text);
    EXPECT_EQ(FromJson<Reward>(WriteJson(reward))->ToString(), text);
  }
  for (auto json : {R"({"Value":5})", "null"}) EXPECT_THROW(FromJson<Reward>(json), JsonError) << json;
}

TEST(RewardRecords, AreMultipliedAsCopies) {
  const RewardCurrency coins(currencies::CurrencyType::Coin, 3);
  EXPECT_EQ(Multiply(coins, 4)->ToString(), "RewardCurrency, CurrencyType: Coin; Value: 12");
  EXPECT_EQ(Multiply(coins, -2)->Value, 3);
  EXPECT_EQ(coins.Value, 3);
}

}  // namespace
}  // namespace game::data
