#pragma once
#include "engine/scene/world.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/time/time_sync.hpp"

namespace game::ui {
struct IWaitingScreenService;
}

namespace game::core {

/// Waits until the clock can be trusted again. Each attempt is the player's.
class DesynchronizedState final : public Implements<IState> {
 public:
  DesynchronizedState(World& world, IGameStateMachine& states, ITimeSyncService& time,
                      IServerErrorViewController& errorView, ui::IWaitingScreenService& waitingScreen)
      : _world(world), _states(states), _time(time), _errorView(errorView), _waitingScreen(waitingScreen) {}

  void Enter() override;
  void Exit() override { scope.Cancel(); }

 private:
  Task<> Synchronize();
  Task<bool> TryToSynchronize();

  World& _world;
  IGameStateMachine& _states;
  ITimeSyncService& _time;
  IServerErrorViewController& _errorView;
  ui::IWaitingScreenService& _waitingScreen;

 public:
  Scope scope;
};

}  // namespace game::core
