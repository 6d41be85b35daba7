#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::core {

struct BuildSettings;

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

/// Makes the states of the game.
struct IGameStateSetuper {
  virtual ~IGameStateSetuper() = default;
  virtual void SetupMainStates() = 0;
};

/// Enters the first state, once all services are there.
class GameBootstrapper final : public Implements<engine::IInitializable, IGameStateSetuper> {
 public:
  GameBootstrapper(Container& container, GameStateMachine& states, const BuildSettings& settings)
      : _container(container), _states(states), _settings(settings) {}

  void Initialize() override;
  void SetupMainStates() override;

 private:
  Container& _container;
  GameStateMachine& _states;
  const BuildSettings& _settings;
};

}  // namespace game::core
