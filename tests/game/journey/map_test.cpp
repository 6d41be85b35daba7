#include <gtest/gtest.h>

#include "engine/ui/pan_and_zoom.hpp"
#include "game/journey/map/journey_map.hpp"
#include "game/journey/map/map_gates.hpp"
#include "game/journey/progress/map_progress.hpp"
#include "tests/game/core/manual_clock.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"

namespace game::journey {
namespace {

template <class Row>
struct Table final : Implements<data::ISheetDataProvider<Row>> {
  const OrderedMap<std::string, Row>& GetSheetData() const override { return rows; }
  void Add(Row row) { rows.try_emplace(std::to_string(rows.size()), std::move(row)); }
  OrderedMap<std::string, Row> rows;
};

/// A layout without a picture for every region of the table, 40 units high.
struct Layouts final : Implements<IRegionContentConfigProvider> {
  const RegionContentConfig* GetRegionContentConfigByID(std::string_view id) override {
    const auto found = layouts.find(id);
    return found == layouts.end() ? nullptr : &found->second;
  }
  RegionContentConfig& Add() {
    const auto number = int(layouts.size());
    auto& layout = layouts[fmt::format("region_{}", number)];
    layout.RegionID = fmt::format("region_{}", number);
    layout.Height = 40;
    layout.LocalPosition = {0, 20 + 40.f * float(number)};
    layout.GateViews.emplace_back().Id = "MapGates";
    layout.GateViews.front().TransformData.LocalPosition = {0, 19};
    for (int i = 0; i < 4; ++i) {
      auto& place = layout.GarbageItems.emplace_back();
      place.Id = "boot";
      place.TransformData.LocalPosition = {float(4 * i - 6), 0};
    }
    return layout;
  }
  std::map<std::string, RegionContentConfig, std::less<>> layouts;
};

struct NoTooltip final : Implements<ui::IUITooltip> {
  void Show(ui::TooltipModel model) override { said = model.Content.Key.Key; }
  Task<> ShowForSeconds(ui::TooltipModel, float, Token) override { return {}; }
  void Hide() override {}
  const Property<bool>& IsVisible() const override { return isVisible; }
  std::string said;
  Property<bool> isVisible;
};

class JourneyMapTest : public testing::Test {
 protected:
  JourneyMapTest() {
    BindBystanders(stage.project);
    stage.world.templates.AddFolder("content/templates");
    for (int i = 0; i < 6; ++i) {
      layouts.Add();
      regions.Add({.RegionID = fmt::format("region_{}", i), .GarbageItemsCount = 2});
    }
    items.Add({.ItemID = "boot", .Type = "garbage", .Pic = "ui/coin-icon", .LocalizationKey = "boot"});
    variables.Add({.GarbageTimer = 60, .GarbageMax = 50});
    auto& container = stage.project;
    container.BindInstance(progress).Interfaces();
    container.BindInstance(saves).Interfaces();
    container.BindInstance(regions).Interfaces();
    container.BindInstance(items).Interfaces();
    container.BindInstance(variables).Interfaces();
    container.BindInstance(layouts).Interfaces();
    container.BindInstance(clock).Interfaces();
    container.BindInstance(tooltip).Interfaces();
    container.BindInstance(broker).Self();
    container.BindInstance(stage.lock).Self();
    container.Bind<MapProgress>().Interfaces();
  }
  ~JourneyMapTest() { scene->DestroyNow(); }

  void Open(int regionCount) {
    for (int i = 0; i < regionCount; ++i)
      progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = fmt::format("region_{}", i)});
    scene = &stage.Build(R"(
      <object name="scene"><object name="eye"><Camera/><PanAndZoom smallestSize="6" largestSize="22"/></object>
      <object name="map"><JourneyMap camera="../eye" things="../things" effects="../effects"/></object>
      <object name="things"><LostThings/></object><object name="effects"/></object>)");
    scene->SetParent(nullptr);
    map = scene->Find<JourneyMap>();
    opening = map->Open();
    Pass(0.2);
  }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 1. / 60) {
      Texture::WaitForAll();  // other tests may have made the journey's pictures known
      stage.Frame();
    }
  }
  std::string ReadRegions() {
    std::string text;
    for (auto* region : scene->FindAll<MapRegion>()) text += region->GetObject().GetName().back();
    std::ranges::sort(text);
    return text;
  }
  void LookAt(int region) {
    map->GetCamera().LookAt({0, 20 + 40.f * float(region)}, 13);
    Pass(0.2);
  }

  UiStage stage;
  MessageBroker broker;
  level::TestUserData<JourneyModeProgress> progress;
  level::TestSaves saves;
  Table<RegionSheetData> regions;
  Table<JourneyItemSheetData> items;
  Table<JourneyVariablesData> variables;
  Layouts layouts;
  core::ManualClock clock;
  NoTooltip tooltip;
  Object* scene = nullptr;
  JourneyMap* map = nullptr;
  Task<> opening;
};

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

TEST_F(JourneyMapTest, WhatIsFoundIsSavedAndComesBackUnseen) {
  Open(1);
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
  EXPECT_THROW(keys.Change(-2), std::out_of_range);
}

}  // namespace
}  // namespace game::journey
