#include "engine/async/pace.hpp"

#include "engine/async/waits.hpp"

namespace engine {

static std::chrono::steady_clock::time_point frameBegin;
static int hasteCount = 0;

void BeginFramePace() { frameBegin = std::chrono::steady_clock::now(); }

Task<> Breathe() {
  if (std::chrono::steady_clock::now() - frameBegin > kFrame) co_await NextFrame();
}

Haste::Haste() { ++hasteCount; }
Haste::~Haste() { --hasteCount; }
bool Haste::IsNeeded() { return hasteCount > 0; }

}  // namespace engine
