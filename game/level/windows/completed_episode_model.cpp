#include "game/level/windows/completed_episode_model.hpp"

#include <algorithm>

#include "game/data/api/seasons.hpp"

namespace game::level {

CompletedEpisodeModel::CompletedEpisodeModel(const LevelCompletePayload& completed, const GameMode& mode,
                                             const data::ISeasonConfigsProvider& seasons)
    : SeasonConfig(seasons.GetSeasonConfig(completed.EpisodeSettings.SeasonID)),
      IsSeasonOver(completed.EpisodeSettings.EpisodeNumber >= SeasonConfig.GetEpisodesCount()),
      NextSeasonIsUnlocked(mode.IsNextSeasonUnlocked(SeasonConfig.GetID())),
      NextSeasonIsUnlockedBefore(completed.IsNextSeasonWasUnlockedBeforeCompletion) {
  auto next = seasons.TryGetNextSeasonID(completed.EpisodeSettings.GameModeType, SeasonConfig.GetID());
  if (next) {
    NextSeasonConfig = &seasons.GetSeasonConfig(*next);
    CanUnlockNextSeason = NextSeasonConfig->IsContentInGame();
  }
  const int episode = completed.EpisodeSettings.EpisodeNumber;
  auto* classic = dynamic_cast<const data::IClassicSeasonConfig*>(NextSeasonConfig);
  if (!classic || !CanUnlockNextSeason) {
    const int count = std::max(SeasonConfig.GetEpisodesCount(), 1);
    Progress = float(episode) / float(count);
    PreviousEpisodeProgress = float(episode - 1) / float(count);
    return;
  }
  const int needed = classic->GetCompleteEpisodeToUnlock();
  if (needed <= 0) return;
  JustUnlockedNextSeason = !NextSeasonIsUnlockedBefore && episode == needed;
  if (!NextSeasonIsUnlocked) Progress = float(episode) / float(needed);
  if (!NextSeasonIsUnlockedBefore) PreviousEpisodeProgress = float(episode - 1) / float(needed);
}

}  // namespace game::level
