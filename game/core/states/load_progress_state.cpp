#include "game/core/states/load_progress_state.hpp"

#include "engine/log/logger.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/game_launch.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/core/start/first_launch.hpp"
#include "game/core/start/stages.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/shop/api/purchases.hpp"

namespace game::core {

void LoadProgressState::Enter() {
  Log(LogLevel::Debug, "[STATE] LoadProgress Enter");
  Run("Initialization LoadProgressInitializeState", [&] { RunStage<LoadProgressInitializeState>(_container); });
  Run("LoadProgressOrInitNew", [&] { _firstLaunch.LoadProgressOrInitNew(); });
  Run("PurchaseService Initialize", [&] { _purchases.Initialize(); });
  Run("ClassicMode UnlockNextSeasonOnGameEnter",
      [&] { _modes.CreateGameModeFor(level::GameModeType::Classic)->TryUnlockNextSeasonOnGameEnter(); });
  RunStage<PostLoadProgressInitializeState>(_container);
  scope.Start([this] { return OpenGame(); });
}

Task<> LoadProgressState::OpenGame() {
  try {
    co_await _ad.ShowAtStart().Quiet();
  } catch (const std::exception&) {
    LogException(std::current_exception(), "LoadProgress");
  }
  Run("GameLaunchBehaviour Execute", [this] { _launch.ExecuteStateEnter(); });
}

void LoadProgressState::Exit() { Log(LogLevel::Debug, "[STATE] LoadProgress Exit"); }

// A step that fails must not keep the player from the game.
void LoadProgressState::Run(std::string_view label, const std::function<void()>& step) {
  CallGuarded(step);
  _timer.TrackLoadTime(label);
}

}  // namespace game::core
