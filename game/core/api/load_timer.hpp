#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace services {
class ICrashReports;
}

namespace game::core {

/// Measures the first start of the game and logs each step.
struct ILoadTimerProvider {
  virtual ~ILoadTimerProvider() = default;
  virtual void StartLoadingTimer() = 0;
  /// Logs what has passed since the step before.
  virtual void TrackLoadTime(std::string_view key) = 0;
  virtual void PauseLoadingTimer() = 0;
  /// For good: the first screen answers.
  virtual void StopLoadingTimer() = 0;
  virtual const Signal<>& Stopped() const = 0;
};

/// Logs how long the step took, unless it fails.
Task<> TrackAsyncMethod(std::string key, std::function<Task<>()> step, ICrashReports* crashReports);

}  // namespace game::core
