#include <gtest/gtest.h>

#include "engine/texts/localization_provider.hpp"
#include "game/boosters/coins/coins_stacks_on_episode_spawner.hpp"
#include "game/boosters/coins/stack_coin_view.hpp"
#include "game/boosters/coins/win_wheel_rewards.hpp"
#include "game/boosters/videos/booster_rewarded_limitation.hpp"
#include "game/level/api/episode.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"

namespace game::boosters {
namespace {

using enum BoosterType;

/// The moment at which a day of the game begins.
struct DailyReset final : Implements<daily::IRewardsTimerService> {
  const Property<daily::TimerData>& GetTimerData() const override { return data; }
  Subscription Register(daily::IRewardsTimeResetter& resetter) override {
    return reset.Subscribe([&] { resetter.OnRewardsTimerReset(); });
  }
  Property<daily::TimerData> data;
  Signal<> reset;
};

TEST(BoosterVideos, AreLimitedUntilTheDayEnds) {
  player_data::Profile profile;
  player_data::GameRun run(profile);
  DailyReset reset;
  const auto start = [&] {
    return std::make_unique<RewardedAdLimitationHandler>(profile.preferences, run.clock, reset, run.GetSaving(),
                                                         run.container.Get<player_data::ISaveTriggerObserver>());
  };
  auto handler = start();
  EXPECT_FALSE(handler->HasReachedLimitation(Search, 1));
  handler->IncreaseShowCount(Search, 1, 1);
  EXPECT_TRUE(handler->HasReachedLimitation(Search, 1));
  handler = start();
  EXPECT_FALSE(handler->HasReachedLimitation(Search, 1)) << "killed before the booster was saved";

  handler->IncreaseShowCount(Search, 1, 1);
  run.PassFrames(2);
  handler = start();
  EXPECT_TRUE(handler->HasReachedLimitation(Search, 1));
  EXPECT_FALSE(handler->HasReachedLimitation(Magic, 1));
  reset.reset.Emit();
  EXPECT_FALSE(handler->HasReachedLimitation(Search, 1));
}

struct CoinField : UiStage, Implements<data::ISheetDataProvider<CoinsSheetData>, ads::IAdsAccessModelProvider> {
  const OrderedMap<std::string, CoinsSheetData>& GetSheetData() const override { return rows; }
  ads::AdsAccessModel GetModel(ads::RewardedAdContext) const override { return {.RV = hasVideos, .Vararoz = false}; }

  /// The places where a stack lies.
  std::vector<StackCoinView*> Open(int episode) {
    Object& level = Build(R"(<object name="level"><Episode/><object name="a"><StackCoinView/></object>
      <object name="b"><StackCoinView/></object><object name="c"><StackCoinView/></object></object>)");
    level.Need<level::Episode>().EpisodeSettings = {level::GameModeType::Classic, "countryside", episode};
    spawner.Spawn(level.Need<level::Episode>());
    return level.FindAll<StackCoinView>();
  }

  OrderedMap<std::string, CoinsSheetData> rows;
  bool hasVideos = true;
  Saved<player_data::CurrenciesUserModel> progress;
  Saves saves;
  NotedWindows windows;
  core::ManualClock clock{player_data::kAfternoon};
  CoinsStacksOnEpisodeSpawner spawner{progress, saves, *this, *this, clock, windows};
};

TEST(CoinStacks, LieInOnePlaceUntilTheyAreTaken) {
  CoinField field;
  field.rows["0"].StacksDailyLimit = 2;
  const auto take = [](StackCoinView& stack) {
    PointerEvent tap;
    stack.OnClick(tap);
  };
  auto stacks = field.Open(1);
  ASSERT_EQ(stacks.size(), 1);
  const std::string place = stacks[0]->GetObject().GetName();
  EXPECT_EQ(field.Open(1).at(0)->GetObject().GetName(), place);
  field.hasVideos = false;
  EXPECT_TRUE(field.Open(1).empty()) << "nothing could pay for it";
  field.hasVideos = true;

  field.windows.isBusy = true;
  take(*field.Open(1).at(0));
  field.windows.isBusy = false;
  EXPECT_EQ(field.Open(1).size(), 1) << "its coins weren't offered";
  take(*field.Open(1).at(0));
  EXPECT_EQ(field.windows.opened, std::vector<std::string>{"UIWindowCoinsStack"});
  EXPECT_EQ(field.saves.count, 1);
  EXPECT_TRUE(field.Open(1).empty());
  take(*field.Open(2).at(0));
  EXPECT_TRUE(field.Open(3).empty()) << "there are two a day";
  field.spawner.OnNewDay();
  EXPECT_EQ(field.Open(3).size(), 1);
  field.rows.clear();
  EXPECT_TRUE(field.Open(3).empty()) << "nobody knows what it is worth";
}

TEST(WinWheel, BringsTheFewestCoinsFirst) {
  CoinField field;
  const WinWheelRewardsProvider wheel(field);
  EXPECT_TRUE(wheel.GetAllRewardsOrderedByValue().empty());
  auto& row = field.rows["0"];
  row.CoinsWin1 = 40, row.CoinsWin2 = 100, row.CoinsWin3 = 20, row.CoinsWin4 = 40;
  std::vector<int> coins;
  for (auto& reward : wheel.GetAllRewardsOrderedByValue())
    coins.push_back(dynamic_cast<const data::RewardCurrency&>(*reward).Value);
  EXPECT_EQ(coins, (std::vector{20, 40, 40, 100}));
}

}  // namespace
}  // namespace game::boosters
