#include "engine/input/custom_cursor.hpp"

#include <SDL.h>

#include "engine/async/errors.hpp"
#include "engine/draw/baked_picture.hpp"
#include "engine/files/content.hpp"

namespace engine {
namespace {

/// A finger on the screen pretends to be one.
bool IsFromMouse(const SDL_Event& event) {
  if (event.type == SDL_MOUSEMOTION) return event.motion.which != SDL_TOUCH_MOUSEID;
  return (event.type == SDL_MOUSEBUTTONDOWN || event.type == SDL_MOUSEBUTTONUP) &&
         event.button.which != SDL_TOUCH_MOUSEID;
}

/// Null where the window system has none.
std::shared_ptr<SDL_Cursor> Load(const std::string& name) {
  SDL_Rect display{};
  SDL_GetDisplayBounds(0, &display);
  BakedPicture picture(FindContent(name + ".tex"), display.h);
  for (int i = 0; i < picture.CountStrips(); ++i) picture.UnpackStrip(i);
  const auto [width, height] = picture.GetSize(0);
  const std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> surface(
      SDL_CreateRGBSurfaceWithFormatFrom(const_cast<uint8_t*>(picture.GetPixels(0)), width, height, 32, width * 4,
                                         SDL_PIXELFORMAT_RGBA32),
      SDL_FreeSurface);
  return {SDL_CreateColorCursor(surface.get(), width / 2, 0), SDL_FreeCursor};
}

}  // namespace

void CustomCursor::Take(const SDL_Event& event) {
  if (!IsFromMouse(event)) return;
  if (const std::string name = std::exchange(_name, {}); !name.empty())
    CallGuarded([&] {
      _released = Load(name);
      _pressed = Load(name + "-pressed");
    });
  const bool isPressed = SDL_GetMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK;
  const auto& cursor = isPressed ? _pressed : _released;
  if (cursor && cursor.get() != SDL_GetCursor()) SDL_SetCursor(cursor.get());
}

}  // namespace engine
