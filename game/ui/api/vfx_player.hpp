#pragma once
#include "engine/math/vec.hpp"
#include "game/game.hpp"

namespace game::ui {

enum class VFXEffect { KeysIncrease, GoalComplete, HideMessage };

/// Plays particles somewhere in the world.
struct IVFXPlayer {
  virtual ~IVFXPlayer() = default;
  virtual void Play(VFXEffect effect, Vec2 position, float scale = 1) = 0;
};

}  // namespace game::ui
