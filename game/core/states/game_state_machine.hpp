#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::core {

struct BuildSettings;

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
