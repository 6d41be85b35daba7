#pragma once
#include "engine/async/task.hpp"
#include "game/level/api/episode_settings.hpp"

namespace game::ui {

/// Loads the lobby's windows before its scene opens.
struct ILobbyWindowsLoader {
  virtual ~ILobbyWindowsLoader() = default;
  virtual Task<> Preload() = 0;
  virtual void Release() = 0;
};

/// Loads those of a level.
struct IGameWindowsLoader {
  virtual ~IGameWindowsLoader() = default;
  virtual Task<> Preload(level::GameModeType mode) = 0;
  virtual void Release() = 0;
};

/// Loads those of the journey.
struct IJourneyWindowsLoader {
  virtual ~IJourneyWindowsLoader() = default;
  virtual Task<> Preload() = 0;
  virtual void Release() = 0;
};

}  // namespace game::ui
