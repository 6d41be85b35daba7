#pragma once
#include "engine/async/task.hpp"
#include "engine/math/vec.hpp"
#include "game/game.hpp"

namespace game::ui {

enum class VFXEffect { Confetti, KeysIncrease, GoalComplete, HideMessage };

/// Plays particles somewhere in the world.
struct IVFXPlayer {
  virtual ~IVFXPlayer() = default;
  virtual Task<> Play(VFXEffect effect, Vec2 position, Vec2 size = {1, 1}) = 0;
};

}  // namespace game::ui
