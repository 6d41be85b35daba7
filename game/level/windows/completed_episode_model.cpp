#include "game/level/windows/completed_episode_model.hpp"

#include "game/data/api/seasons.hpp"

namespace game::level {

CompletedEpisodeModel::CompletedEpisodeModel(const LevelCompletePayload& completed, const GameMode& mode,
                                             const data::ISeasonConfigsProvider& seasons)
    : SeasonConfig(seasons.GetSeasonConfig(completed.EpisodeSettings.SeasonID)),
      IsSeasonOver(completed.EpisodeSettings.EpisodeNumber >= SeasonConfig.GetEpisodesCount()),
      NextSeasonIsUnlocked(mode.IsNextSeasonUnlocked(SeasonConfig.GetID())),
      NextSeasonIsUnlockedBefore(completed.IsNextSeasonWasUnlockedBeforeCompletion) {
  auto next = seasons.TryGetNextSeasonID(completed.EpisodeSettings.GameModeType, SeasonConfig.GetID());
  if (!next) return;
  NextSeasonConfig = &seasons.GetSeasonConfig(*next);
  CanUnlockNextSeason = NextSeasonConfig->IsContentInGame();

  auto* classic = dynamic_cast<const data::IClassicSeasonConfig*>(NextSeasonConfig);
  if (!classic || classic->GetCompleteEpisodeToUnlock() <= 0) return;
  int episode = completed.EpisodeSettings.EpisodeNumber, needed = classic->GetCompleteEpisodeToUnlock();
  JustUnlockedNextSeason = !NextSeasonIsUnlockedBefore && CanUnlockNextSeason && episode == needed;
  if (!NextSeasonIsUnlocked) Progress = float(episode) / float(needed);
  if (!NextSeasonIsUnlockedBefore) PreviousEpisodeProgress = float(episode - 1) / float(needed);
}

}  // namespace game::level
