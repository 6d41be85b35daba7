#pragma once
#include "engine/scene/object.hpp"

namespace engine {

/// Destroys its object at its own end, whichever way a flow ends: for what is there only meanwhile.
struct [[nodiscard]] ObjectGuard {
  explicit ObjectGuard(Ref<Object> object) : object(object) {}
  ~ObjectGuard() {
    if (object) object->Destroy();
  }
  ObjectGuard(const ObjectGuard&) = delete;

  const Ref<Object> object;
};

}  // namespace engine
