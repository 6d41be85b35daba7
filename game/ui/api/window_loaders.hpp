#pragma once
#include "engine/async/task.hpp"
#include "game/level/api/episode_settings.hpp"

// Load the windows of a scene before it opens.
namespace game::ui {

struct ILobbyWindowsLoader {
  virtual ~ILobbyWindowsLoader() = default;
  virtual Task<> Preload() = 0;
  virtual void Release() = 0;
};

struct IGameWindowsLoader {
  virtual ~IGameWindowsLoader() = default;
  virtual Task<> Preload(level::GameModeType mode) = 0;
  virtual void Release() = 0;
};

struct IJourneyWindowsLoader {
  virtual ~IJourneyWindowsLoader() = default;
  virtual Task<> Preload() = 0;
  virtual void Release() = 0;
};

}  // namespace game::ui
