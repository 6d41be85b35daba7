#include "game/core/states/debug_settings_state.hpp"

#include "engine/log/logger.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/devtools/api/debug_settings.hpp"
#include "game/devtools/api/dev_menu.hpp"

namespace game::core {

void DebugSettingsState::Enter() {
  scope.Start([this]() -> Task<> {
    try {
      co_await LetChoose();
    } catch (const std::exception&) {
      LogException(std::current_exception(), "DebugSettings");
    }
    _setuper.SetupMainStates();
    _states.Enter<IBootstrapState>();
  });
}

Task<> DebugSettingsState::LetChoose() {
  _timer.PauseLoadingTimer();
  Task<> applied;
  if (_view) applied = _view->StartDebugSettings();
  if (_menu) _menu->CreateDevMenu();
  if (_view) co_await applied;
}

}  // namespace game::core
