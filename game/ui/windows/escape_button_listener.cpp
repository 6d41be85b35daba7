#include "game/ui/windows/escape_button_listener.hpp"

#include "engine/input/back_key.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ui {

EscapeButtonListener::EscapeButtonListener(BackKey& key, TouchLock& touchLock, IWindowsService& windows,
                                           IWaitingScreenService& waitingScreen, Optional<ads::IGdprService> consent) {
  _onPressed = key.pressed.Subscribe([=, &touchLock, &windows, &waitingScreen] {
    if (touchLock.IsLocked() || waitingScreen.IsOpen() || (consent && consent->CmpFlowOpened())) return;
    BaseWindow* window = windows.GetTopmostWindow();
    if (window && window->IsClosableFromUser()) window->OnBackClick();
  });
}

}  // namespace game::ui
