#pragma once
#include "engine/scene/world.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace engine {
class Input;
}
namespace game::analytics {
struct IJourneyEventsTracker;
}
namespace game::ui {
struct INotificationPanelService;
}

namespace game::core {

/// Opens the map of the journey, or the lobby where that fails.
class LoadJourneySceneState final : public Implements<ILoadJourneySceneState> {
 public:
  LoadJourneySceneState(World& world, Input& input, IGameStateMachine& states,
                        ui::INotificationPanelService& notifications, analytics::IJourneyEventsTracker& tracker)
      : _world(world), _input(input), _states(states), _notifications(notifications), _tracker(tracker) {}

  void Enter() override;
  void Exit() override;

 private:
  World& _world;
  Input& _input;
  IGameStateMachine& _states;
  ui::INotificationPanelService& _notifications;
  analytics::IJourneyEventsTracker& _tracker;
  bool _isOpen = false;

 public:
  Scope scope;
};

}  // namespace game::core
