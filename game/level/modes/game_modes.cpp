#include "game/level/modes/game_modes.hpp"

#include "game/analytics/api/level_events.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/modes/episode_numbers.hpp"
#include "game/level/modes/game_events.hpp"
#include "game/level/modes/spawn_strategy.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::level {
namespace {

/// What the modes have in common; for the most part, that there is nothing.
class BaseGameMode : public GameMode {
 public:
  explicit BaseGameMode(data::ISeasonConfigsProvider& seasons) : _seasons(seasons) {}

  player_data::ModeProgress* GetModeProgress() const override { return nullptr; }
  std::string GetSeasonName(const EpisodeSettings&) const override { return {}; }
  std::string GetInternalLocationName(std::string_view opener, const EpisodeSettings& episode) const override {
    return fmt::format("Internal_{}_{}", opener, GetEpisodeAssetKey(episode));
  }
  bool IsSeasonUnlocked(std::string_view) const override { return true; }
  bool IsNextSeasonUnlocked(std::string_view) const override { return true; }
  void TryUnlockNextSeasonOnGameEnter() override {}
  void ChangeProgressOnEpisodeComplete(const EpisodeSettings&) override {}
  std::optional<EpisodeSettings> NextEpisodeSettingsAfterCompleted(const EpisodeSettings&) const override {
    throw std::logic_error("levels of this mode don't follow each other");
  }
  std::unique_ptr<ILevelObjectsSpawnStrategy> CreateLevelObjectsSpawnStrategy(const EpisodeSettings&) const override {
    return std::make_unique<LevelObjectsSpawnStrategyMaxCountOnStart>();
  }

 protected:
  data::ISeasonConfigsProvider& _seasons;
};

/// Seasons that are played episode by episode, and remembered.
class SeasonsGameMode : public BaseGameMode {
 public:
  SeasonsGameMode(data::ISeasonConfigsProvider& seasons, player_data::ModeProgress& progress,
                  player_data::ISaveTriggerProvider& save, GameEvents& events)
      : BaseGameMode(seasons), _progress(progress), _save(save), _events(events) {}

  player_data::ModeProgress* GetModeProgress() const override { return &_progress; }
  std::string GetSeasonName(const EpisodeSettings& episode) const override {
    return _seasons.GetSeasonConfig(episode.SeasonID).GetLocalizationKey();
  }
  bool IsSeasonUnlocked(std::string_view seasonId) const override { return _progress.IsSeasonWithIDUnlocked(seasonId); }
  void ChangeProgressOnEpisodeComplete(const EpisodeSettings& episode) override {
    _events.episodeCompleted.Emit(episode);
    _progress.IncrementRecentEpisodeInSeason(episode.SeasonID);
    _progress.ClearFoundItemsAndHiddenBoostersIndexes(episode.SeasonID);
    _save.RequestSave();
  }
  std::optional<EpisodeSettings> NextEpisodeSettingsAfterCompleted(const EpisodeSettings& episode) const override {
    return EpisodeSettingsWithNextEpisode(episode);
  }

 protected:
  int GetAssetNumber(const EpisodeSettings& episode) const {
    return GetNextEpisodeNumber(episode, _seasons.GetSeasonConfig(episode.SeasonID).GetEpisodesCount());
  }

  player_data::ModeProgress& _progress;
  player_data::ISaveTriggerProvider& _save;
  GameEvents& _events;
};

class GameModeClassic final : public SeasonsGameMode {
 public:
  GameModeClassic(data::ISeasonConfigsProvider& seasons,
                  player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
                  player_data::ISaveTriggerProvider& save, GameEvents& events, analytics::ILevelEventsTracker& tracker)
      : SeasonsGameMode(seasons, progress.GetData(), save, events), _tracker(tracker) {}

  std::string GetEpisodeAssetKey(const EpisodeSettings& episode) const override {
    if (auto number = data::TryGetSeasonNumber(episode.SeasonID))
      return fmt::format("Classic_{}_{}", *number, GetAssetNumber(episode));
    return fmt::format("{}_{}", episode.SeasonID, GetAssetNumber(episode));
  }

  bool IsNextSeasonUnlocked(std::string_view seasonId) const override {
    auto next = _seasons.TryGetNextSeasonID(GameModeType::Classic, seasonId);
    return next && IsSeasonUnlocked(*next);
  }

