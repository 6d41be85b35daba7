#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace engine {
class Application;
}
namespace services {
class IAnalytics;
}

namespace game::core {

/// Reports the end of the game; also at the start, since the run before may have been cut off.
class ApplicationStatusService final {
 public:
  ApplicationStatusService(Application& application, IAnalytics& analytics);

 private:
  void TryTrackGameEnded();

  IAnalytics& _analytics;
  Subscription _onQuit;
};

}  // namespace game::core
