#include "tests/support/drawing.hpp"

#include <cstdlib>

namespace engine {

Device& GetDevice() {
  // Never closed: the leak checker can't tell what belongs to a driver that is no longer there.
  static Device* device = [] {
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    return new Device("tests", 200, 400);
  }();
  return *device;
}

Bitmap DrawPicture(int width, int height, const Color& background, const std::function<void(Painter&)>& draw) {
  static Painter painter(GetDevice());
  RenderTarget target(width, height);
  painter.Begin(target, background);
  draw(painter);
  painter.End();
  return target.Capture();
}

}  // namespace engine
