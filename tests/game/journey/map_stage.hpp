#pragma once
#include "engine/ui/pan_and_zoom.hpp"
#include "game/journey/map/journey_map.hpp"
#include "game/journey/map/map_gates.hpp"
#include "game/journey/progress/map_progress.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::journey {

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

/// The map alone, with a boot at each place.
struct MapStage {
  MapStage() {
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
  ~MapStage() {
    if (scene) scene->DestroyNow();
  }

  /// With more objects in the scene.
  void Open(int regionCount, const std::string& more = {}) {
    for (int i = 0; i < regionCount; ++i)
      progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = fmt::format("region_{}", i)});
    scene = &stage.Build(std::string(R"(
      <object name="scene"><object name="eye"><Camera/><PanAndZoom smallestSize="6" largestSize="22"/></object>
      <object name="map"><JourneyMap camera="../eye" things="../things" effects="../effects"/></object>
      <object name="things"><LostThings/></object><object name="effects"/>)") +
                         more + "</object>");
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
  Saved<JourneyModeProgress> progress;
  Saves saves;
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

}  // namespace game::journey
