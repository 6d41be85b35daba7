#include "game/level/windows/next_button.hpp"

#include "game/core/api/lobby_payload.hpp"
#include "game/data/api/seasons.hpp"

namespace game::level {

WindowNextButtonActionsProvider::WindowNextButtonActionsProvider(
    const EpisodeSettings& completed, data::ISeasonConfigsProvider& seasons,
    Optional<tutorials::IFeatureTutorialAccessChecker> tutorials,
    Optional<data::IRemoteModelProvider<lobby::CompletedSeasonAccessRemoteModel>> access,
    Optional<lobby::IClassicSeasonCompletionProvider> completion,
    Optional<lobby::ICompletedSeasonsEpisodesAccessProvider> lockedEpisodes)
    : _completed(completed),
      _seasons(seasons),
      _tutorials(tutorials),
      _access(access),
      _completion(completion),
      _lockedEpisodes(lockedEpisodes) {}

std::optional<std::string> WindowNextButtonActionsProvider::GetExitToLobbyText() const {
  if (_tutorials && _tutorials->CheckAvailabilityAndClearOnDisabled()) return "exit_button";
  if (WithForceShowNextSeason()) return "next_season_btn";
  if (NextEpisodesLocked() && NextSeasonWasUnlockedBeforeCompletedEpisode()) return "exit_button";
  return std::nullopt;
}

std::shared_ptr<const core::ClassicScreenPayload> WindowNextButtonActionsProvider::CreateLobbyPayload() const {
  std::string unlocked, locked;
  if (WithForceShowNextSeason())
    unlocked = _seasons.TryGetNextSeasonID(GameModeType::Classic, _completed.SeasonID).value_or("");
  if (NextEpisodesLocked()) locked = _completed.SeasonID;
  return std::make_shared<core::ClassicScreenPayload>(unlocked, locked);
}

bool WindowNextButtonActionsProvider::WithForceShowNextSeason() const {
  return _access && _access->GetModel().ForceGoToLobbyOnEpisodeWin && UnlocksNextSeason();
}

bool WindowNextButtonActionsProvider::NextEpisodesLocked() const {
  return _lockedEpisodes && _lockedEpisodes->WithLockedNextEpisodes(_completed.SeasonID);
}

bool WindowNextButtonActionsProvider::NextSeasonWasUnlockedBeforeCompletedEpisode() const {
  return _completion && _completion->AllEpisodesToUnlockNextSeasonPassed(_completed.SeasonID) && !UnlocksNextSeason();
}

bool WindowNextButtonActionsProvider::UnlocksNextSeason() const {
  return _completion &&
         _completion->IsClassicEpisodeEqualsUnlockNextSeasonCondition(_completed.SeasonID, _completed.EpisodeNumber);
}

}  // namespace game::level
