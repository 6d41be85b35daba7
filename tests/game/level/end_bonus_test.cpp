#include <gtest/gtest.h>

#include "engine/ui/text.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/end_bonus/level_end_bonus_reward_provider.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::level {
namespace {

struct TestBonuses final : Implements<data::ISheetDataProvider<LevelEndBonusData>> {
  const OrderedMap<std::string, LevelEndBonusData>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, LevelEndBonusData> rows;
};

TEST(LevelEndBonus, GoesRoundButForEpisodesWithTheirOwn) {
  TestBonuses bonuses;
  Saved<player_data::CurrenciesUserModel> progress;
  Saves saves;
  LevelEndBonusRewardProvider provider(bonuses, progress, saves);
  auto next = [&](int episode) {
    auto reward = provider.GetNextReward({GameModeType::Classic, "countryside", episode});
    return reward ? dynamic_cast<const data::RewardCurrency&>(*reward).Value : 0;
  };
  EXPECT_EQ(next(1), 0) << "an empty table offers nothing";
  for (int coins : {1, 2, 3, 7}) {
    auto& row = bonuses.rows[std::to_string(coins)];
    row.Reward = std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, coins);
    if (coins == 7) row.Condition = {"countryside", 7};
  }
  EXPECT_EQ((std::vector{next(1), next(2), next(7), next(7), next(3), next(4)}), (std::vector{1, 2, 7, 7, 3, 1}));
  progress.GetData().LastLevelEndBonusIndex = 7;  // from a longer table
  EXPECT_EQ(next(1), 1);
}

TEST(Timer, CountsDownInMinutes) {
  UiStage stage;
  auto& timer = *stage.Build(R"(<object name="left"><Timer/></object>)").Get<ITimer>();
  auto& text = *dynamic_cast<Component&>(timer).GetObject().Get<Text>();
  int ends = 0;
  timer.StartTimer(65.2f, [&] { ++ends; });
  EXPECT_EQ(text.GetText(), "01:06");
  stage.Frame(0.3);
  EXPECT_EQ(text.GetText(), "01:05");
  timer.Pause();
  timer.AddTime(3600 - timer.GetLeftTime());
  EXPECT_EQ(text.GetText(), "01:00:00");
  timer.AddTime(0.2f - timer.GetLeftTime());
  stage.Frame(0.3);
  EXPECT_EQ(ends, 0);
  timer.Resume();
  for (int i = 0; i < 3; ++i) stage.Frame(0.3);
  EXPECT_EQ(ends, 1);
}

}  // namespace
}  // namespace game::level
