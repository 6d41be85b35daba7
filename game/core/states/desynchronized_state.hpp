#pragma once
#include "engine/container/parameters.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/time/time_sync.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::ui {
struct IWaitingScreenService;
}

namespace game::core {

/// Waits until the clock can be trusted again. Each attempt is the player's, and nothing else comes meanwhile.
class DesynchronizedState final : public Implements<IState> {
 public:
  DesynchronizedState(World& world, IGameStateMachine& states, ITimeSyncService& time,
                      IServerErrorViewController& errorView, ui::IWaitingScreenService& waitingScreen,
                      Lazy<ui::IQuietMoment> quiet)
      : _world(world),
        _states(states),
        _time(time),
        _errorView(errorView),
        _waitingScreen(waitingScreen),
        _quiet(quiet) {}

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
  Lazy<ui::IQuietMoment> _quiet;

 public:
  Scope scope;
};

}  // namespace game::core
