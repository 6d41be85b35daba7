#include "game/lobby/seasons/season_preview_state.hpp"

namespace game::lobby {

SeasonState SeasonPreviewState::GetState(const data::ISeasonConfig& season) const {
  using enum assets::AssetLoadStatus::Status;
  if (season.GetGameMode() == level::GameModeType::Premium && !_purchases.IsSeasonUnlocked(season.GetID()))
    return season.IsContentInGame() ? SeasonState::PurchaseRequired : SeasonState::Lock;
  const auto status = _loader.GetSeasonLoadStatus(season.GetID()).LoadStatus.Get();
  if (status == Loading) return SeasonState::Loading;
  const bool isOpen = _modes.CreateGameModeFor(season.GetGameMode())->IsSeasonUnlocked(season.GetID());
  if (!isOpen || !season.IsContentInGame()) return SeasonState::Lock;
  return status == NotLoaded ? SeasonState::DownloadRequired : SeasonState::Unlock;
}

SeasonState SeasonPreviewAdditionalStateDecorator::GetState(const data::ISeasonConfig& season) const {
  const auto lock = _access.WithLockedNextEpisodes(season.GetID());
  if (lock == CompletedSeasonLockerType::LevelProgress) return SeasonState::LockVariantA;
  if (lock == CompletedSeasonLockerType::Daily) return SeasonState::TemporaryLock;
  return _inner->GetState(season);
}

}  // namespace game::lobby
