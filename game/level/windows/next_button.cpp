#include "game/level/windows/next_button.hpp"

#include "game/core/api/lobby_payload.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/windows/completed_episode_model.hpp"

namespace game::level {

WindowNextButtonActionsProvider::WindowNextButtonActionsProvider(
    const EpisodeSettings& completed, data::ISeasonConfigsProvider& seasons,
    Optional<tutorials::IFeatureTutorialAccessChecker> tutorials,
    data::IRemoteModelProvider<lobby::CompletedSeasonAccessRemoteModel>& access,
    lobby::IClassicSeasonCompletionProvider& completion, lobby::ICompletedSeasonsEpisodesAccessProvider& lockedEpisodes,
    currencies::IEnergyPriceProvider& prices, currencies::IRewardSpender& spender)
    : _completed(completed),
      _seasons(seasons),
      _tutorials(tutorials),
      _access(access),
      _completion(completion),
      _lockedEpisodes(lockedEpisodes),
      _prices(prices),
      _spender(spender) {}

auto WindowNextButtonActionsProvider::ChooseButton(const CompletedEpisodeModel& model) const -> Button {
  if (_tutorials && _tutorials->CheckAvailabilityAndClearOnDisabled()) return {"exit_button", true};
  if (WithForceShowNextSeason()) return {"next_season_btn", true};
  if (NextEpisodesLocked() && NextSeasonWasUnlockedBeforeCompletedEpisode()) return {"exit_button", true};
  if (model.IsSeasonOver && LeadsToAnotherSeason(model))
    return {_completion.HasNewEpisodes() ? "next_season_btn" : "next_episode_btn", true};
  return ChooseNextEpisode();
}

bool WindowNextButtonActionsProvider::LeadsToAnotherSeason(const CompletedEpisodeModel& model) const {
  if (_completed.GameModeType != GameModeType::Classic) return model.NextSeasonIsUnlocked;
  // Who has seen all episodes wants new ones. Where there are none, a season is played through first.
  const bool isThrough = _completed.EpisodeNumber % std::max(model.SeasonConfig.GetEpisodesCount(), 1) == 0;
  return (isThrough || _completion.HasNewEpisodes()) && _completion.GetSeasonToPlay() != _completed.SeasonID;
}

auto WindowNextButtonActionsProvider::ChooseNextEpisode() const -> Button {
  const bool costsEnergy = _completed.GameModeType == GameModeType::Classic;
  auto price =
      costsEnergy ? _prices.TryGetNextClassicEnterPrice({_completed.SeasonID, _completed.EpisodeNumber}) : std::nullopt;
  if (!price) return {"next_episode_btn"};
  // Energy refills in the lobby.
  if (!_spender.CanSpend({std::make_shared<data::RewardCurrency>(*price)})) return {"exit_button", true};
  return {"next_episode_btn_for_currency", false, price};
}

std::shared_ptr<const core::ClassicScreenPayload> WindowNextButtonActionsProvider::CreateLobbyPayload() const {
  std::string unlocked, locked;
  if (WithForceShowNextSeason())
    unlocked = _seasons.TryGetNextSeasonID(GameModeType::Classic, _completed.SeasonID).value_or("");
  if (NextEpisodesLocked()) locked = _completed.SeasonID;
  return std::make_shared<core::ClassicScreenPayload>(unlocked, locked);
}

bool WindowNextButtonActionsProvider::WithForceShowNextSeason() const {
  return _access.GetModel().ForceGoToLobbyOnEpisodeWin && UnlocksNextSeason();
}

bool WindowNextButtonActionsProvider::NextEpisodesLocked() const {
  return _lockedEpisodes.WithLockedNextEpisodes(_completed.SeasonID).has_value();
}

bool WindowNextButtonActionsProvider::NextSeasonWasUnlockedBeforeCompletedEpisode() const {
  return _completion.AllEpisodesToUnlockNextSeasonPassed(_completed.SeasonID) && !UnlocksNextSeason();
}

bool WindowNextButtonActionsProvider::UnlocksNextSeason() const {
  return _completion.IsClassicEpisodeEqualsUnlockNextSeasonCondition(_completed.SeasonID, _completed.EpisodeNumber);
}

}  // namespace game::level
