#pragma once
#include <string>

#include "engine/async/signal.hpp"

namespace engine {

/// Swallows every touch of the world and the interface as long as anybody locks it.
class TouchLock {
 public:
  /// Until `Unlock`, which whoever is led to calls. All others take a `Guard`. `who` is for the log.
  void Lock(std::string who) { Add(std::move(who)); }
  /// Ends all locks, whoever has them.
  void Unlock() { _locks.clear(); }
  bool IsLocked() const { return !_locks.empty(); }
  /// Who locked last; empty when nobody does.
  std::string GetOwner() const { return _locks.empty() ? std::string() : *_locks.back(); }
  /// Each time somebody locks.
  Signal<> locked;

  /// Locks until it goes.
  class [[nodiscard]] Guard {
   public:
    Guard(TouchLock& lock, std::string who) : _lock(&lock), _mine(lock.Add(std::move(who))) {}
    Guard(Guard&&) = default;
    ~Guard() {
      if (_mine) std::erase(_lock->_locks, _mine);
    }

   private:
    TouchLock* _lock;
    std::shared_ptr<const std::string> _mine;
  };

 private:
  std::shared_ptr<const std::string> Add(std::string who) {
    auto lock = _locks.emplace_back(std::make_shared<const std::string>(std::move(who)));
    locked.Emit();
    return lock;
  }

  std::vector<std::shared_ptr<const std::string>> _locks;
};

}  // namespace engine
