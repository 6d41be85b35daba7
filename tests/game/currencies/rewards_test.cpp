#include <fstream>
#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "engine/render/wrappers.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/no_ads/no_ads_rewards.hpp"
#include "game/currencies/counters/valuable_counter.hpp"
#include "game/currencies/counters/valuable_flights.hpp"
#include "game/currencies/rewards/effects_rewards_service.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/currencies/rewards/reward_sprite_provider.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/ui/tooltips/reward_description_service.hpp"
#include "game/ui/tooltips/ui_tooltip.hpp"
#include "game/ui/windows/windows_service.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/bystanders.hpp"

namespace game::currencies {
namespace {

using boosters::BoosterType;

data::Rewards MakeRewards() {
  return {std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 100),
          std::make_shared<data::RewardBooster>(BoosterType::Search, 2), std::make_shared<data::RewardNoAds>(true),
          std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 50), std::make_shared<data::RewardNoAds>(true)};
}

TEST(Rewards, OfTheSameValuableAreAddedUp) {
  auto sums = SumDuplicatesRewards(MakeRewards());
  ASSERT_EQ(sums.size(), 4u);
  EXPECT_EQ(dynamic_cast<const data::AReward&>(*sums[0]).Value, 150);
  EXPECT_EQ(dynamic_cast<const data::AReward&>(*sums[1]).Value, 2) << "a booster is no coin, though both are 0";
}

/// A player, and what shows them their rewards.
struct RewardStage : UiStage {
  RewardStage() {
    auto take = [&]<class... T>(Types<T...>) { (void(project.BindInstance(player.container.Get<T>()).Self()), ...); };
    take(Types<IUserDataValuableStorageAdapter, player_data::IUserDataContainerBinder,
               player_data::IUserDataProvider<ads::AdsUserModel>>());
    project.BindInstance(world).Self();
    project.BindInstance(broker).Self();
    project.Bind<ValuablesAssetsProvider>().Interfaces();
    project.Bind<ValuableFlights>().Self().Interfaces();
    project.Bind<ads::NoAdsReward>().Interfaces();
    project.Bind<RewardSpriteProvider>().Interfaces();
    project.BindInstance(windows).Interfaces();
    project.BindInstance(tooltip).Interfaces();
    project.Bind<ui::UITooltipRewardDescriptionService>().Interfaces();
    world.templates.AddFolder("content/templates");
  }

  player_data::Profile profile;
  player_data::GameRun player{
      profile, [](Container& container) { container.Bind<UserDataValuableStorageAdapter>().Interfaces(); }};
  MessageBroker broker;
  Bystanders bystanders;
  ui::WindowsService windows{world, lock, broker, bystanders.Get<assets::IAssetsProvider>()};
  ui::UITooltip tooltip{world, screen, input};
};

TEST(Rewards, AreShownInTheirOrder) {
  RewardStage stage;
  auto& windows = stage.windows;
  EffectsRewardsService service(windows, stage.project.Get<IValuableFlights>());
  std::string heard;
  auto subscription = stage.broker.Receive<MessageRewardReceiveAnimation>().Subscribe(
      [&](const MessageRewardReceiveAnimation& message) { heard += message.Reward->ToString() + "; "; });
  std::string expected;
  for (auto& reward : SumDuplicatesRewards(MakeRewards())) expected += reward->ToString() + "; ";

  auto first = service.PlayReceive(MakeRewards(), [&] { heard += "end"; });
  for (int i = 0; i < 600 && !first.IsDone(); ++i) stage.Frame();
  EXPECT_TRUE(first.IsDone());
  EXPECT_EQ(heard, expected + "end");
  EXPECT_TRUE(windows.AllClosedAndNotOpening());

  auto forced = service.PlayReceive(MakeRewards());
  stage.Frame();
  auto refused = service.PlayReceive(MakeRewards());
  windows.ForceCloseAllOpenWindowsImmediately();
  stage.Frame();
  EXPECT_TRUE(forced.IsDone());
  for (int i = 0; i < 600 && !refused.IsDone(); ++i) stage.Frame();
  EXPECT_TRUE(refused.IsDone()) << "it waited until it could open";
}

