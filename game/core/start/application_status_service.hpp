#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace engine {
class Application;
}
namespace services {
class IAds;
class IPublisher;
}  // namespace services

namespace game::core {

/// Reports the start of the program and its end; that also at the start, since the run before may have been cut off.
class ApplicationStatusService final {
 public:
  ApplicationStatusService(Application& application, IPublisher& publisher, const IAds& ads);

 private:
  Task<> TryTrackGameStarted(const IAds& ads);
  void TryTrackGameEnded();

  IPublisher& _publisher;
  Subscription _onQuit;

 public:
  Scope scope;
};

}  // namespace game::core
