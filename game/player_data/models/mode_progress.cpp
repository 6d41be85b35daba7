#include "game/player_data/api/mode_progress.hpp"

#include "game/level/api/episode.hpp"

namespace game::player_data {
namespace {

void AddOnce(std::vector<int>& indexes, int index) {
  if (std::ranges::find(indexes, index) == indexes.end()) indexes.push_back(index);
}

}  // namespace

// ---- the list of seasons

SeasonProgress* SeasonsProgress::FindSeason(std::string_view seasonId) {
  auto found = std::ranges::find(Seasons, seasonId, &player_data::SeasonProgress::GetSeasonID);
  return found == Seasons.end() ? nullptr : &*found;
}

const SeasonProgress* SeasonsProgress::FindSeason(std::string_view seasonId) const {
  return const_cast<player_data::SeasonsProgress*>(this)->FindSeason(seasonId);
}

int SeasonsProgress::GetSeasonIndex(std::string_view seasonId) const {
  auto* season = FindSeason(seasonId);
  return season ? int(season - Seasons.data()) : -1;
}

bool SeasonsProgress::TryAddSeasonProgress(player_data::SeasonProgress season) {
  if (FindSeason(season.GetSeasonID())) return false;
  Seasons.push_back(std::move(season));
  return true;
}

const std::string& SeasonsProgress::GetLastSeasonID() const {
  if (Seasons.empty()) throw std::logic_error("no season is open");
  return Seasons.back().GetSeasonID();
}

level::EpisodeSettings SeasonsProgress::GetLastEpisodePlayed() const {
  auto* season = FindSeason(_lastEpisodePlayedSeasonID);
  return (season ? season : FindSeason(GetLastSeasonID()))->RecentEpisodeSettings;
}

// ---- the progress of a mode

ClassicModeProgress::ClassicModeProgress() { AddSeasonIfNotExists(level::GameModeType::Classic, "countryside"); }

int ModeProgress::GetTotalCompletedEpisodes() const {
  int sum = 0;
  for (auto& season : SeasonsProgress.Seasons) sum += season.GetRecentEpisodeNumber() - 1;
  return sum;
}

int ModeProgress::GetTotalCompletedEpisodes(const level::EpisodeSettings& tillEpisode) const {
  int sum = 0;
  for (auto& season : SeasonsProgress.Seasons) {
    if (season.GetSeasonID() == tillEpisode.SeasonID) return sum + tillEpisode.EpisodeNumber - 1;
    sum += season.GetRecentEpisodeNumber() - 1;
  }
  return sum;
}

void ModeProgress::Repair() {
  for (auto& season : SeasonsProgress.Seasons)
    season.RecentEpisodeSettings.EpisodeNumber = std::max(season.RecentEpisodeSettings.EpisodeNumber, 1);
}

std::optional<int> ModeProgress::RecentEpisodeInSeason(std::string_view seasonId) const {
  auto* season = SeasonsProgress.FindSeason(seasonId);
  return season ? std::optional(season->GetRecentEpisodeNumber()) : std::nullopt;
}

std::optional<level::EpisodeSettings> ModeProgress::RecentEpisodeSettingsInSeason(std::string_view seasonId) const {
  auto* season = SeasonsProgress.FindSeason(seasonId);
  return season ? std::optional(season->RecentEpisodeSettings) : std::nullopt;
}

void ModeProgress::IncrementRecentEpisodeInSeason(std::string_view seasonId) {
  auto* season = SeasonsProgress.FindSeason(seasonId);
  if (!season) return;
  season->RecentEpisodeSettings = level::EpisodeSettingsWithNextEpisode(season->RecentEpisodeSettings);
  SeasonsProgress._lastEpisodePlayedSeasonID = seasonId;
}

void ModeProgress::SetRecentEpisodeInSeason(const level::EpisodeSettings& episode) {
  if (auto* season = SeasonsProgress.FindSeason(episode.SeasonID)) season->RecentEpisodeSettings = episode;
}

void ModeProgress::AddSeasonIfNotExists(level::GameModeType mode, std::string seasonId) {
  SeasonsProgress.TryAddSeasonProgress({mode, std::move(seasonId)});
}

void ModeProgress::AddFoundIndex(std::string_view seasonId, int index) {
  if (auto* season = SeasonsProgress.FindSeason(seasonId)) AddOnce(season->FoundIndexes, index);
}

void ModeProgress::AddExcludedHiddenBoosterIndex(std::string_view seasonId, int index) {
  if (auto* season = SeasonsProgress.FindSeason(seasonId)) AddOnce(season->ExcludedHiddenBoostersIndexes, index);
}

void ModeProgress::ClearFoundItemsAndHiddenBoostersIndexes(std::string_view seasonId) {
  auto* season = SeasonsProgress.FindSeason(seasonId);
  if (!season) return;
  season->FoundIndexes.clear();
  season->ExcludedHiddenBoostersIndexes.clear();
}

}  // namespace game::player_data
