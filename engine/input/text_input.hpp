#pragma once
#include <string>

#include "engine/async/property.hpp"

namespace engine {

/// What is typed on a keyboard. The loop emits it, and shows the device's keyboard while it is wanted.
class TextInput {
 public:
  Property<bool> isWanted{false};
  Signal<std::string> typed;
  Signal<> erased;   ///< the Backspace key
  Signal<> entered;  ///< the Enter key
};

}  // namespace engine
