#include "engine/motion/motion.hpp"

#include "engine/motion/tween.hpp"

namespace engine {

static MotionSteps steps;

const MotionSteps& GetMotionSteps() { return steps; }

void StepMotion(float seconds) {
  StepTweens(seconds);
  steps.animators.Emit(seconds);
  steps.particles.Emit(seconds);
}

}  // namespace engine
