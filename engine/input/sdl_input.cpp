#include "engine/input/sdl_input.hpp"

#include <SDL.h>

#include "engine/draw/device.hpp"

namespace engine {

static void TakeFinger(const SDL_TouchFingerEvent& finger, TouchPhase phase, const Device& device, Input& input) {
  if (finger.touchId == SDL_MOUSE_TOUCHID) return;  // the mouse reports itself
  int width = 0, height = 0;
  SDL_GetWindowSize(device.GetWindow(), &width, &height);
  input.Add({finger.fingerId, phase, device.ToView({finger.x * float(width), finger.y * float(height)})});
}

static void TakeMouse(const SDL_MouseButtonEvent& button, TouchPhase phase, const Device& device, Input& input) {
  if (button.which == SDL_TOUCH_MOUSEID || button.button != SDL_BUTTON_LEFT) return;
  input.Add({Input::kMouse, phase, device.ToView({float(button.x), float(button.y)})});
}

void TakeInput(const SDL_Event& event, const Device& device, Input& input, BackKey& backKey) {
  switch (event.type) {
    case SDL_FINGERDOWN:
      return TakeFinger(event.tfinger, TouchPhase::Began, device, input);
    case SDL_FINGERMOTION:
      return TakeFinger(event.tfinger, TouchPhase::Moved, device, input);
    case SDL_FINGERUP:
      return TakeFinger(event.tfinger, TouchPhase::Ended, device, input);
    case SDL_MOUSEBUTTONDOWN:
      return TakeMouse(event.button, TouchPhase::Began, device, input);
    case SDL_MOUSEBUTTONUP:
      return TakeMouse(event.button, TouchPhase::Ended, device, input);
    case SDL_MOUSEMOTION:
      if (event.motion.which != SDL_TOUCH_MOUSEID)
        input.Add({Input::kMouse, TouchPhase::Moved, device.ToView({float(event.motion.x), float(event.motion.y)})});
      return;
    case SDL_MOUSEWHEEL:
      return input.AddWheel(event.wheel.preciseY);
    case SDL_KEYDOWN:
      if (!event.key.repeat && (event.key.keysym.sym == SDLK_ESCAPE || event.key.keysym.sym == SDLK_AC_BACK))
        backKey.Press();
  }
}

void TakeText(const SDL_Event& event, TextInput& text) {
  if (event.type == SDL_TEXTINPUT) text.typed.Emit(event.text.text);
  if (event.type != SDL_KEYDOWN) return;
  if (event.key.keysym.sym == SDLK_BACKSPACE) text.erased.Emit();
  if (event.key.keysym.sym == SDLK_RETURN || event.key.keysym.sym == SDLK_KP_ENTER) text.entered.Emit();
}

Subscription ShowKeyboardFor(const TextInput& text) {
  return text.user.Bind([](const void* user) { user ? SDL_StartTextInput() : SDL_StopTextInput(); });
}

}  // namespace engine
