#pragma once

struct _SDL_Haptic;

namespace engine {

/// Shakes the device, where it can.
class Vibrator {
 public:
  Vibrator();
  ~Vibrator();
  Vibrator(const Vibrator&) = delete;
  Vibrator& operator=(const Vibrator&) = delete;

  bool IsPresent() const { return _device != nullptr; }
  /// Does nothing where there is none.
  void Vibrate(float seconds = 0.05f);

 private:
  _SDL_Haptic* _device = nullptr;
};

}  // namespace engine
