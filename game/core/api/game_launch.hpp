#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::core {

/// Knows what the game opens with: the first level for a new player, the lobby for all others.
struct IGameLaunchBehaviour {
  virtual ~IGameLaunchBehaviour() = default;
  virtual void ExecuteStateEnter() = 0;
  virtual Task<> PreloadAssets() = 0;
};

}  // namespace game::core
