#include <gtest/gtest.h>

#include "game/data/items/static_data_provider.hpp"
#include "tests/game/data/data_stage.hpp"

namespace game::data {
namespace {

TEST(HiddenItems, OfAllModesAreFoundByTheirPictures) {
  DataStage stage;
  stage.AddTable<ClassicHiddenObjectConfig>(R"({
    "0": {"ImageName": "cat_1", "ObjName": "cat", "Season": "countryside", "Episode": "1"},
    "1": {"ImageName": "hat", "ObjName": "hat", "Season": "countryside", "Episode": 3},
    "2": {"ImageName": "cat_1", "ObjName": "cat", "Season": "countryside", "Episode": 3}
  })");
  stage.AddTable<PremiumHiddenObjectConfig>(R"({"0": {"ImageName": "cat_1", "ObjName": "kitten"}})");
  stage.AddTable<EventHiddenObjectConfig>(
      R"({"0": {"ImageName": "egg", "ObjName": "egg", "Season": "moon", "Event": "easter", "Episode": 2}})");
  stage.AddTable<DailyHiddenObjectConfig>("{}");
  stage.container.Bind<StaticDataProvider>().Interfaces();

  auto& items = stage.container.Get<IStaticDataProvider>();
  EXPECT_EQ(items.GetObjectNameByImageKey("cat_1"), "kitten");
  EXPECT_THROW(items.GetObjectNameByImageKey("cat"), std::out_of_range);
  using Names = std::vector<std::string>;
  using enum level::GameModeType;
  EXPECT_EQ(items.GetImageNames({Classic, "countryside", 1}), Names{"cat_1"});
  EXPECT_EQ(items.GetImageNames({Classic, "countryside", 3}), Names{"hat"});
  EXPECT_EQ(items.GetImageNames({Event, "easter", 2}), Names{"egg"});
}

TEST(HiddenBoosters, HaveDailyLimits) {
  using enum boosters::BoosterType;
  EXPECT_EQ((std::array{DailyLimitFor(Compass), DailyLimitFor(Magnet), DailyLimitFor(Search)}), (std::array{2, 2, 0}));
}

}  // namespace
}  // namespace game::data
