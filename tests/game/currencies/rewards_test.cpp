#include <fstream>
#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "engine/render/wrappers.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/no_ads/no_ads_rewards.hpp"
#include "game/currencies/counters/valuable_counter.hpp"
#include "game/currencies/counters/valuable_display_controller.hpp"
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

/// A level, until the player goes home.
struct Place final : Implements<core::ICurrentGameStateProvider, ui::ILoaderService> {
  TypeKey GetCurrentGameState() const override { return isLobby ? KeyOf<core::ILoadLobbySceneState>() : nullptr; }
  TypeKey GetFutureGameState() const override { return GetCurrentGameState(); }
  bool IsActive() const override { return isLoading; }
  Task<> RunAsync(Progress, ui::TipsGameMode, bool) override { co_return; }
  void DisableLoaderView() override {}

  bool isLobby = false, isLoading = false;
  Scope scope;
};

/// A player, and what shows them their rewards.
struct RewardStage : UiStage {
  RewardStage() {
    auto take = [&]<class... T>(Types<T...>) { (void(project.BindInstance(player.container.Get<T>()).Self()), ...); };
    take(Types<IUserDataValuableStorageAdapter, player_data::IUserDataContainerBinder,
               player_data::IUserDataProvider<ads::AdsUserModel>>());
    project.BindInstance(world).Self();
    project.BindInstance(broker).Self();
    project.BindInstance(bystanders.Get<events::IEventTicketsProvider>()).Self();
    project.Bind<ValuablesAssetsProvider>().Interfaces();
    project.Bind<ValuableFlights>().Self().Interfaces();
    project.BindInstance(place).Interfaces();
    project.Bind<ValuableDisplayController>().Self().Interfaces();
    project.Bind<ads::NoAdsReward>().Interfaces();
    project.Bind<RewardSpriteProvider>().Interfaces();
    project.BindInstance(windows).Interfaces();
    project.BindInstance(tooltip).Interfaces();
    project.Bind<ui::UITooltipRewardDescriptionService>().Interfaces();
    world.templates.AddFolder("content/templates");
  }

  void Pass(double seconds) {
    for (double time = 0; time < seconds; time += 1. / 60) Frame();
  }

  Place place;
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
  counter.SetState(CurrencyType::Coin);
  const auto read = [&] { return stage.world.FindByName("amount")->Get<Text>()->GetText(); };
  EXPECT_EQ(read(), "100") << "at once";

  valuables.TryChangeAmount(CurrencyType::Coin, 50);
  auto flight = flights.HoldBack(CurrencyType::Coin, 50);
  stage.Pass(1);
  EXPECT_EQ(read(), "100") << "the player has them, but they still fly";
  flight.reset();
  stage.Pass(0.2);
  EXPECT_GT(std::stoi(read()), 100);
  EXPECT_LT(std::stoi(read()), 150) << "it rolls";
  stage.Pass(0.5);
  EXPECT_EQ(read(), "150");

  flights.Fly(CurrencyType::Coin, 10, counter.GetObject());
  valuables.TryChangeAmount(CurrencyType::Coin, 10);
  stage.Pass(0.3);
  EXPECT_EQ(read(), "150");
  const Object& flying = *stage.world.FindByName("ValuableFlight");
  const auto* touched = stage.renderer.FindAt(stage.Find(*flying.FindChild("picture"))).object;
  EXPECT_FALSE(touched && touched->IsBelow(flying)) << "it is in nobody's way";
  stage.Pass(1.2);
  EXPECT_EQ(read(), "160");

  stage.player.container.Get<player_data::IUserDataContainerBinder>().ResetProviders();
  EXPECT_EQ(read(), "0") << "another progress";
}

/// Somebody who gains and spends, below a counter that counts coins and tells the rest.
struct GainStage : RewardStage {
  GainStage() {
    project.Get<ValuableDisplayController>().Initialization();
    AddTeller(R"(name="own" currency="Coin")");
    Pass(0.1);
  }
  void AddTeller(std::string_view what) {
    Build(fmt::format(R"(<object><use template="ValuableCounter" tellsGains="true" {}/></object>)", what));
  }
  void Change(const Valuable& type, int amount) {
    project.Get<IUserDataValuableStorageAdapter>().TryChangeAmount(type, amount);
  }
  /// What a counter says now, and of what; nothing if it isn't there.
  std::string Read(std::string_view name = "own") {
    const Object& counter = *world.FindByName(name);
    if (counter.Need<CanvasGroup>().GetAlpha() == 0) return "";
    return counter.FindChild("icon")->Need<Image>().GetSprite().GetName() + " " +
           counter.FindChild("amount")->Need<Text>().GetText();
  }
};

