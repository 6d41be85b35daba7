#pragma once
#include "engine/math/vec.hpp"
#include "game/game.hpp"

namespace game::ui {

enum class VFXEffect { KeysIncrease, GoalComplete, HideMessage };

/// Plays particles somewhere in the world.
struct IVFXPlayer {
  virtual ~IVFXPlayer() = default;
  /// `size` is how many times as wide and high as usual; without one it is as usual.
  virtual void Play(VFXEffect effect, Vec2 position, Vec2 size = {}) = 0;
};

}  // namespace game::ui
