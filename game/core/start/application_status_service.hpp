#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace engine {
class Application;
}
namespace services {
class IPublisher;
}

namespace game::core {

/// Reports the end of the game; also at the start, since the run before may have been cut off.
class ApplicationStatusService final {
 public:
  ApplicationStatusService(Application& application, IPublisher& publisher);

 private:
  void TryTrackGameEnded();

  IPublisher& _publisher;
  Subscription _onQuit;
};

}  // namespace game::core