TEST(Gains, AreToldOneAfterTheOther) {
  GainStage stage;
  EXPECT_EQ(stage.Read(), "coin-icon 0");
  stage.Change(CurrencyType::Star, 10);
  stage.Change(CurrencyType::Star, -3);
  stage.Change(BoosterType::Lantern, 1);
  stage.Pass(0.5);
  for (int i = 0; i < 5; ++i) stage.Change(CurrencyType::Star, 1);  // waits for its turn
  const std::pair<double, std::string> expected[]{
      {0.4, "star 0"}, {0.8, "star 7"},  {1.2, "lantern-icon 0"}, {0.8, "lantern-icon 1"},
      {1.2, "star 7"}, {0.8, "star 12"}, {0.8, "coin-icon 0"},
  };
  for (auto& [seconds, text] : expected) {
    stage.Pass(seconds);
    EXPECT_EQ(stage.Read(), text);
  }
  stage.Change(CurrencyType::Coin, 20);
  stage.Pass(0.7);
  EXPECT_EQ(stage.Read(), "coin-icon 20") << "its own at once";
}

TEST(Gains, AreLeftToWhoeverElseShowsThem) {
  GainStage stage;
  auto& flights = stage.project.Get<IValuableFlights>();
  stage.Change(CurrencyType::Star, 10);
  auto celebrated = flights.HoldBack(CurrencyType::Star, 10);
  stage.Pass(0.5);
  EXPECT_EQ(stage.Read(), "coin-icon 0");
  celebrated.reset();
  stage.Pass(0.5);
  EXPECT_EQ(stage.Read(), "star 0") << "they arrive, and nobody counts them";
  stage.Pass(2);
  stage.Build(R"(<object><use template="ValuableCounter" name="stars" currency="Star"/></object>)");
  stage.Change(CurrencyType::Star, 1);
  stage.Pass(0.7);
  EXPECT_EQ(stage.Read("stars"), "star 11");
  EXPECT_EQ(stage.Read(), "coin-icon 0");
}

TEST(Gains, AreToldAsTheyArrive) {
  GainStage stage;
  auto& flights = stage.project.Get<IValuableFlights>();
  stage.Change(CurrencyType::Star, 10);
  auto first = flights.HoldBack(CurrencyType::Star, 4), second = flights.HoldBack(CurrencyType::Star, 6);
  stage.Pass(0.5);
  first.reset();
  stage.Pass(0.5);
  EXPECT_EQ(stage.Read(), "star 0") << "though others are still to come";
  stage.Pass(1.2);
  EXPECT_EQ(stage.Read(), "star 4");
  second.reset();
  stage.Pass(1.2);
  EXPECT_EQ(stage.Read(), "star 4");
  stage.Pass(0.8);
  EXPECT_EQ(stage.Read(), "star 10");

  stage.Change(BoosterType::Lantern, 1);
  auto seenSoon = flights.HoldBack(BoosterType::Lantern, 1);
  stage.Pass(0.3);
  seenSoon.reset();  // while the stars are still told
  stage.Pass(1);
  EXPECT_EQ(stage.Read(), "lantern-icon 0") << "it came once";
}

TEST(Gains, AreNotToldAgainAfterACelebration) {
  GainStage stage;
  auto& flights = stage.project.Get<IValuableFlights>();
  EffectsRewardsService celebrations(stage.windows, flights);
  for (const Valuable type : {BoosterType::Lantern, BoosterType::Ufo, BoosterType::Compass}) stage.Change(type, 1);
  stage.Change(CurrencyType::Star, 10);
  const auto seen = celebrations.PlayReceive({CreateReward(CurrencyType::Star, 10)});
  while (!seen.IsDone()) stage.Frame();
  bool isToldAgain = false;
  for (int i = 0; i < 400; ++i) stage.Frame(), isToldAgain |= stage.Read().starts_with("star");
  EXPECT_FALSE(isToldAgain) << "as soon as the others have been told";
}

TEST(Gains, AreToldWithoutWhatWasSpentMeanwhile) {
  GainStage stage;
  stage.place.isLobby = true;
  auto& flights = stage.project.Get<IValuableFlights>();
  for (const Valuable type : {Valuable(BoosterType::Lantern), Valuable(CurrencyType::Star)}) {
    stage.Change(type, 10);
    std::ignore = flights.HoldBack(type, 10);  // seen at once
  }
  stage.Pass(1);
  stage.Change(CurrencyType::Star, -8);
  stage.Pass(1.5);
  EXPECT_EQ(stage.Read(), "star 0");
}

