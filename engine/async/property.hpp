#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// A value that tells its changes. Who may only read gets a const reference.
template <class T>
class Property {
 public:
  explicit Property(T value = {}) : _value(std::move(value)) {}

  const T& Get() const { return _value; }
  /// Equal values are not told. A change made while subscribers are being told takes effect at once, but is told after
  /// the current round, so that everybody sees the same order.
  void Set(T value) {
    if (value == _value) return;
    _value = std::move(value);
    Tell(false);
  }
  void SetAndNotify(T value) {
    _value = std::move(value);
    Tell(true);
  }

  /// Calls `handler` now and at each change, `completed` when the property ends.
  template <class F>
  [[nodiscard]] Subscription Bind(F handler) const {
    return Bind(std::move(handler), [] {});
  }
  template <class F, class C>
  [[nodiscard]] Subscription Bind(F handler, C completed) const {
    for (T seen = _value;; seen = _value) {
      CallGuarded(handler, seen);
      if (seen == _value) break;
    }
    return _changed.Subscribe(std::move(handler), std::move(completed));
  }
  const Signal<T>& Changed() const { return _changed; }

  /// Ends the streams made from it. The value remains.
  void Complete() { _changed.Complete(); }

 private:
  void Tell(bool evenIfEqual) {
    _evenIfEqual |= evenIfEqual;
    if (_telling) return;
    _telling = true;
    T told = _value;
    do {
      told = _value;
      _evenIfEqual = false;
      if (!_changed.Emit(told)) return;
    } while (_evenIfEqual || !(told == _value));
    _telling = false;
  }

  T _value;
  Signal<T> _changed;
  bool _telling = false;
  bool _evenIfEqual = false;
};

}  // namespace engine
