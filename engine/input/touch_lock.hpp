#pragma once
#include <string>

#include "engine/async/signal.hpp"

namespace engine {

/// Swallows every touch of the world and the interface while it is on. It is one switch, not a counter: any unlock ends
/// it, whoever locked.
class TouchLock {
 public:
  /// `who` is for the log.
  void Lock(std::string who);
  void Unlock();
  bool IsLocked() const { return _isLocked; }
  const std::string& GetOwner() const { return _who; }
  /// Each time it locks.
  Signal<> locked;

  /// Locks until it goes. It then unlocks, which does nothing where somebody else has unlocked already.
  class [[nodiscard]] Guard {
   public:
    Guard(TouchLock& lock, std::string who) : _lock(&lock) { lock.Lock(std::move(who)); }
    Guard(Guard&& other) noexcept : _lock(std::exchange(other._lock, nullptr)) {}
    ~Guard() {
      if (_lock) _lock->Unlock();
    }

   private:
    TouchLock* _lock;
  };

 private:
  bool _isLocked = false;
  std::string _who;
};

}  // namespace engine
