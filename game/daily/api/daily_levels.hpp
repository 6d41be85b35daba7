#pragma once
#include "engine/records/ordered_map.hpp"
#include "game/data/api/seasons.hpp"

namespace game::daily {

/// A daily level. It stands in for a season.
struct DailyLevelBundleData final : Extends<data::SheetData, data::ISeasonConfig> {
  static constexpr data::Sheet kSheet{"DailyLevelBundleData", "[NEW]LevelBundleData"};
  std::string LevelBundleID, LevelIconName;
  /// The day from 1, and the place within it from 0.
  int Position = 0, LaunchIndex = 0;
  /// The name of the level's template.
  std::string LevelID;
  int ItemsCount = 0;
  /// Seconds to play, and those that a revival gives.
  int Time = 0, Revive = 0;
  /// How many things lie there at once; 0 for as many as in the others.
  int MaxShownObjectsCount = 0;
  data::ContentStatus ContentStatus = data::ContentStatus::InGame;

  const std::string& GetID() const override { return ID; }
  const std::string& GetLocalizationKey() const override {
    static const std::string kNone;
    return kNone;
  }
  Color GetColor() const override { return {0, 0, 0, 0}; }
  int GetEpisodesCount() const override { return 3; }
  data::ContentStatus GetContentStatus() const override { return ContentStatus; }
  level::GameModeType GetGameMode() const override { return level::GameModeType::Daily; }

  BOOST_DESCRIBE_CLASS(DailyLevelBundleData, (data::SheetData),
                       (LevelBundleID, LevelIconName, Position, LaunchIndex, LevelID, ItemsCount, Time, Revive,
                        MaxShownObjectsCount, ContentStatus),
                       (), ())
};

/// What holds for all daily levels. Only the first row counts.
struct DailyLevelsGlobalConfigData final : data::SheetData {
  static constexpr data::Sheet kSheet{"DailyLevelsGlobalConfigData", "[NEW]DailyLevelConfig"};
  int MaxShownObjectsCount = 0;
  BOOST_DESCRIBE_CLASS(DailyLevelsGlobalConfigData, (data::SheetData), (MaxShownObjectsCount), (), ())
};

/// A bundle of daily levels, which comes with a classic season.
struct DailyLevelConfigData final : data::SheetData {
  static constexpr data::Sheet kSheet{"DailyLevelConfigData", "[NEW]DailyLevels"};
  std::string DependedSeasonID, LevelBundleID, RewardID;
  BOOST_DESCRIBE_CLASS(DailyLevelConfigData, (data::SheetData), (DependedSeasonID, LevelBundleID, RewardID), (), ())
};

/// Finds daily levels.
struct IDailyLevelBundleProvider {
  virtual ~IDailyLevelBundleProvider() = default;
  /// By the id of the row, which is the season id of the level's episode. Throws for an unknown one.
  virtual const DailyLevelBundleData& GetDailyLevelDataBySheetID(std::string_view id) const = 0;
  virtual OrderedMap<std::string, std::vector<std::string>> GetLevelIDsByBundleID() const = 0;
};

/// Finds their bundles; null if there is none.
struct IDailyLevelConfigProvider {
  virtual ~IDailyLevelConfigProvider() = default;
  virtual const DailyLevelConfigData* TryGetDailyLevelConfig(std::string_view bundleId) const = 0;
  virtual const DailyLevelConfigData* TryGetConfigForSeason(std::string_view seasonId) const = 0;
};

}  // namespace game::daily
