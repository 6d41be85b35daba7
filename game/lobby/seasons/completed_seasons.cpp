#include "game/lobby/seasons/completed_seasons.hpp"

namespace game::lobby {

constexpr int kFreeLaunchTimes = 1;

// ---- which are completed

std::optional<int> ClassicSeasonCompletionProvider::FindUnlockingEpisode(std::string_view seasonId) const {
  const auto next = _seasons.TryGetNextSeasonID(level::GameModeType::Classic, seasonId);
  if (!next) return std::nullopt;
  const auto& season = _seasons.GetSeasonConfig<data::IClassicSeasonConfig>(*next);
  return season.IsContentInGame() ? std::optional(season.GetCompleteEpisodeToUnlock()) : std::nullopt;
}

bool ClassicSeasonCompletionProvider::IsClassicEpisodeEqualsUnlockNextSeasonCondition(std::string_view seasonId,
                                                                                      int episodeNumber) const {
  return FindUnlockingEpisode(seasonId) == episodeNumber;
}

bool ClassicSeasonCompletionProvider::AllEpisodesToUnlockNextSeasonPassed(std::string_view seasonId) const {
  const auto episode = FindUnlockingEpisode(seasonId);
  return episode && _progress.GetData().IsEpisodeCompleted(seasonId, *episode);
}

const data::ISeasonConfig* ClassicSeasonCompletionProvider::FindNewSeason() const {
  for (auto* season : _seasons.GetSeasonConfigs(level::GameModeType::Classic)) {
    const auto episode = _progress.GetData().RecentEpisodeInSeason(season->GetID());
    if (episode && *episode <= season->GetEpisodesCount()) return season;
  }
  return nullptr;
}

std::string ClassicSeasonCompletionProvider::GetSeasonToPlay() const {
  if (auto* season = FindNewSeason()) return season->GetID();
  std::string leastPlayed = _progress.GetData().SeasonsProgress.GetLastEpisodePlayed().SeasonID;
  for (int fewest = std::numeric_limits<int>::max();
       auto* season : _seasons.GetSeasonConfigs(level::GameModeType::Classic)) {
    const auto episode = _progress.GetData().RecentEpisodeInSeason(season->GetID());
    if (!episode) continue;
    if (_collections->IsAnythingMissing(season->GetID())) return season->GetID();
    const int times = (*episode - 1) / std::max(season->GetEpisodesCount(), 1);
    if (times >= fewest) continue;
    fewest = times;
    leastPlayed = season->GetID();
  }
  return leastPlayed;
}

// ---- what holds them back

CompletedSeasonsEpisodesAccessProvider::CompletedSeasonsEpisodesAccessProvider(
    MessageBroker& messages, IClassicSeasonCompletionProvider& completion,
    const data::IRemoteModelProvider<CompletedSeasonAccessRemoteModel>& rule,
    tutorials::IFeatureUnlockProvider& features, player_data::IUserDataProvider<CompletedSeasonsUserModel>& starts,
    player_data::ISaveTriggerProvider& saving, const collections::ICollectionsStatus& collections)
    : Extends(messages),
      _messages(messages),
      _completion(completion),
      _rule(rule),
      _features(features),
      _starts(starts),
      _saving(saving),
      _collections(collections) {}

std::optional<CompletedSeasonLockerType> CompletedSeasonsEpisodesAccessProvider::WithLockedNextEpisodes(
    std::string_view seasonId) const {
  using enum CompletedSeasonLockerType;
  const auto rule = _rule.GetModel().CompletedSeasonLockerType;
  if (rule == None || !_completion.AllEpisodesToUnlockNextSeasonPassed(seasonId) ||
      _collections.IsSeasonWithActiveNonChargedCollection(seasonId))
    return std::nullopt;
  const auto& starts = _starts.GetData().DailyLaunchedSeasonsTimesReactive;
  const auto count = starts.find(std::string(seasonId));
  const bool isLocked = rule == LevelProgress ? !_features.IsUnlocked(tutorials::FeatureType::CompletedSeasons)
                                              : count != starts.end() && count->second >= kFreeLaunchTimes;
  return isLocked ? std::optional(rule) : std::nullopt;
}

void CompletedSeasonsEpisodesAccessProvider::OnReceive(const level::MessageEpisodeStarted& message) {
  const auto& episode = message.EpisodeSettings;
  if (_rule.GetModel().CompletedSeasonLockerType != CompletedSeasonLockerType::Daily ||
      episode.GameModeType != level::GameModeType::Classic ||
      !_completion.AllEpisodesToUnlockNextSeasonPassed(episode.SeasonID))
    return;
  ++_starts.GetData().DailyLaunchedSeasonsTimesReactive[episode.SeasonID];
  _saving.RequestSave();
}

void CompletedSeasonsEpisodesAccessProvider::OnNewDay() {
  if (_rule.GetModel().CompletedSeasonLockerType != CompletedSeasonLockerType::Daily) return;
  _starts.GetData().DailyLaunchedSeasonsTimesReactive.clear();
  AskToCheckAgain();
}

}  // namespace game::lobby
