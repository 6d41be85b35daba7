#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::core {

/// Keeps one instance of each state.
class GameStateMachine final : public Implements<IGameStateMachine, ICurrentGameStateProvider> {
 public:
  /// The first one of its kind stays.
  template <class State>
  void AddState(State& state) {
    _states.emplace(KeyOf<State>(), &state);
  }

  TypeKey GetCurrentGameState() const override { return _current; }
  TypeKey GetFutureGameState() const override { return _future; }

 protected:
  void Enter(TypeKey state, const std::function<void(IExitableState&)>& enter) override;

 private:
  std::map<TypeKey, IExitableState*> _states;
  TypeKey _current = nullptr, _future = nullptr;
};

/// Makes the states and enters the first one, once all services are there.
class GameBootstrapper final : public Implements<engine::IInitializable> {
 public:
  GameBootstrapper(Container& container, GameStateMachine& states) : _container(container), _states(states) {}
  void Initialize() override;

 private:
  Container& _container;
  GameStateMachine& _states;
};

}  // namespace game::core
