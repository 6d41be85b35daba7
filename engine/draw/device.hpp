#pragma once
#include "engine/draw/texture.hpp"
#include "engine/math/rect.hpp"

struct SDL_Window;

namespace engine {

/// The window and its graphics context; there is one, and it outlives all textures. Without a display
/// (SDL_VIDEODRIVER=offscreen) it draws the same pictures.
class Device {
 public:
  /// A height of 0 stands for a window that suits the display.
  Device(const std::string& title, int width, int height);
  ~Device();
  Device(const Device&) = delete;
  Device& operator=(const Device&) = delete;

  SDL_Window* GetWindow() const { return _window; }
  /// The part of the window that is drawn, in pixels from its lower left: portrait, between 9:20 and 3:4, with bars
  /// around it where the window is wider or higher.
  Rect GetView() const;
  /// From a place in the window, as its events tell it, to pixels of the view from its lower left.
  Vec2 ToView(Vec2 windowPoint) const;
  /// How many frames ago the picture was shown that the next one is painted over; 0 if it is lost.
  int GetAge() const;
  /// What was drawn in this frame; ask before `Present`.
  Bitmap Capture() const;
  /// Shows the frame.
  void Present();

 private:
  SDL_Window* _window = nullptr;
  void* _context = nullptr;
};

}  // namespace engine
