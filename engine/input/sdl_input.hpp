#pragma once
#include "engine/input/back_key.hpp"
#include "engine/input/input.hpp"
#include "engine/input/text_input.hpp"

union SDL_Event;

namespace engine {

class Device;

/// Hands on what an event of the window says about fingers, mouse, wheel or the Back key; others are ignored.
void TakeInput(const SDL_Event& event, const Device& device, Input& input, BackKey& backKey);
/// The same for what is typed.
void TakeText(const SDL_Event& event, TextInput& text);

/// Shows the device's keyboard while somebody types.
Subscription ShowKeyboardFor(const TextInput& text);

}  // namespace engine
