#include "game/core/states/bootstrap_state.hpp"

#include "engine/log/logger.hpp"
#include "engine/loop/main_loop.hpp"
#include "game/core/states/preloader_state.hpp"

namespace game::core {

void BootstrapState::Enter() {
  _timer.TrackLoadTime("BootstrapState Enter");
  Log(LogLevel::Debug, "[STATE] BootstrapState Enter");
  if (std::exchange(_isStarted, true)) {
    _loop.Stop();
    return;
  }
  _timer.TrackLoadTime("BootstrapState OnInitialSceneLoaded");
  _states.Enter<PreloaderState>();
}

}  // namespace game::core
