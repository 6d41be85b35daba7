#include "game/core/time/time_sync_status_controller.hpp"

#include "engine/async/waits.hpp"
#include "engine/loop/application.hpp"
#include "game/core/states/desynchronized_state.hpp"

namespace game::core {

constexpr int kAttempts = 3;
constexpr double kPause = 0.5;

Task<> TimeSyncStatusController::ForceSync() {
  for (int attempt = 1; !co_await _time.SynchronizeTimeAsync(); ++attempt) {
    if (attempt % kAttempts == 0) co_await _errorView.OpenServersConnectionErrorWindow();
    co_await Delay(kPause);
  }
}

void TimeSyncStatusController::Initialization() {
  _onFocus = _application.focusChanged.Subscribe([this](bool hasFocus) {
    scope.Cancel();
    if (hasFocus) scope.Start([this] { return SynchronizeAfterReturn(); });
  });
}

Task<> TimeSyncStatusController::SynchronizeAfterReturn() {
  if (co_await _time.SynchronizeTimeAsync()) co_return;
  if (!_current.Is<DesynchronizedState>()) _states.Enter<DesynchronizedState>();
}

}  // namespace game::core
