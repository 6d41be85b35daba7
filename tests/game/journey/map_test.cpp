#include <gtest/gtest.h>

#include "tests/game/journey/map_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::journey {
namespace {

class JourneyMapTest : public testing::Test, protected MapStage {};

TEST_F(JourneyMapTest, KeepsOnlyWhatIsNear) {
  Open(6);
  EXPECT_EQ(ReadRegions(), "45") << "the newest one is seen first";
  for (auto [region, expected] :
       std::vector<std::pair<int, std::string>>{{3, "234"}, {0, "01"}, {1, "012"}, {5, "45"}}) {
    LookAt(region);
    EXPECT_EQ(ReadRegions(), expected) << "around " << region;
  }
  EXPECT_TRUE(map->FindRegion("region_5"));
  EXPECT_FALSE(map->FindRegion("region_0"));
}

TEST_F(JourneyMapTest, LeavesOutWhatItCannotShow) {
  layouts.layouts.erase("region_1");
  layouts.layouts["region_0"].GarbageItems.resize(1);
  progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = "region_0"});
  auto& region = progress.data.MapUserModel.RegionUserModels.front();
  region.RegionGarbageUserModel.ChainUserModel.emplace()._points = {
      {.IsSpawned = true, .ItemId = "boot"}, {.IsSpawned = true, .ItemId = "boot", .ItemIndexInGroup = 3}};
  region.QuestItemChains.emplace_back()._points = {{.IsSpawned = true, .ItemId = "unheard of"}};
  progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = "region_1"});
  CapturedLog log;
  Open(0);
  Pass(2);
  EXPECT_EQ(ReadRegions(), "0");
  EXPECT_EQ(scene->FindAll<LostThing>().size(), 1u);
  const auto count = [&](const char* line) {
    return std::ranges::count(log.entries, std::string_view(line), &LogEntry::text);
  };
  EXPECT_EQ(count("No table has the thing unheard of"), 1);
  EXPECT_EQ(count("No layout has the place boot 3 of region_0"), 1);
}

TEST_F(JourneyMapTest, DevelopersFindAllOfAKind) {
  items.Add({.ItemID = "pot", .Type = "quest", .Pic = "ui/coin-icon", .LocalizationKey = "pot"});
  progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = "region_0"});
  auto& chain = progress.data.MapUserModel.RegionUserModels.front().QuestItemChains.emplace_back();
  for (int i = 0; i < 3; ++i) {
    layouts.layouts["region_0"].Items.emplace_back().Id = "pot";
    chain._points.push_back({.IsSpawned = true, .ItemId = "pot", .ItemIndexInGroup = i});
  }
  Open(0);
  auto* things = scene->Find<LostThings>();
  int found = 0;
  things->scope.Add(things->AnyItemFound().Subscribe([&](const ItemDataFacade&) { ++found; }));
  things->FindAll("boot");
  EXPECT_EQ(found, 0);
  things->FindAll("pot");
  EXPECT_EQ(found, 3);
}

TEST_F(JourneyMapTest, WhatIsFoundIsSavedAndComesBackUnseen) {
  regions.rows.at("1").GarbageItemsCount = 0;
  Open(2);  // there is no junk before the second region
  LookAt(0);
  std::vector<std::string> told;
  auto* things = scene->Find<LostThings>();
  things->scope.Add(
      things->AnyItemFound().Subscribe([&](const ItemDataFacade& thing) { told.push_back(thing.ItemID); }));
  ASSERT_EQ(scene->FindAll<LostThing>().size(), 2u);
  const int savesBefore = saves.count;
  scene->FindAll<LostThing>().front()->OnTap();
  Pass(1);
  EXPECT_EQ(scene->FindAll<LostThing>().size(), 1u);
  EXPECT_EQ(told, std::vector<std::string>{"boot"});
  EXPECT_GT(saves.count, savesBefore);
  EXPECT_EQ(progress.data.GarbageUserModel.GarbageItemsFound.Get(), 1);
  EXPECT_TRUE(progress.data.JourneyCollectionModel.GarbageCollection.GarbageItems.contains("ui/coin-icon"));

  Pass(61);
  EXPECT_EQ(scene->FindAll<LostThing>().size(), 1u) << "not while the player looks";
  map->GetCamera().LookAt({0, 50}, 6);
  Pass(1);
  EXPECT_EQ(scene->FindAll<LostThing>().size(), 2u);
}

TEST_F(JourneyMapTest, JunkDoesNotWaitForAClockThatWasAhead) {
  auto& saved = progress.data.MapUserModel.RegionUserModels;
  saved = {{.RegionID = "region_0"}, {.RegionID = "region_1"}};
  auto& junk = saved.front().RegionGarbageUserModel;
  junk.ChainUserModel.emplace()._points = {
      {.IsSpawned = true, .IsFound = true, .ItemId = "boot"},
      {.IsSpawned = true, .IsFound = true, .ItemId = "boot", .ItemIndexInGroup = 1}};
  junk.LastTimeItemSpawned = clock.now.AddDays(365).ToUnixSeconds();
  Open(0);
  const auto count = [&] { return std::ranges::count_if(junk.ChainUserModel->_points, &ItemPointModel::IsShown); };
  EXPECT_EQ(count(), 0);
  clock.now = clock.now.AddSeconds(120);
  scene->Find<LostThings>()->BringBackJunk(0);
  EXPECT_EQ(count(), 2) << "one a minute, as always";
}

TEST_F(JourneyMapTest, EndsWhereThisVersionDoes) {
  for (auto& [number, row] : regions.rows) row.KeyToUnlockNext = 3;
  Open(6);
  progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = "region_6"});  // by a newer one
  EXPECT_EQ(stage.project.Get<INextRegionProvider>().GetLastOpenedRegionID(), "region_5") << "home has a picture of it";
  EXPECT_EQ(stage.project.Get<IKeysProgressUserModelController>().GetCurrentRegionTarget(), 0) << "they were paid";
  scene->FindAll<MapGates>().back()->OnTap();
  EXPECT_EQ(tooltip.said, "no_transition_to_location");
}

TEST_F(JourneyMapTest, GatesOpenForKeysOnly) {
  regions.rows.begin()->second.KeyToUnlockNext = 3;
  regions.rows.at("2").Status = data::ContentStatus::NotReady;
  Open(1);
  auto& keys = stage.project.Get<IKeysProgressUserModelController>();
  const auto knock = [&] {
    scene->FindAll<MapGates>().back()->OnTap();
    Pass(8);
    EXPECT_FALSE(stage.lock.IsLocked());
    return progress.data.MapUserModel.RegionUserModels.size();
  };
  keys.Change(2);
  EXPECT_EQ(knock(), 1u);
  keys.Change(2);
  EXPECT_EQ(knock(), 2u);
  EXPECT_EQ(keys.GetCurrentValue().Get(), 1);
  EXPECT_EQ(ReadRegions(), "01");
  EXPECT_EQ(tooltip.said, "");
  EXPECT_EQ(knock(), 2u) << "the next one isn't ready";
  EXPECT_EQ(tooltip.said, "no_transition_to_location");
  for (bool isVisible : {true, false}) tooltip.isVisible.Set(isVisible);
  tooltip.said = "";
  knock();
  EXPECT_EQ(tooltip.said, "") << "the tap that hides it doesn't show it again";
  knock();
  EXPECT_EQ(tooltip.said, "no_transition_to_location");
  EXPECT_THROW(keys.Change(-2), std::out_of_range);
}

}  // namespace
}  // namespace game::journey
