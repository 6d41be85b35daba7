#include "game/tutorials/lessons/tutorial_puzzles_is_finished_provider.hpp"

#include "game/data/api/seasons.hpp"

namespace game::tutorials {

bool HasBegun(const player_data::ClassicModeProgress& progress, const level::EpisodeSettings& episode) {
  const auto* season = progress.SeasonsProgress.FindSeason(episode.SeasonID);
  if (!season || season->GetRecentEpisodeNumber() < episode.EpisodeNumber) return false;
  return season->GetRecentEpisodeNumber() > episode.EpisodeNumber || !season->FoundIndexes.empty();
}

const std::vector<level::EpisodeSettings>& TutorialPuzzlesIsFinishedProvider::GetPossibleEpisodes() {
  using enum level::GameModeType;
  static const std::vector<level::EpisodeSettings> episodes{{Classic, data::TryGetSeasonID(1).value(), 3},
                                                            {Classic, data::TryGetSeasonID(2).value(), 4}};
  return episodes;
}

bool TutorialPuzzlesIsFinishedProvider::WasShown() const {
  return _once.IsCompleted(kFirstFindInCloseUp) || std::ranges::any_of(GetPossibleEpisodes(), [this](auto& episode) {
           return _progress.GetData().IsEpisodeCompleted(episode.SeasonID, episode.EpisodeNumber);
         });
}

bool TutorialPuzzlesIsFinishedProvider::NeedBeShownOnEpisode(const level::EpisodeSettings& episode) const {
  return std::ranges::count(GetPossibleEpisodes(), episode) && !WasShown();
}

}  // namespace game::tutorials
