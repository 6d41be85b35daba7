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
    Tell();
  }
  void SetAndNotify(T value) {
    _value = std::move(value);
    Tell();
  }

  /// Calls `handler` now and at each change.
  template <class F>
  [[nodiscard]] Subscription Bind(F handler) const {
    for (T seen = _value;; seen = _value) {
      CallGuarded(handler, seen);
      if (seen == _value) break;
    }
    return _changed.Subscribe(std::move(handler));
  }
  const Signal<T>& Changed() const { return _changed; }

  /// Ends the streams made from it. The value remains.
  void Complete() { _changed.Complete(); }

 private:
  void Tell() {
    _tellAgain = true;
    if (_telling) return;
    _telling = true;
    while (_tellAgain) {
      _tellAgain = false;
      if (T value = _value; !_changed.Emit(value)) return;
    }
    _telling = false;
  }

  T _value;
  Signal<T> _changed;
  bool _telling = false;
  bool _tellAgain = false;
};

}  // namespace engine
