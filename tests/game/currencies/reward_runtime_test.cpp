#include <gtest/gtest.h>

#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/no_ads/no_ads_rewards.hpp"
#include "game/composition/common_installer.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/currencies/valuables/valuables_initial_data_setup.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/time_zone.hpp"

namespace game::currencies {
namespace {

using boosters::BoosterType;
using data::RewardBooster;
using data::RewardCurrency;

template <class R, class... A>
data::Rewards One(A... arguments) {
  return {std::make_shared<R>(arguments...)};
}

/// A player with 50 coins on a device that can be started again.
struct Player {
  Player() {
    run.emplace(profile, [&](Container& container) {
      container.BindInstance(trusted).As<core::IServerTimeProvider>();
      container.BindInstance(events).Interfaces();
      container.Bind<UserDataValuableStorageAdapter>().Interfaces();
      container.Bind<ads::NoAdsReward>().Interfaces();
      container.Bind<ads::TemporaryNoAdsReward>().Interfaces();
      container.Bind<RewardService>().Interfaces();
    });
    core::RunStage<core::PostLoadProgressInitializeState>(run->container);
    Get<IUserDataValuableStorageAdapter>().TryChangeAmount(CurrencyType::Coin, 50);
    auto tell = [&](std::string_view what) {
      return [&, what](auto& reward) { told += fmt::format("{}{} ", what, reward->ToString()); };
    };
    listening.Add(Get<IRewardSpender>().OnSpend().Subscribe(tell("-")));
    listening.Add(Get<IRewardReceiver>().OnReceive().Subscribe(tell("+")));
    listening.Add(Get<IRewardExchanger>().OnExchange().Subscribe([&](auto&) { told += "="; }));
    listening.Add(
        run->container.Get<player_data::ISaveTriggerObserver>().OnSaveRequested().Subscribe([&] { ++saves; }));
  }

  template <class T>
  T& Get() {
    return run->container.Get<T>();
  }
  int Count(Valuable valuable) { return Get<IUserDataValuableStorageAdapter>().GetReactiveProperty(valuable).Get(); }