TEST(Gains, AreToldWheneverTheyCome) {
  GainStage stage;
  for (int frames = 115; frames < 135; ++frames) {
    stage.Change(CurrencyType::Star, 1);
    for (int i = 0; i < frames; ++i) stage.Frame();
    stage.Change(CurrencyType::Star, 1);
    stage.Pass(0.6);
    EXPECT_EQ(stage.Read().substr(0, 4), "star") << frames << " frames after another one";
    stage.Pass(4);
  }
}

TEST(Gains, AreToldWhereAccessAllowsIt) {
  GainStage stage;
  auto& access = stage.project.Get<IValuableDisplayController>();
  const auto isTold = [&] {
    stage.Change(BoosterType::Ufo, 1);
    stage.Pass(0.5);
    const bool isTold = stage.Read() != "coin-icon 0";
    stage.Pass(2);
    return isTold;
  };
  EXPECT_TRUE(isTold()) << "in a level";
  stage.place.isLobby = true;
  EXPECT_FALSE(isTold()) << "in the lobby";
  auto unseen = stage.project.Get<IValuableFlights>().HoldBack(BoosterType::Ufo, 1);
  stage.Pass(0.1);
  unseen.reset();
  stage.Pass(0.5);
  EXPECT_NE(stage.Read(), "coin-icon 0") << "nobody has shown it";
  stage.Pass(2);
  auto grant = access.ForceGrantAccess(), other = access.ForceGrantAccess();
  other.reset();
  EXPECT_TRUE(isTold()) << "as long as one wants it";
  stage.place.isLoading = true;
  stage.Change(BoosterType::Ufo, 1);
  stage.place.isLoading = false;
  stage.Pass(0.5);
  EXPECT_EQ(stage.Read(), "coin-icon 0") << "a window of the level before wants nothing any more";
  auto removal = access.ForceRemoveAccess();
  EXPECT_FALSE(isTold()) << "who takes it away wins";
  removal.reset();
  grant.reset();
  EXPECT_FALSE(isTold());
}

TEST(Gains, LetTheCounterFinishItsOwn) {
  GainStage stage;
  stage.Change(CurrencyType::Coin, 20);
  stage.Change(CurrencyType::Star, 10);
  stage.Pass(0.55);
  EXPECT_EQ(stage.Read(), "coin-icon 20");
  stage.Pass(0.4);
  EXPECT_EQ(stage.Read(), "star 0");
}

TEST(Gains, AreToldAgainIfTheyWereCovered) {
  GainStage stage;
  std::shared_ptr<void> shop;
  const std::pair<std::string, std::function<void(bool)>> covers[]{
      {"the shop",
       [&](bool isOpen) {
         shop = isOpen ? stage.project.Get<IValuableDisplayController>().ForceRemoveAccess() : nullptr;
       }},
      {"the loading screen, below which the old scene lives on", [&](bool isOpen) { stage.place.isLoading = isOpen; }}};
  for (auto& [name, cover] : covers) {
    stage.Change(CurrencyType::Star, 1);
    stage.Change(BoosterType::Lantern, 1);
    stage.Pass(0.5);
    cover(true);
    stage.Pass(5);
    cover(false);
    std::string told;
    for (int i = 0; i < 2; ++i) {
      stage.Pass(i ? 2 : 0.5);
      told += stage.Read().substr(0, 4) + " ";
    }
    EXPECT_EQ(told, "lant star ") << name;
    stage.Pass(3);
  }
}

TEST(Gains, GoOnElsewhere) {
  GainStage stage;
  stage.AddTeller(R"(name="window")");
  EXPECT_EQ(stage.Read("window"), "") << "it comes for gains only";
  stage.Change(CurrencyType::Star, 10);
  stage.Pass(0.5);
  EXPECT_EQ(stage.Read("window"), "star 0") << "the topmost one tells them";
  EXPECT_EQ(stage.Read(), "coin-icon 0");
  stage.world.FindByName("window")->Destroy();
  stage.place.isLoading = true;
  stage.Pass(3);
  EXPECT_EQ(stage.Read(), "coin-icon 0") << "nobody sees it yet";
  stage.place.isLoading = false;
  stage.Pass(1.7);
  EXPECT_EQ(stage.Read(), "star 10");

  stage.Change(BoosterType::Ufo, 1);
  stage.Pass(0.5);
  stage.player.container.Get<player_data::IUserDataContainerBinder>().ResetProviders();
  stage.Pass(0.5);
  EXPECT_EQ(stage.Read(), "coin-icon 0") << "another player has gained nothing";
  stage.Pass(3);
  EXPECT_EQ(stage.Read(), "coin-icon 0");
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
