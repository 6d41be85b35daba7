#include "game/core/states/load_journey_scene_state.hpp"

#include "engine/input/input.hpp"
#include "engine/log/logger.hpp"
#include "game/analytics/api/journey_events.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::core {

void LoadJourneySceneState::Enter() {
  scope.Start([this]() -> Task<> {
    try {
      co_await _world.Load("Journey");
    } catch (const std::exception&) {
      LogException(std::current_exception(), "Journey");
      _states.Enter<ILoadLobbySceneState>(std::make_shared<ClassicScreenPayload>());
      co_return;
    }
    _input.SetMultiTouch(true);
    _notifications.SetIsEnabled(true);
    _isOpen = true;
    _tracker.ReportJourneyStarted();
  });
}

void LoadJourneySceneState::Exit() {
  scope.Cancel();
  if (std::exchange(_isOpen, false)) _tracker.ReportJourneyAbandoned();
  _notifications.SetIsEnabled(false);
}

}  // namespace game::core
