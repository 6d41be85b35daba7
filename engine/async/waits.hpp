#pragma once
#include <functional>

#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/async/time.hpp"

namespace engine {

// None of these ends inside the call that starts it, but for Until(property), which goes on at once if it holds
// already.

Task<> NextFrame();
Task<> Frames(int count);
/// In game time. 0 seconds end in the next frame.
Task<> Delay(double seconds);
/// In real time, which also passes while the game is suspended or slowed down.
Task<> DelayReal(double seconds);
/// Until this frame has been drawn.
Task<> EndOfFrame();
/// Tests the condition once a frame, from the next one on, before its pointer events.
Task<> Until(std::function<bool()> condition);
Task<> While(std::function<bool()> condition);

template <class T>
Task<T> KeepWhile(Subscription, Task<T> task) {
  co_return co_await task;
}

/// The next emission; cancelled if the signal ends first.
template <class... A>
auto Next(const Signal<A...>& signal) {
  static_assert(sizeof...(A) <= 1);
  using T = std::conditional_t<sizeof...(A) == 0, void, std::decay_t<std::tuple_element_t<0, std::tuple<A..., void*>>>>;
  auto completion = std::make_shared<Completion<T>>();
  auto subscription = signal.Subscribe([completion](const A&... value) { completion->Set(value...); },
                                       [completion] { completion->Cancel(); });
  return KeepWhile(std::move(subscription), completion->GetTask());
}

/// Waits until the property holds; cancelled if the property ends first.
template <class P = std::identity, class T>
Task<> Until(const Property<T>& property, P holds = {}) {
  auto completion = std::make_shared<Completion<>>();
  if (holds(property.Get())) completion->Set();
  auto subscription = property.Changed().Subscribe(
      [completion, holds](const T& value) {
        if (holds(value)) completion->Set();
      },
      [completion] { completion->Cancel(); });
  return KeepWhile(std::move(subscription), completion->GetTask());
}

// ---- for the loop ----

/// Before touches: those whose wait is over go on, in the order in which they began to wait.
void ResumeWaits();
/// After drawing.
void ResumeEndOfFrameWaits();

}  // namespace engine
