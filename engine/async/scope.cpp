#include "engine/async/scope.hpp"

namespace engine {

void Scope::Add(Subscription subscription) {
  if (!_ending && !_closed) _subscriptions.Add(std::move(subscription));
}

void Scope::Add(Coroutine& coroutine) {
  if (_ending || _closed) {
    coroutine._phase = Coroutine::Phase::Told;
  } else {
    _coroutines.PushBack(coroutine._scopeLink);
  }
}

void Scope::Cancel() {
  if (std::exchange(_ending, true)) return;
  _subscriptions.Clear();
  while (!_coroutines.IsAlone()) static_cast<Coroutine::ScopeLink*>(_coroutines.Previous())->coroutine.Cancel();
  _ending = false;
}

void Scope::Close() {
  _closed = true;
  Cancel();
}

Scope& ProgramScope() {
  static Scope scope;
  return scope;
}

}  // namespace engine
