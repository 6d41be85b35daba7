#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace engine {
class Input;
}

namespace game::core {

/// Opens the map of the journey, or the lobby where that fails.
class LoadJourneySceneState final : public Implements<ILoadJourneySceneState> {
 public:
  LoadJourneySceneState(World& world, Input& input, Container& container, IGameStateMachine& states)
      : _world(world), _input(input), _container(container), _states(states) {}

  void Enter() override;
  void Exit() override;

 private:
  World& _world;
  Input& _input;
  Container& _container;
  IGameStateMachine& _states;

 public:
  Scope scope;
};

}  // namespace game::core
