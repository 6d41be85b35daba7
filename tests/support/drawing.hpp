#pragma once
#include "engine/draw/painter.hpp"

namespace engine {

/// The window of all tests, without a display.
Device& GetDevice();

/// What the function draws, on a picture of this size with a unit for each pixel.
Bitmap DrawPicture(int width, int height, const Color& background, const std::function<void(Painter&)>& draw);

}  // namespace engine
