#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// The device's Back key, Escape on a keyboard. It is silent while anybody holds a lock.
class BackKey {
 public:
  BackKey() : _lockCount(std::make_shared<int>(0)) {}

  /// Called by the loop when the key goes down.
  void Press() {
    std::erase_if(_takers, [](auto& taker) { return taker.expired(); });
    if (!_takers.empty())
      CallGuarded(*_takers.back().lock());
    else if (!IsLocked())
      pressed.Emit();
  }
  /// As long as what it returns lives, nobody but `handler` hears the key; of several the newest.
  [[nodiscard]] std::shared_ptr<void> Take(std::function<void()> handler) {
    auto taker = std::make_shared<std::function<void()>>(std::move(handler));
    _takers.push_back(taker);
    return taker;
  }
  /// Lasts as long as what it returns.
  [[nodiscard]] std::shared_ptr<void> Lock() {
    ++*_lockCount;
    return {nullptr, [count = _lockCount](void*) { --*count; }};
  }
  bool IsLocked() const { return *_lockCount > 0; }

  Signal<> pressed;

 private:
  std::shared_ptr<int> _lockCount;  // tokens may outlive the key
  std::vector<std::weak_ptr<std::function<void()>>> _takers;
};

}  // namespace engine
