#pragma once
#include "engine/async/task.hpp"

namespace engine {

/// Goes on at once, unless this frame has already lasted as long as a frame may: then in the next one. For the steps of
/// long work, so that the picture moves meanwhile and nobody waits for frames.
Task<> Breathe();

/// While one exists, frames come at full pace, even if nobody touches the screen.
class Haste {
 public:
  Haste();
  Haste(const Haste&) = delete;
  Haste& operator=(const Haste&) = delete;
  ~Haste();
  static bool IsNeeded();
};

// ---- for the loop

constexpr std::chrono::nanoseconds kFrame{std::chrono::nanoseconds(std::chrono::seconds(1)) / 60};
void BeginFramePace();

}  // namespace engine
