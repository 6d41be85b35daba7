#pragma once
#include <string>

#include "engine/async/property.hpp"

namespace engine {

enum class EditKey { Left, Right, Home, End, Backspace, Delete, Enter };

/// What is typed on a keyboard. The loop emits it; the device's keyboard is shown while it is wanted.
class TextInput {
 public:
  Property<bool> isWanted{false};
  Signal<std::string> typed;
  Signal<EditKey> keyPressed;
};

}  // namespace engine
