#include "engine/async/coroutine.hpp"

#include "engine/async/errors.hpp"

namespace engine {
namespace {

// Those woken by the running flow go first: moving code into a sub-task does not change the order.
Link woken, ready;

}  // namespace

bool Coroutine::WaitIn(Link& list) {
  if (_phase == Phase::Told) {
    _self.destroy();
    return true;
  }
  if (_phase == Phase::Doomed) {
    _phase = Phase::Told;
    return false;
  }
  _running = false;
  list.PushBack(*this);
  return true;
}

void Coroutine::CheckCancelled() const {
  if (_phase == Phase::Told) throw Cancelled{};
}

void Coroutine::Wake() { woken.PushBack(*this); }
void Coroutine::WakeAll(Link& waiting) { woken.Append(waiting); }

void Coroutine::Resume() {
  Unlink();
  _running = true;
  _self.resume();  // *this may be gone now
}

void Coroutine::Cancel() {
  _scopeLink.Unlink();
  if (_phase != Phase::Normal) return;
  if (_running) {
    _phase = Phase::Doomed;
    return;
  }
  _phase = Phase::Told;
  Resume();
}

Coroutine::Busy::~Busy() {
  _coroutine._running = false;
  if (_coroutine._phase != Phase::Doomed) return;
  _coroutine._phase = Phase::Told;
  _coroutine.Wake();
}

void Pump() {
  static bool running = false;
  if (std::exchange(running, true)) return;
  for (;;) {
    woken.Append(ready);
    ready.Append(woken);
    if (ready.IsAlone()) break;
    static_cast<Coroutine*>(ready.Next())->Resume();
  }
  running = false;
}

}  // namespace engine
