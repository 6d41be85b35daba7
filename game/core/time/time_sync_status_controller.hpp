#pragma once
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/time/time_sync.hpp"

namespace engine {
class Application;
}

namespace game::core {

/// Insists on a trusted clock at the start. Where there is none after a return to the game, the game waits for the
/// player.
class TimeSyncStatusController final
    : public Implements<ITimeSyncStatusController, IInitializable<PostLoadProgressInitializeState>> {
 public:
  TimeSyncStatusController(ITimeSyncService& time, IServerErrorViewController& errorView, Application& application,
                           IGameStateMachine& states, ICurrentGameStateProvider& current)
      : _time(time), _errorView(errorView), _application(application), _states(states), _current(current) {}

  void Initialization() override;
  Task<> ForceSync() override;

 private:
  /// The network may have to wake up first, so there are a few attempts.
  Task<bool> TryToSync();
  Task<> SynchronizeAfterReturn();

  ITimeSyncService& _time;
  IServerErrorViewController& _errorView;
  Application& _application;
  IGameStateMachine& _states;
  ICurrentGameStateProvider& _current;
  Subscription _onFocus;

 public:
  Scope scope;
};

}  // namespace game::core
