#pragma once
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/load_timer.hpp"

namespace engine {
class MainLoop;
}

namespace game::core {

/// Starts the game. Entered again, it ends this run of the game; the next one reads the progress anew.
class BootstrapState final : public Implements<IBootstrapState> {
 public:
  BootstrapState(IGameStateMachine& states, ILoadTimerProvider& timer, MainLoop& loop)
      : _states(states), _timer(timer), _loop(loop) {}

  void Enter() override;
  void Exit() override {}

 private:
  IGameStateMachine& _states;
  ILoadTimerProvider& _timer;
  MainLoop& _loop;
  bool _isStarted = false;
};

}  // namespace game::core
