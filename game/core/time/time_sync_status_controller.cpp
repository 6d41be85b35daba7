#include "game/core/time/time_sync_status_controller.hpp"

#include "engine/async/waits.hpp"
#include "engine/loop/application.hpp"
#include "game/core/states/desynchronized_state.hpp"

namespace game::core {

constexpr int kAttempts = 3;
constexpr double kPause = 0.5;

Task<> TimeSyncStatusController::ForceSync() {
  while (!co_await TryToSync()) {
    co_await _errorView.OpenServersConnectionErrorWindow();
    co_await Delay(kPause);
  }
}

Task<bool> TimeSyncStatusController::TryToSync() {
  for (int attempt = 1; !co_await _time.SynchronizeTimeAsync(); ++attempt) {
    if (attempt == kAttempts) co_return false;
    co_await Delay(kPause);
  }
  co_return true;
}

void TimeSyncStatusController::Initialization() {
  _onFocus = _application.focusChanged.Subscribe([this](bool hasFocus) {
    scope.Cancel();
    if (hasFocus) scope.Start([this] { return SynchronizeAfterReturn(); });
  });
}

Task<> TimeSyncStatusController::SynchronizeAfterReturn() {
  if (!co_await TryToSync() && !_current.Is<DesynchronizedState>()) _states.Enter<DesynchronizedState>();
}

}  // namespace game::core