TEST(Counters, CountWhatHasArrived) {
  RewardStage stage;
  auto& valuables = stage.project.Get<IUserDataValuableStorageAdapter>();
  auto& flights = stage.project.Get<IValuableFlights>();
  valuables.TryChangeAmount(CurrencyType::Coin, 100);
  auto& counter = stage.world.templates.Instantiate<ValuableCounter>("ValuableCounter", stage.canvas);
  const auto read = [&] { return stage.world.FindByName("amount")->Get<Text>()->GetText(); };
  const auto pass = [&](double seconds) {
    for (double time = 0; time < seconds; time += 1. / 60) stage.Frame();
  };
  EXPECT_EQ(read(), "100") << "at once";

  valuables.TryChangeAmount(CurrencyType::Coin, 50);
  auto flight = flights.HoldBack(CurrencyType::Coin, 50);
  pass(1);
  EXPECT_EQ(read(), "100") << "the player has them, but they still fly";
  flight.reset();
  pass(0.2);
  EXPECT_GT(std::stoi(read()), 100);
  EXPECT_LT(std::stoi(read()), 150) << "it rolls";
  pass(0.5);
  EXPECT_EQ(read(), "150");

  flights.Fly(CurrencyType::Coin, 10, counter.GetObject());
  valuables.TryChangeAmount(CurrencyType::Coin, 10);
  pass(0.3);
  EXPECT_EQ(read(), "150");
  pass(1.2);
  EXPECT_EQ(read(), "160");

  stage.player.container.Get<player_data::IUserDataContainerBinder>().ResetProviders();
  EXPECT_EQ(read(), "0") << "another progress";
}

TEST(Counters, MayComeForAChangeOnly) {
  RewardStage stage;
  auto& valuables = stage.project.Get<IUserDataValuableStorageAdapter>();
  const Object& counter =
      *stage
           .Build(
               R"(<object><use template="ValuableCounter" renderDelay="0.5" rollSeconds="0" hideDelay="1.8"/></object>)")
           .GetChildren()[0];
  /// What it says, if it is there.
  const auto read = [&](double seconds) -> std::string {
    for (double time = 0; time < seconds; time += 1. / 60) stage.Frame();
    return counter.Need<CanvasGroup>().GetAlpha() > 0 ? counter.FindChild("amount")->Need<Text>().GetText() : "";
  };
  EXPECT_EQ(read(0.1), "0");
  EXPECT_EQ(read(3), "");
  valuables.TryChangeAmount(CurrencyType::Coin, 10);
  EXPECT_EQ(read(0.3), "0");
  EXPECT_EQ(read(0.4), "10") << "at once, but later";
  valuables.TryChangeAmount(CurrencyType::Coin, 2);
  EXPECT_EQ(read(1.9), "12") << "a change makes it stay";
  EXPECT_EQ(read(0.6), "");
}

TEST(Flights, LeaveAtTheTopWhereNothingCounts) {
  RewardStage stage;
  std::ofstream(stage.folder / "Level.xml") << "<object/>";
  stage.world.templates.AddFolder(stage.folder.GetPath());
  auto loading = stage.world.Load("Level");
  while (!loading.IsDone()) stage.Frame();
  stage.project.Get<IValuableFlights>().Fly(events::TicketsType::Candy, 1, stage.canvas);
  const Ref<Object> flight = stage.world.FindByName("ValuableFlight");
  ASSERT_TRUE(flight);
  for (int i = 0; i < 35; ++i) stage.Frame();
  EXPECT_GT(stage.screen.GetPoint(*flight->FindChild("picture")).y, stage.screen.GetSize().y * 0.95f);
  for (int i = 0; i < 5; ++i) stage.Frame();
  EXPECT_FALSE(flight);
}

TEST(RewardsRow, ExplainsItsRewardsIfItIsToldTo) {
  RewardStage stage;
  Object& rows = stage.Build(R"(<object><use template="RewardsRow" name="speaks" at="0 300"/>
    <use template="RewardsRow" name="silent" at="0 -300" withTooltipOnClick="false"/></object>)");
  for (auto& row : rows.GetChildren()) row->Need<IRewardsRow>().SetRewards({MakeRewards()[0]});
  stage.Frame();
  stage.Tap(rows.FindChild("silent")->GetChild(0));
  EXPECT_FALSE(stage.tooltip.IsVisible().Get());
  stage.Tap(rows.FindChild("speaks")->GetChild(0));
  EXPECT_TRUE(stage.tooltip.IsVisible().Get());
}

}  // namespace
}  // namespace game::currencies