  void ChangeProgressOnEpisodeComplete(const EpisodeSettings& episode) override {
    SeasonsGameMode::ChangeProgressOnEpisodeComplete(episode);
    if (episode.SeasonID != _progress.GetMostRecentSeasonID()) return;
    auto next = FindSeasonToUnlock(episode.SeasonID, episode.EpisodeNumber);
    if (!next) return;
    _tracker.ReportSeasonCompletedWhenNextUnlocked(episode.SeasonID);
    Unlock(*next);
  }

  void TryUnlockNextSeasonOnGameEnter() override {
    std::string season = _progress.GetMostRecentSeasonID();
    auto episode = _progress.RecentEpisodeInSeason(season);
    if (!episode) return;
    if (auto next = FindSeasonToUnlock(season, *episode - 1)) Unlock(*next);
  }

 private:
  std::optional<std::string> FindSeasonToUnlock(std::string_view seasonId, int completedEpisode) const {
    auto next = _seasons.TryGetNextSeasonID(GameModeType::Classic, seasonId);
    if (!next || IsSeasonUnlocked(*next)) return std::nullopt;
    auto& config = _seasons.GetSeasonConfig<data::IClassicSeasonConfig>(*next);
    return config.CanBeUnlocked(completedEpisode) ? next : std::nullopt;
  }

  void Unlock(const std::string& seasonId) {
    _progress.AddSeasonIfNotExists(GameModeType::Classic, seasonId);
    _save.RequestSave();
    _tracker.ReportSeasonUnlocked(seasonId);
    _events.seasonUnlocked.Emit(seasonId);
  }

  analytics::ILevelEventsTracker& _tracker;
};

class GameModePremium final : public SeasonsGameMode {
 public:
  GameModePremium(data::ISeasonConfigsProvider& seasons,
                  player_data::IUserDataProvider<player_data::PremiumModeProgress>& progress,
                  player_data::IUserDataProvider<player_data::LocationsRewardModel>& owned,
                  player_data::ISaveTriggerProvider& save, GameEvents& events)
      : SeasonsGameMode(seasons, progress.GetData(), save, events) {
    // What the player owns is open, also where it was bought on another device.
    for (auto& season : owned.GetData().SeasonsIDs) _progress.AddSeasonIfNotExists(GameModeType::Premium, season);
  }

  std::string GetEpisodeAssetKey(const EpisodeSettings& episode) const override {
    return fmt::format("{}_{}", episode.SeasonID, GetAssetNumber(episode));
  }
  bool IsNextSeasonUnlocked(std::string_view) const override { return false; }
};

class GameModeEvent final : public BaseGameMode {
 public:
  using BaseGameMode::BaseGameMode;

  std::string GetEpisodeAssetKey(const EpisodeSettings& episode) const override {
    return fmt::format("Event_{}_{}", episode.SeasonID, episode.EpisodeNumber);
  }
};

class GameModeDaily final : public BaseGameMode {
 public:
  GameModeDaily(data::ISeasonConfigsProvider& seasons, daily::IDailyLevelBundleProvider& levels,
                data::ISheetDataProvider<daily::DailyLevelsGlobalConfigData>& common)
      : BaseGameMode(seasons), _levels(levels), _common(common) {}

  std::string GetEpisodeAssetKey(const EpisodeSettings& episode) const override {
    return _levels.GetDailyLevelDataBySheetID(episode.SeasonID).LevelID;
  }
  std::unique_ptr<ILevelObjectsSpawnStrategy> CreateLevelObjectsSpawnStrategy(
      const EpisodeSettings& episode) const override {
    int count = _levels.GetDailyLevelDataBySheetID(episode.SeasonID).MaxShownObjectsCount;
    const auto& common = _common.GetSheetData();
    if (count == 0 && !common.empty()) count = common.begin()->second.MaxShownObjectsCount;
    if (count == 0) return BaseGameMode::CreateLevelObjectsSpawnStrategy(episode);
    return std::make_unique<LevelObjectsSpawnStrategyMaxCountOnStart>(count);
  }

 private:
  daily::IDailyLevelBundleProvider& _levels;
  data::ISheetDataProvider<daily::DailyLevelsGlobalConfigData>& _common;
};

}  // namespace

std::unique_ptr<GameMode> GameModesFactory::CreateGameModeFor(GameModeType mode) {
  switch (mode) {
    case GameModeType::Classic:
      return _container.Create<GameModeClassic>();
    case GameModeType::Premium:
      return _container.Create<GameModePremium>();
    case GameModeType::Event:
      return _container.Create<GameModeEvent>();
    case GameModeType::Daily:
      return _container.Create<GameModeDaily>();
  }
  throw std::out_of_range(fmt::format("modeType: {}", int(mode)));
}

}  // namespace game::level
