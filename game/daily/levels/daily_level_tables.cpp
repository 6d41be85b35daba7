#include "game/daily/levels/daily_level_tables.hpp"

#include "engine/log/logger.hpp"

namespace game::daily {

const DailyLevelBundleData& DailyLevelTables::GetDailyLevelDataBySheetID(std::string_view id) const {
  const auto found = _levels.GetSheetData().find(id);
  if (found == _levels.GetSheetData().end()) throw std::out_of_range(fmt::format("id: there is no daily level {}", id));
  return found->second;
}

OrderedMap<std::string, std::vector<std::string>> DailyLevelTables::GetLevelIDsByBundleID() const {
  OrderedMap<std::string, std::vector<std::string>> bundles;
  for (auto& [id, level] : _levels.GetSheetData()) {
    auto& levels = bundles[level.LevelBundleID];
    if (std::ranges::find(levels, level.LevelID) == levels.end()) levels.push_back(level.LevelID);
  }
  return bundles;
}

const DailyLevelConfigData* DailyLevelTables::TryGetDailyLevelConfig(std::string_view bundleId) const {
  const auto found = std::ranges::find(GetBundles(), bundleId, &DailyLevelConfigData::LevelBundleID);
  return found == GetBundles().end() ? nullptr : *found;
}

const DailyLevelConfigData* DailyLevelTables::TryGetConfigForSeason(std::string_view seasonId) const {
  const auto found = std::ranges::find(GetBundles(), seasonId, &DailyLevelConfigData::DependedSeasonID);
  return found == GetBundles().end() ? nullptr : *found;
}

const std::vector<const DailyLevelConfigData*>& DailyLevelTables::GetBundles() const {
  if (!_whole) {
    _whole.emplace();
    for (auto& [id, bundle] : _bundles.GetSheetData())
      if (IsWhole(bundle)) _whole->push_back(&bundle);
  }
  return *_whole;
}

bool DailyLevelTables::IsWhole(const DailyLevelConfigData& bundle) const {
  for (int day = 1; day <= kDaysInBundle; ++day)
    for (int launch = 0; launch < kLevelsInDay; ++launch)
      if (!FindLevel(bundle.LevelBundleID, day, launch)) {
        Logger("DailyLevels").Error("The bundle {0} lacks level {1} of day {2}", bundle.LevelBundleID, launch + 1, day);
        return false;
      }
  return true;
}

const DailyLevelBundleData* DailyLevelTables::FindLevel(std::string_view bundleId, int day, int launchIndex) const {
  for (auto& [id, level] : _levels.GetSheetData())
    if (level.LevelBundleID == bundleId && level.Position == day && level.LaunchIndex == launchIndex) return &level;
  return nullptr;
}

std::vector<GiftStep> DailyLevelTables::GetSteps(std::string_view bundleId) const {
  std::vector<GiftStep> steps;
  if (auto* bundle = TryGetDailyLevelConfig(bundleId))
    for (auto& [id, row] : _gifts.GetSheetData())
      if (row.RewardID == bundle->RewardID) steps.push_back({row.Stars, row.FillAmount, row.rewards});
  return steps;
}

}  // namespace game::daily
