#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// Step 6 of a frame, in game time: tweens, then animators, then particles.
void StepMotion(float seconds);

/// What components that move by themselves subscribe to.
struct MotionSteps {
  Signal<float> animators, particles;
};
const MotionSteps& GetMotionSteps();

}  // namespace engine
