#pragma once
#include "engine/async/task.hpp"
#include "engine/container/parameters.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::devtools {
struct IDebugSettingsViewLauncher;
struct IDevMenuService;
struct IProgressDumpContainerViewFactory;
}  // namespace game::devtools

namespace game::core {

struct BuildSettings;
struct IGameStateSetuper;
struct ILoadTimerProvider;

/// Lets developers choose their settings before anything else is made.
class DebugSettingsState final : public Implements<IState> {
 public:
  DebugSettingsState(IGameStateMachine& states, IGameStateSetuper& setuper, const BuildSettings& settings,
                     Optional<devtools::IDebugSettingsViewLauncher> view, Optional<devtools::IDevMenuService> menu,
                     Optional<devtools::IProgressDumpContainerViewFactory> progressDump, ILoadTimerProvider& timer)
      : _states(states),
        _setuper(setuper),
        _settings(settings),
        _view(view),
        _menu(menu),
        _progressDump(progressDump),
        _timer(timer) {}

  void Enter() override;
  void Exit() override {}

 private:
  Task<> LetChoose();

  IGameStateMachine& _states;
  IGameStateSetuper& _setuper;
  const BuildSettings& _settings;
  Optional<devtools::IDebugSettingsViewLauncher> _view;
  Optional<devtools::IDevMenuService> _menu;
  Optional<devtools::IProgressDumpContainerViewFactory> _progressDump;
  ILoadTimerProvider& _timer;

 public:
  Scope scope;
};

}  // namespace game::core
