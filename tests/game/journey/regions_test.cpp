#include <gtest/gtest.h>

#include "tests/game/journey/tables.hpp"

namespace game::journey {
namespace {

namespace fs = std::filesystem;

struct SheetSprite {
  std::string name;
  BOOST_DESCRIBE_CLASS(SheetSprite, (), (name), (), ())
};
struct Sheet {
  std::vector<SheetSprite> sprites;
  BOOST_DESCRIBE_CLASS(Sheet, (), (sprites), (), ())
};

/// What the game leaves out with a line in its log, nobody would notice here.
TEST(Regions, HaveEverythingThatTheirLayoutsName) {
  std::set<std::string> sprites, templates;
  for (auto& file : fs::directory_iterator(GetMapContent()))
    if (file.path().extension() == ".atlas")
      for (auto& sprite : Read<Sheet>(file.path()).sprites)
        sprites.insert(file.path().stem().string() + "/" + sprite.name);
  for (auto& file : fs::directory_iterator("content/templates/journey")) templates.insert(file.path().stem());

  std::set<std::string> quest, garbage;
  for (auto& item : ReadTable<JourneyItemSheetData>()) {
    EXPECT_TRUE(sprites.contains(item.Pic)) << item.Pic;
    (item.IsGarbage() ? garbage : quest).insert(item.ItemID);
  }
  int number = 0;
  for (auto& row : ReadTable<RegionSheetData>()) {
    EXPECT_EQ(row.RegionID, fmt::format("region_{}", number++)) << "the next region is found by its number";
    SCOPED_TRACE(row.RegionID);
    const auto layout = ReadLayout(row.RegionID);
    for (std::size_t i = 0; i < layout.BackgroundPositions.size(); ++i)
      EXPECT_TRUE(sprites.contains(fmt::format("{0}/{0}_bg_{1}", row.RegionID, i)));
    for (auto& view : layout.SimpleDecorViews) EXPECT_TRUE(sprites.contains(view.Id)) << view.Id;
    for (auto& view : layout.PrefabDecorViews) EXPECT_TRUE(templates.contains(view.Id)) << view.Id;
    for (auto& place : layout.Items) EXPECT_TRUE(quest.contains(place.Id)) << place.Id;
    for (auto& place : layout.GarbageItems) EXPECT_TRUE(garbage.contains(place.Id)) << place.Id;
    EXPECT_GE(int(layout.GarbageItems.size()), row.GarbageItemsCount);
    EXPECT_EQ(layout.QuestGivers.size(), 4u);
    EXPECT_EQ(layout.GateViews.size(), 1u);
    EXPECT_GE(layout.Paths.size(), 2u);
  }
  EXPECT_GT(number, 0);
}

}  // namespace
}  // namespace game::journey
