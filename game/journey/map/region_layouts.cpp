#include "game/journey/map/region_layouts.hpp"

#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace game::journey {

std::vector<const DecorViewData*> RegionContentConfig::GetPlaces(std::string_view itemId) const {
  std::vector<const DecorViewData*> places;
  for (auto& place : Items)
    if (place.Id == itemId) places.push_back(&place);
  return places;
}

const DecorViewData* RegionContentConfig::FindPlace(std::string_view itemId, int indexInGroup, bool isGarbage) const {
  const auto index = std::size_t(indexInGroup);
  if (isGarbage) return index < GarbageItems.size() ? &GarbageItems[index] : nullptr;
  const auto places = GetPlaces(itemId);
  return index < places.size() ? places[index] : nullptr;
}

const RegionContentConfig* RegionLayouts::GetRegionContentConfigByID(std::string_view regionId) {
  // A region lies on all those before it, whichever is asked for first.
  float bottom = 0;
  for (auto& [number, row] : _regions.GetSheetData()) {
    if (row.Status != data::ContentStatus::InGame) continue;
    auto& layout = _layouts[row.RegionID];
    if (!layout) layout = Read(row.RegionID);
    if (layout) {
      layout->LocalPosition = {0, bottom + layout->Height / 2};
      bottom += layout->Height;
    }
    if (row.RegionID == regionId) return layout.get();
  }
  if (_missing.emplace(regionId).second) Log(LogLevel::Warning, fmt::format("No table has the region {}", regionId));
  return nullptr;
}

Home RegionLayouts::FindHome(std::string_view questGiverId) {
  for (auto& [number, row] : _regions.GetSheetData()) {
    if (row.Status != data::ContentStatus::InGame) continue;
    if (const auto* layout = GetRegionContentConfigByID(row.RegionID))
      for (auto& place : layout->QuestGivers)
        if (questGiverId.empty() || place.Id == questGiverId) return {layout, &place};
  }
  return {};
}

std::unique_ptr<RegionContentConfig> RegionLayouts::Read(const std::string& regionId) {
  try {
    auto layout = std::make_unique<RegionContentConfig>();
    const auto text = Disk::Real().Read(FindContent("regions/" + regionId + ".json"));
    if (!text) throw std::runtime_error("there is no file");
    ReadJson(*layout, *text);
    if (layout->Height <= 0) throw std::runtime_error("it has no height");
    for (auto& path : layout->Paths) {  // nobody stops at a point that comes again
      std::vector<Vec2> points;
      for (Vec2 point : std::exchange(path._points, {}))
        if (std::ranges::find(points, point) == points.end()) points.push_back(point);
      path._points = std::move(points);
    }
    _missing.erase(regionId);
    return layout;
  } catch (const std::exception& error) {
    if (_missing.insert(regionId).second)
      Log(LogLevel::Warning, fmt::format("RegionContentConfig not found {}: {}", regionId, error.what()));
    return nullptr;
  }
}

}  // namespace game::journey
