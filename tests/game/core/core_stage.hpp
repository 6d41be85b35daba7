#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/ui/api/loader.hpp"
#include "services/crash_reports/crash_reports.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"

namespace game::core {

using Lines = std::vector<std::string>;

/// What the states of the game stand on, without a game.
struct CoreStage : UiStage, Implements<IGameStateMachine, ILoadTimerProvider, ICrashReports, ui::ILoaderService> {
  CoreStage() {
    BindBystanders(project);
    project.BindInstance<CoreStage>(*this).Interfaces();
    project.BindInstance(touches).Self();
    project.BindInstance(world).Self();
    project.BindInstance(messages).Self();
  }
  /// Into which state the game was led, or nothing.
  TypeKey entered = nullptr;
  void Enter(TypeKey state, const std::function<void(IExitableState&)>&) override { entered = state; }

  void StartLoadingTimer() override {}
  void TrackLoadTime(std::string_view) override {}
  void PauseLoadingTimer() override {}
  void StopLoadingTimer() override {}
  const Signal<>& Stopped() const override { return stopped; }
  void Log(std::string_view) override {}
  void Report(std::exception_ptr) override {}
  void SetValue(std::string_view, std::string_view) override {}

  bool isLoaderShown = false;
  bool IsActive() const override { return isLoaderShown; }
  Task<> RunAsync(Progress progress, ui::TipsGameMode, bool) override {
    isLoaderShown = true;
    return progress.work;
  }
  void DisableLoaderView() override { isLoaderShown = false; }

  void Pass(double seconds) {
    for (double end = Now().real + seconds; Now().real < end;) Frame(0.1);
  }

  Signal<> stopped;
  MessageBroker messages;
  TouchLock touches;
  CapturedLog log;
};

}  // namespace game::core
