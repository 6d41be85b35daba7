#include "game/core/states/desynchronized_state.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::core {

void DesynchronizedState::Enter() {
  scope.Start([this] { return Synchronize(); });
}

Task<> DesynchronizedState::Synchronize() {
  const auto undisturbed = _quiet->KeepAway();
  try {
    co_await _world.Load("Desynchronized");
  } catch (const std::exception&) {
    LogException(std::current_exception(), "Desynchronized");  // the view needs no scene
  }
  bool isSynchronized = false;
  while (!isSynchronized) {
    co_await _errorView.OpenServersConnectionErrorWindow();
    isSynchronized = co_await TryToSynchronize();
  }
  _states.Enter<ILoadLobbySceneState>(std::make_shared<ClassicScreenPayload>());
}

Task<bool> DesynchronizedState::TryToSynchronize() {
  const ui::WaitingScreenGuard waiting(_waitingScreen);
  bool isSynchronized = false;
  try {
    isSynchronized = co_await _time.SynchronizeTimeAsync();
  } catch (const std::exception&) {
    LogException(std::current_exception(), "Desynchronized");
  }
  co_await Delay(0.5);  // an answer that comes at once would look like none
  co_return isSynchronized;
}

}  // namespace game::core
