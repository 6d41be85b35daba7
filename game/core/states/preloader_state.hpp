#pragma once
#include "engine/async/task.hpp"
#include "engine/container/container.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace services {
class ICrashReports;
}
namespace game::ui {
struct ILoaderService;
}

namespace game::core {

struct ILoadTimerProvider;

/// Gets everything ready behind the loading screen. What isn't there, fails or takes too long is left out, and the
/// start goes on.
class PreloaderState final : public Implements<IState> {
 public:
  PreloaderState(Container& container, IGameStateMachine& states, ui::ILoaderService& loader, ILoadTimerProvider& timer,
                 ICrashReports& crashReports)
      : _container(container), _states(states), _loader(loader), _timer(timer), _crashReports(crashReports) {}

  void Enter() override;
  void Exit() override { _log.Information("PreloaderState Exit"); }

 private:
  Task<> Preload();
  Task<> RunSteps();
  /// Begins with what is seen first while the outside world is asked; the steps that need it find it there. It mustn't
  /// read the player's progress, for which the tables may change yet.
  void LoadAhead();
  Task<> FetchRemoteConfiguration();

  /// A step of the progress bar.
  Task<> Run(std::string label, std::function<Task<>()> work);
  template <class S>
  Task<> Run(std::string label, Task<> (S::*work)());
  template <class S>
  void RunInBackground(Task<> (S::*work)());
  template <class S>
  void Run(std::string_view label, void (S::*work)());
  /// Waits for somebody outside, but not for long: a late answer comes in the background, a failure counts as one.
  Task<> WaitForAnswer(Task<> answer);
  template <class S>
  Task<> Ask(Task<> (S::*question)());

  Container& _container;
  IGameStateMachine& _states;
  ui::ILoaderService& _loader;
  ILoadTimerProvider& _timer;
  ICrashReports& _crashReports;
  Logger _log{"PreloaderState"};
  Signal<> _stepDone;

 public:
  Scope scope;
};

}  // namespace game::core
