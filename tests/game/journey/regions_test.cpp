#include <fstream>
#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/layout.hpp"

namespace game::journey {
namespace {

namespace fs = std::filesystem;

template <class T>
T Read(const fs::path& file) {
  return FromJson<T>(Disk::Real().Read(file).value());
}
template <class Row>
struct Table {
  OrderedMap<std::string, Row> sheetData;
  BOOST_DESCRIBE_CLASS(Table, (), (sheetData), (), ())
};
template <class Row>
std::vector<Row> ReadTable() {
  std::vector<Row> rows;
  for (auto& [number, row] : Read<Table<Row>>(fmt::format("content/tables/{}.json", Row::kSheet.File)).sheetData)
    rows.push_back(row);
  return rows;
}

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
  const fs::path content = GetContentFolder() / "server/journey";
  std::set<std::string> sprites, templates;
  for (auto& file : fs::directory_iterator(content))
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
    const auto layout = Read<RegionContentConfig>(content / "regions" / (row.RegionID + ".json"));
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
