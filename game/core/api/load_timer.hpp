#pragma once
#include "game/game.hpp"

namespace game::core {

/// Measures the first start of the game and logs each step.
struct ILoadTimerProvider {
  virtual ~ILoadTimerProvider() = default;
  virtual void StartLoadingTimer() = 0;
  /// Logs what has passed since the step before.
  virtual void TrackLoadTime(std::string_view key) = 0;
  virtual void PauseLoadingTimer() = 0;
  /// For good.
  virtual void StopLoadingTimer() = 0;
};

}  // namespace game::core
