#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// Once a frame, after the updates, in game time: tweens, then animators, then particles.
void StepMotion(float seconds);
/// Whether a tween is on its way to an end: a flight, unlike the scenery, which moves forever.
bool IsAnythingFlying();

/// What components that move by themselves subscribe to.
struct MotionSteps {
  Signal<float> animators, particles;
};
const MotionSteps& GetMotionSteps();

}  // namespace engine
