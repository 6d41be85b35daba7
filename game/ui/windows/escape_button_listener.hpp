#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/container.hpp"
#include "game/game.hpp"

namespace engine {
class BackKey;
class TouchLock;
}  // namespace engine
namespace game::ads {
struct IGdprService;
}

namespace game::ui {

struct IWaitingScreenService;
struct IWindowsService;

/// Lets the Back key do what the topmost window's close button does.
class EscapeButtonListener final {
 public:
  EscapeButtonListener(BackKey& key, TouchLock& touchLock, IWindowsService& windows,
                       IWaitingScreenService& waitingScreen, Optional<ads::IGdprService> consent);

 private:
  Subscription _onPressed;
};

}  // namespace game::ui
