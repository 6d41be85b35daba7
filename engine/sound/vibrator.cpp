#include "engine/sound/vibrator.hpp"

#include <SDL.h>

namespace engine {

Vibrator::Vibrator() {
  if (SDL_InitSubSystem(SDL_INIT_HAPTIC) != 0) return;
  if (SDL_NumHaptics() > 0) _device = SDL_HapticOpen(0);
  if (_device && SDL_HapticRumbleInit(_device) != 0) SDL_HapticClose(std::exchange(_device, nullptr));
}

Vibrator::~Vibrator() {
  if (_device) SDL_HapticClose(_device);
  SDL_QuitSubSystem(SDL_INIT_HAPTIC);
}

void Vibrator::Vibrate(float seconds) {
  if (_device) SDL_HapticRumblePlay(_device, 1, Uint32(seconds * 1000));
}

}  // namespace engine
