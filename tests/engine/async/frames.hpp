#pragma once
#include "engine/async/waits.hpp"

namespace engine {

/// One frame as far as tasks are concerned.
inline void StepFrame(double seconds = 0.1) {
  AdvanceTime(seconds);
  ResumeWaits();
  ResumeEndOfFrameWaits();
}

}  // namespace engine
