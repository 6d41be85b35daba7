#include "game/core/time/time_sync_status_controller.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "game/core/states/desynchronized_state.hpp"

namespace game::core {

constexpr int kAttempts = 3;
constexpr double kPause = 0.5;

Task<> TimeSyncStatusController::ForceSync() {
  for (int attempt = 1;; ++attempt) {
    if (co_await _time.SynchronizeTimeAsync() == SyncResult::Success) co_return;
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
  if (co_await _time.SynchronizeTimeAsync() == SyncResult::Success) co_return;
  if (!_current->Is<DesynchronizedState>()) _states->Enter<DesynchronizedState>();
}

Task<> ServerErrorViewController::OpenServersConnectionErrorWindow() {
  struct Guard {
    ~Guard() {
      if (view) view->Destroy();
    }
    Ref<Object> view;
  } guard{_world.templates.Instantiate("ServerErrorView", _world.GetKept().GetRoot())};
  co_await Next(guard.view->Find<Button>()->Clicked());
}

}  // namespace game::core