  player_data::Profile profile;
  CapturedLog log;
  core::ManualClock trusted;
  struct Events final : Implements<events::IEventTicketsProvider> {
    std::optional<events::TicketsType> Resolve(events::TicketsType) const override { return running; }
    const events::EventTicketsSheetData* TryGetTicketByType(events::TicketsType) const override { return nullptr; }
    std::optional<events::TicketsType> running;
  } events;
  std::optional<player_data::GameRun> run;
  std::string told;
  int saves = 0;
  Bag listening;
};

struct Case {
  std::string_view name;
  std::function<bool(Player&)> act;
  int coins, compasses;
  std::string_view told;
  /// With nothing told there is nothing to save.
  bool succeeds = true;
};

TEST(RewardRuntime, GrantsTakesAndExchanges) {
  const auto receive = [](data::Rewards rewards) {
    return [rewards](Player& player) {
      player.Get<IRewardReceiver>().Receive(rewards);
      return true;
    };
  };
  const auto spend = [](data::Rewards price) {
    return [price](Player& player) { return player.Get<IRewardSpender>().Spend(price); };
  };
  const auto exchange = [](data::Rewards price, data::Rewards rewards) {
    return [=](Player& player) { return player.Get<IRewardExchanger>().Exchange(price, rewards, "test"); };
  };
  const auto coins = [](int value) { return One<RewardCurrency>(CurrencyType::Coin, value); };
  const auto compass = One<RewardBooster>(BoosterType::Compass, 1);
  const data::Rewards mixed{nullptr, coins(-5)[0], std::make_shared<data::RewardWardrobeItem>("hat"), coins(7)[0]};
  const auto bundle = One<data::RewardsBundle>(data::Rewards{coins(5)[0], compass[0]});
  constexpr int most = std::numeric_limits<int>::max();

  const Case cases[]{
      {"coins", receive(coins(10)), 60, 0, "+Coin:10 "},
      {"more coins than fit in", receive(coins(most)), most, 0, "+Coin:max "},
      {"a bundle: its parts first", receive(bundle), 55, 1, "+Coin:5 +Compass:1 +bundle "},
      {"what nobody can grant doesn't stop the others", receive(mixed), 57, 0, "+Coin:7 "},
      {"a price", spend(coins(30)), 20, 0, "-Coin:30 "},
      {"too high a price", spend(coins(51)), 50, 0, "", false},
      {"a price that would be a gift", spend(coins(-1)), 50, 0, "", false},
      {"a price in boosters", spend(compass), 50, 0, "", false},
      {"nothing to pay", spend({}), 50, 0, ""},
      {"a purchase", exchange(coins(30), compass), 20, 1, "-Coin:30 +Compass:1 ="},
      {"a gift", exchange({}, compass), 50, 1, "+Compass:1 ="},
      {"a purchase of nothing: levels are paid so", exchange(coins(30), {}), 20, 0, "-Coin:30 ="},
      {"one that the player can't pay", exchange(coins(60), compass), 50, 0, "", false},
      {"one that can't be granted costs nothing", exchange(coins(30), mixed), 50, 0, "", false},
  };
  const std::pair<std::string, std::string> shorter[]{
      {coins(most)[0]->ToString(), "Coin:max"}, {bundle[0]->ToString(), "bundle"},
      {compass[0]->ToString(), "Compass:1"},    {coins(10)[0]->ToString(), "Coin:10"},
      {coins(5)[0]->ToString(), "Coin:5"},      {coins(30)[0]->ToString(), "Coin:30"},
      {coins(7)[0]->ToString(), "Coin:7"}};
  for (auto& one : cases) {
    SCOPED_TRACE(one.name);
    Player player;
    EXPECT_EQ(one.act(player), one.succeeds);
    for (auto& [text, name] : shorter)
      for (std::size_t at; (at = player.told.find(text)) != player.told.npos;)
        player.told.replace(at, text.size(), name);
    EXPECT_EQ(player.told, one.told);
    EXPECT_EQ(player.Count(CurrencyType::Coin), one.coins);
    EXPECT_EQ(player.Count(BoosterType::Compass), one.compasses);
    player.run->PassFrames(3);
    EXPECT_EQ(player.saves, one.told.empty() ? 0 : 1);
  }
}

TEST(RewardRuntime, SavesAHundredGrantsOnce) {
  Player player;
  for (int i = 0; i < 100; ++i) player.Get<IRewardReceiver>().Receive(One<RewardCurrency>(CurrencyType::Star, 1));
  player.run->PassFrames(3);
  EXPECT_EQ(player.Count(CurrencyType::Star), 100);
  EXPECT_EQ(player.saves, 1);
}

TEST(RewardRuntime, KeepsTicketsThatCameWithoutAnEventForTheNextOne) {
  using enum events::TicketsType;
  Player player;
  for (int i = 0; i < 2; ++i) player.Get<IRewardReceiver>().Receive(One<data::RewardTickets>(CurrentActive, 15));
  EXPECT_EQ(player.Count(Snowball), 0);
  player.events.running = Snowball;
  for (auto [type, count] : {std::pair(Snowball, 30), {CurrentActive, 30}, {Bat, 0}})
    EXPECT_EQ(player.Count(type), count);
  player.events.running = Bat;
  for (auto [type, count] : {std::pair(Snowball, 30), {CurrentActive, 0}}) EXPECT_EQ(player.Count(type), count);
}

TEST(RewardRuntime, BeginsTimeWithoutAdsWhenTheTimeIsCertain) {
  Player player;
  player.trusted.isCertain.Set(false);
  player.Get<IRewardReceiver>().Receive(One<data::RewardTemporaryNoAds>(3600));
  auto& ads = player.run->Get<ads::AdsUserModel>();
  EXPECT_FALSE(ads.TryGetInterstitialDisableEndDate());
  EXPECT_EQ(ads.PendingNoAdsSeconds, 3600) << "saved: the game may end before";
  player.trusted.now = player.trusted.now.AddHours(5);
  player.trusted.isCertain.Set(true);
  for (auto* place : {TimeZone::kBerlin, TimeZone::kSantiago}) {
    const TimeZone zone(place);  // whoever travels loses nothing
    EXPECT_TRUE(ads.HasInterstitialDisabledTemporary(player.trusted.GetServerTime().AddMinutes(59)));
    EXPECT_FALSE(ads.HasInterstitialDisabledTemporary(player.trusted.GetServerTime().AddMinutes(61)));
  }
}

TEST(StartingAmounts, AreGivenOnceAndOnlyWhereThereIsNothing) {
  Player player;
  Table<ValuablesInitialData> amounts;
  amounts.rows["start"].rewards = {std::make_shared<RewardCurrency>(CurrencyType::Coin, 100),
                                   std::make_shared<data::RewardNoAds>(true),
                                   std::make_shared<RewardBooster>(BoosterType::Compass, 3)};
  Table<EnergyConfigData> energy;
  energy.rows["0"].StartEnergy = RewardCurrency(CurrencyType::Energy, 30);
  tutorials::OneTimeEventsProvider events(
      player.Get<player_data::IUserDataProvider<tutorials::OneTimeEventsUserModel>>(), player.run->GetSaving());
  auto& progress = player.Get<player_data::IUserDataContainerBinder>();
  ValuablesInitialDataSetup setup(amounts, energy, player.Get<IUserDataValuableStorageAdapter>(), events, progress);

  setup.Initialization();
  EXPECT_EQ(player.Count(CurrencyType::Coin), 50) << "there were some";
  EXPECT_EQ(player.Count(BoosterType::Compass), 3) << "a wrong reward before it is passed over";
  EXPECT_EQ(player.Count(CurrencyType::Energy), 30);

  player.Get<IRewardSpender>().Spend(One<RewardCurrency>(CurrencyType::Energy, 30));
  setup.Initialization();
  EXPECT_EQ(player.Count(CurrencyType::Energy), 0);
  progress.ResetProviders();
  EXPECT_EQ(player.Count(CurrencyType::Coin), 100) << "a new player";
}

}  // namespace
}  // namespace game::currencies
