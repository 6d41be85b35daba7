#include "game/journey/progress/map_progress.hpp"

#include <ranges>

#include "game/analytics/api/journey_events.hpp"

namespace game::journey {

const RegionSheetData* MapProgress::FindRow(std::string_view regionId) const {
  for (auto& [number, row] : _regions.GetSheetData())
    if (row.RegionID == regionId) return &row;
  return nullptr;
}

// ---- regions

std::string MapProgress::GetLastOpenedRegionID() const {
  for (auto& region : Get().MapUserModel.RegionUserModels | std::views::reverse)
    if (const auto* row = FindRow(region.RegionID); row && row->Status == data::ContentStatus::InGame)
      return region.RegionID;
  for (auto& [number, row] : _regions.GetSheetData())
    if (row.Status == data::ContentStatus::InGame) return row.RegionID;
  return {};
}

std::string MapProgress::GetNextRegionID() const {
  return fmt::format("region_{}", Get().MapUserModel.RegionUserModels.size());
}

bool MapProgress::IsNextRegionInGame() const {
  const auto* row = FindRow(GetNextRegionID());
  return row && row->Status == data::ContentStatus::InGame;
}

bool MapProgress::TryUnlockNextRegion() {
  if (!IsTargetCompleted() || !IsNextRegionInGame()) return false;
  auto& regions = Get().MapUserModel.RegionUserModels;
  const std::string id = GetNextRegionID();
  const int price = GetCurrentRegionTarget();
  if (!regions.empty()) _tracker.ReportJourneyRegionCompleted(regions.back().RegionID);
  regions.push_back({.RegionID = id});
  Change(-price);  // whoever hears of it already sees the next target
  _save.RequestSave();
  _tracker.ReportJourneyRegionUnlocked(id);
  _unlocked.Emit(id);
  return true;
}

// ---- keys

int MapProgress::GetCurrentRegionTarget() const {
  const auto& open = Get().MapUserModel.RegionUserModels;
  const auto* row = FindRow(open.empty() ? GetLastOpenedRegionID() : open.back().RegionID);
  return row ? row->KeyToUnlockNext : 0;
}

void MapProgress::Change(int amount) {
  auto& keys = Get().KeysUserModel.KeysCollected;
  const int count = keys.Get() + amount;
  if (count < 0) throw std::out_of_range(fmt::format("Keys found value can not be negative {}", count));
  keys.Set(count);
  _save.RequestSave();
}

// ---- junk

void MapProgress::ChangeWithClampCheck(int amount) {
  const auto& rows = _variables.GetSheetData();
  int most = rows.empty() ? 0 : rows.begin()->second.GarbageMax;
  if (most <= 0) most = std::numeric_limits<int>::max();  // a table without it takes nothing away
  auto& found = Get().GarbageUserModel.GarbageItemsFound;
  found.Set(std::clamp(found.Get() + amount, 0, most));
  _save.RequestSave();
}

void MapProgress::OnGarbageItemFound(const std::string& picture, const std::string& itemId) {
  Get().JourneyCollectionModel.GarbageCollection.GarbageItems.try_emplace(picture, GarbageItem{picture, itemId});
}

}  // namespace game::journey
