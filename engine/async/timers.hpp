#pragma once
#include <functional>

#include "engine/async/waits.hpp"

namespace engine {

// Delayed calls in game time. Each runs until it is over or its subscription ends; none ever runs inside the call that
// starts it.

[[nodiscard]] Subscription After(double seconds, std::function<void()> f);
[[nodiscard]] Subscription AfterFrames(int count, std::function<void()> f);
/// At most once a frame; what a long frame misses is not made up.
[[nodiscard]] Subscription Every(double firstDelay, double period, std::function<void()> f);

/// Emits once a frame, when components are updated.
const Signal<>& EveryFrame();
/// For the loop.
void EmitEveryFrame();

}  // namespace engine
