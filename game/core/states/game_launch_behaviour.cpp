#include "game/core/states/game_launch_behaviour.hpp"

#include "game/assets/api/preloaders.hpp"
#include "game/core/api/level_payload.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/data/api/seasons.hpp"
#include "game/player_data/api/cloud.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::core {
namespace {

level::EpisodeSettings FirstLevel() { return {level::GameModeType::Classic, data::TryGetSeasonID(1).value(), 1}; }

}  // namespace

void GameLaunchBehaviour::ExecuteStateEnter() {
  if (!_tutorials.NeedStaticItemsTutorial()) {
    _states.Enter<ILoadLobbySceneState>(std::make_shared<ClassicScreenPayload>());
    return;
  }
  auto payload = std::make_shared<LoadGameSceneStatePayload>();
  payload->EpisodeSettings = FirstLevel();
  payload->OnLevelStarted = [this] { scope.Start([this] { return _progressResolver.RunResolutionAsync(false); }); };
  _states.Enter<ILoadGameSceneState>(payload);
}

Task<> GameLaunchBehaviour::PreloadAssets() {
  if (_tutorials.NeedStaticItemsTutorial()) {
    _lobbyAssets.ReleaseAll();  // they were loaded ahead for whoever has played before
    co_await _levelAssets.PreloadAssets(FirstLevel());
  } else {
    co_await _lobbyAssets.PreloadAssets(std::make_shared<ClassicScreenPayload>());
  }
}

}  // namespace game::core
