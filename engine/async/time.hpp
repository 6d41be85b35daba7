#pragma once

namespace engine {

/// What the clocks say, in seconds. They stand still within a frame.
struct Time {
  double frame = 0;          ///< how much the game time went on in this frame
  double unscaledFrame = 0;  ///< the same without the scale; at most 1/3
  double game = 0;           ///< stands still while the game is suspended
  double unscaled = 0;       ///< the game time, had its scale always been 1
  double real = 0;           ///< all that has passed since the start
  double scale = 1;
};

const Time& Now();
void SetTimeScale(double scale);

/// Begins a frame `elapsed` real seconds after the one before. Tests move the clocks with it.
void AdvanceTime(double elapsed, bool isSuspended = false);

}  // namespace engine
