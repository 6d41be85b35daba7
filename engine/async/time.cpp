#include "engine/async/time.hpp"

#include "engine/async/pace.hpp"

namespace engine {
namespace {

constexpr double kLongestFrame = 1.0 / 3;
Time now;

}  // namespace

const Time& Now() { return now; }
void SetTimeScale(double scale) { now.scale = scale; }

void AdvanceTime(double elapsed, bool isSuspended) {
  BeginFramePace();
  now.real += elapsed;
  now.unscaledFrame = isSuspended ? 0 : std::min(elapsed, kLongestFrame);
  now.unscaled += now.unscaledFrame;
  now.frame = now.unscaledFrame * now.scale;
  now.game += now.frame;
}

}  // namespace engine
