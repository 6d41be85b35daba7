#pragma once
#include <string>

#include "engine/async/property.hpp"

namespace engine {

/// What is typed on a keyboard. The loop emits it, and shows the device's keyboard while somebody types.
class TextInput {
 public:
  Property<const void*> user;  ///< whom it is for; null when nobody types
  Signal<std::string> typed;
  Signal<> erased;   ///< the Backspace key
  Signal<> entered;  ///< the Enter key
};

}  // namespace engine
