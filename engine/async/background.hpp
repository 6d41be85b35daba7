#pragma once
#include <functional>

#include "engine/async/task.hpp"

namespace engine {

/// Runs `work` on a thread of its own, for what would hold up the frame, and throws what it throws. Whoever drops the
/// task waits for the thread.
Task<> InBackground(std::function<void()> work);
/// Blocks until no such work is left, for frames that pass faster than they should.
void WaitForBackground();

}  // namespace engine
