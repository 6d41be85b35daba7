#pragma once
#include "game/core/api/episode_settings.hpp"

namespace game::player_data {

/// How far the player has come in a season that is open.
struct SeasonProgress {
  SeasonProgress() = default;
  SeasonProgress(level::GameModeType mode, std::string seasonId)
      : RecentEpisodeSettings(mode, std::move(seasonId), 1) {}

  /// The one to be played next.
  level::EpisodeSettings RecentEpisodeSettings;
  /// Of the hidden objects found in it.
  std::vector<int> FoundIndexes;
  std::vector<int> ExcludedHiddenBoostersIndexes;

  const std::string& GetSeasonID() const { return RecentEpisodeSettings.SeasonID; }
  int GetRecentEpisodeNumber() const { return RecentEpisodeSettings.EpisodeNumber; }

  BOOST_DESCRIBE_CLASS(SeasonProgress, (), (RecentEpisodeSettings, FoundIndexes, ExcludedHiddenBoostersIndexes), (), ())
};

/// The seasons that are open, in the order in which they were opened.
struct SeasonsProgress {
  std::vector<SeasonProgress> Seasons;
  std::string _lastEpisodePlayedSeasonID;

  /// Null if it isn't open.
  player_data::SeasonProgress* FindSeason(std::string_view seasonId);
  const player_data::SeasonProgress* FindSeason(std::string_view seasonId) const;
  /// Its place in the list, -1 where there is none.
  int GetSeasonIndex(std::string_view seasonId) const;
  /// False if the season is there already.
  bool TryAddSeasonProgress(player_data::SeasonProgress season);
  /// Throws while no season is open, like `GetLastEpisodePlayed`.
  const std::string& GetLastSeasonID() const;
  level::EpisodeSettings GetLastEpisodePlayed() const;

  BOOST_DESCRIBE_CLASS(SeasonsProgress, (), (Seasons, _lastEpisodePlayedSeasonID), (), ())
};

/// The player's progress through all seasons of one mode.
struct ModeProgress {
  player_data::SeasonsProgress SeasonsProgress;

  const std::string& GetMostRecentSeasonID() const { return SeasonsProgress.GetLastSeasonID(); }
  bool IsSeasonWithIDUnlocked(std::string_view seasonId) const { return SeasonsProgress.FindSeason(seasonId); }
  int GetTotalCompletedEpisodes() const;
  /// Later seasons don't count.
  int GetTotalCompletedEpisodes(const level::EpisodeSettings& tillEpisode) const;
  std::optional<int> RecentEpisodeInSeason(std::string_view seasonId) const;
  bool IsEpisodeCompleted(std::string_view seasonId, int episode) const {
    return RecentEpisodeInSeason(seasonId).value_or(0) > episode;
  }
  std::optional<level::EpisodeSettings> RecentEpisodeSettingsInSeason(std::string_view seasonId) const;

  // What is said of a season that isn't open is ignored.
  void IncrementRecentEpisodeInSeason(std::string_view seasonId);
  void SetRecentEpisodeInSeason(const level::EpisodeSettings& episode);
  void AddSeasonIfNotExists(level::GameModeType mode, std::string seasonId);
  void AddFoundIndex(std::string_view seasonId, int index);
  void AddExcludedHiddenBoosterIndex(std::string_view seasonId, int index);
  void ClearFoundItemsAndHiddenBoostersIndexes(std::string_view seasonId);

  /// There is no episode before the first.
  void Repair();

  BOOST_DESCRIBE_CLASS(ModeProgress, (), (SeasonsProgress), (), ())
};

/// Begins with the first season.
struct ClassicModeProgress final : ModeProgress {
  ClassicModeProgress();
  BOOST_DESCRIBE_CLASS(ClassicModeProgress, (ModeProgress), (), (), ())
};
struct PremiumModeProgress final : ModeProgress {
  BOOST_DESCRIBE_CLASS(PremiumModeProgress, (ModeProgress), (), (), ())
};

/// How much of the classic seasons the player has found.
struct IUserProgressProvider {
  virtual ~IUserProgressProvider() = default;
  virtual int GetTotalFoundObjectsCount() const = 0;
  virtual int GetTotalObjectCount(std::string_view seasonId, int episodeNumber) const = 0;
};

}  // namespace game::player_data
