#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// The device's Back key, Escape on a keyboard. It is silent while anybody holds a lock.
class BackKey {
 public:
  BackKey() : _lockCount(std::make_shared<int>(0)) {}

  /// Called by the loop when the key goes down.
  void Press() {
    if (!IsLocked()) pressed.Emit();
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
};

}  // namespace engine
