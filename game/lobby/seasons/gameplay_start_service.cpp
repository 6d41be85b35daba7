#include "game/lobby/seasons/gameplay_start_service.hpp"

#include "engine/input/touch_lock.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/level_payload.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::lobby {

void GameplayStartService::StartClassicEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) {
  Start(level::GameModeType::Classic, seasonId, std::move(fromTask));
}

void GameplayStartService::StartPremiumEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) {
  if (Start(level::GameModeType::Premium, seasonId, std::move(fromTask)) || _purchases.IsSeasonUnlocked(seasonId))
    return;
  const auto& season = _seasons.GetSeasonConfig<data::IPremiumSeasonConfig>(seasonId);
  _windows.OpenInHigherLayer<assets::UIWindowSeasonPurchaseRequest>({seasonId, season.GetEventID()});
}

// The level unlocks the touches when it has started, or could not.
bool GameplayStartService::Start(level::GameModeType mode, const std::string& seasonId,
                                 std::shared_ptr<daily::TaskUserModel> fromTask) {
  auto episode = _modes.CreateGameModeFor(mode)->GetModeProgress()->RecentEpisodeSettingsInSeason(seasonId);
  if (!episode) return false;
  _touches.Lock("GameplayStartService");
  auto payload = std::make_shared<core::LoadGameSceneStatePayload>();
  payload->EpisodeSettings = *episode;
  payload->WithCurtain = true;
  payload->FromTask = std::move(fromTask);
  _states.Enter<core::ILoadGameSceneState>(payload);
  return true;
}

}  // namespace game::lobby
