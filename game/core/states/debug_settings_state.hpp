#pragma once
#include "engine/async/task.hpp"
#include "engine/container/parameters.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::devtools {
struct IDebugSettingsViewLauncher;
struct IDevMenuService;
}  // namespace game::devtools

namespace game::core {

struct IGameStateSetuper;
struct ILoadTimerProvider;

/// Lets developers choose their settings before anything else is made.
class DebugSettingsState final : public Implements<IState> {
 public:
  DebugSettingsState(IGameStateMachine& states, IGameStateSetuper& setuper,
                     Optional<devtools::IDebugSettingsViewLauncher> view, Optional<devtools::IDevMenuService> menu,
                     ILoadTimerProvider& timer)
      : _states(states), _setuper(setuper), _view(view), _menu(menu), _timer(timer) {}

  void Enter() override;
  void Exit() override {}

 private:
  Task<> LetChoose();

  IGameStateMachine& _states;
  IGameStateSetuper& _setuper;
  Optional<devtools::IDebugSettingsViewLauncher> _view;
  Optional<devtools::IDevMenuService> _menu;
  ILoadTimerProvider& _timer;

 public:
  Scope scope;
};

}  // namespace game::core
