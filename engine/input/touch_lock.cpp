#include "engine/input/touch_lock.hpp"

namespace engine {

void TouchLock::Lock(std::string who) {
  _who = std::move(who);
  _isLocked = true;
  locked.Emit();
}

void TouchLock::Unlock() { _isLocked = false; }

}  // namespace engine
