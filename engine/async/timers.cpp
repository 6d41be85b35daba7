#include "engine/async/timers.hpp"

namespace engine {
namespace {

Signal<> everyFrame;

Task<> CallAfter(Task<> wait, std::function<void()> f) {
  co_await wait;
  CallGuarded(f);
}

Task<> CallEvery(double firstDelay, double period, std::function<void()> f) {
  double next = Now().game + firstDelay;
  for (;;) {
    co_await Delay(next - Now().game);
    CallGuarded(f);
    next += period;
    if (next <= Now().game) next = Now().game + period;
  }
}

}  // namespace

Subscription After(double seconds, std::function<void()> f) {
  return Subscription::Holding(CallAfter(Delay(seconds), std::move(f)));
}

Subscription AfterFrames(int count, std::function<void()> f) {
  return Subscription::Holding(CallAfter(Frames(count), std::move(f)));
}

Subscription Every(double firstDelay, double period, std::function<void()> f) {
  return Subscription::Holding(CallEvery(firstDelay, period, std::move(f)));
}

const Signal<>& EveryFrame() { return everyFrame; }
void EmitEveryFrame() { everyFrame.Emit(); }

}  // namespace engine
