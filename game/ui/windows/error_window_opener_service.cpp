#include "game/ui/windows/error_window_opener_service.hpp"

#include "game/core/api/clocks.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ui {

bool ErrorWindowOpenerService::TryOpenNoInternetWindow(bool force) {
  return (force || !_clock.IsSynced().Get()) &&
         _windows.OpenInHigherLayer<UIWindowWarning>(WarningType::error_no_internet);
}

void ErrorWindowOpenerService::OpenGeneralErrorWindow(std::function<void()> onBack) {
  Open(WarningType::general_error, std::move(onBack));
}

void ErrorWindowOpenerService::OpenServersConnectionErrorWindow(std::function<void()> onBack) {
  Open(WarningType::cant_connect_to_server, std::move(onBack));
}

void ErrorWindowOpenerService::Open(WarningType type, std::function<void()> onBack) {
  if (!onBack) {
    _windows.OpenInHigherLayer<UIWindowWarning>(type);
    return;
  }
  _windows.OpenInCurrentLayer<UIWindowWarning>(type, [this, onBack] {
    onBack();
    _windows.CloseTopmostWindow();
  });
}

}  // namespace game::ui
