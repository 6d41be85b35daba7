#include "engine/draw/device.hpp"

#include <EGL/egl.h>
#include <EGL/eglext.h>
#include <GLES2/gl2.h>
#include <SDL.h>

#include "engine/draw/font.hpp"

namespace engine {
namespace {

constexpr float kNarrowest = 9.0f / 20, kWidest = 3.0f / 4;
constexpr int kHighest = 1280;  // unless asked for more

bool IsOffscreen() { return SDL_GetCurrentVideoDriver() == std::string_view("offscreen"); }

}  // namespace

Device::Device(const std::string& title, int width, int height) {
  auto require = [](bool done) {
    if (!done) throw std::runtime_error(fmt::format("no window: {}", SDL_GetError()));
  };
  SDL_SetHint(SDL_HINT_VIDEO_X11_FORCE_EGL, "1");  // for GetAge
  require(SDL_InitSubSystem(SDL_INIT_VIDEO) == 0);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);
  SDL_Rect display{};
  SDL_GetDisplayUsableBounds(0, &display);
  if (height == 0) {
    height = display.h > 0 ? std::min(kHighest, display.h * 9 / 10) : kHighest;
    width = height * 9 / 16;
  }
  _window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                             SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  require(_window);
  // Of the largest window that this display has room for.
  int inUnits = 0, inPixels = 0;
  SDL_GetWindowSize(_window, nullptr, &inUnits);
  SDL_GL_GetDrawableSize(_window, nullptr, &inPixels);
  Texture::SetScreenHeight(std::max(inUnits, display.h) * inPixels / inUnits);
  _context = SDL_GL_CreateContext(_window);
  require(_context);
  // About sixty frames a second are enough: faster displays show each of them more than once.
  SDL_DisplayMode mode{};
  SDL_GetCurrentDisplayMode(std::max(0, SDL_GetWindowDisplayIndex(_window)), &mode);
  if (SDL_GL_SetSwapInterval(std::max(1, mode.refresh_rate / 60)) != 0) SDL_GL_SetSwapInterval(1);
}

Device::~Device() {
  Font::ForgetAll();
  SDL_GL_DeleteContext(_context);
  SDL_DestroyWindow(_window);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

Rect Device::GetView() const {
  int width, height;
  SDL_GL_GetDrawableSize(_window, &width, &height);
  float w = std::min(float(width), std::round(height * kWidest));
  float h = std::min(float(height), std::round(w / kNarrowest));
  return Rect::At({std::floor((width - w) / 2), std::floor((height - h) / 2)}, {w, h});
}

Vec2 Device::ToView(Vec2 windowPoint) const {
  int width, height, pixelWidth, pixelHeight;
  SDL_GetWindowSize(_window, &width, &height);
  SDL_GL_GetDrawableSize(_window, &pixelWidth, &pixelHeight);
  Vec2 pixel{windowPoint.x * pixelWidth / width, pixelHeight - windowPoint.y * pixelHeight / height};
  return pixel - GetView().min;
}

int Device::GetAge() const {
  if (IsOffscreen()) return 1;  // there is only one picture
  EGLDisplay display = eglGetCurrentDisplay();
  EGLSurface surface = eglGetCurrentSurface(EGL_DRAW);
  int age = 0, behavior = 0;
  if (eglQuerySurface(display, surface, EGL_BUFFER_AGE_EXT, &age)) return age;
  // Windows that can't tell may still keep their picture from now on, if they are asked to.
  eglQuerySurface(display, surface, EGL_SWAP_BEHAVIOR, &behavior);
  if (behavior == EGL_BUFFER_PRESERVED) return 1;
  eglSurfaceAttrib(display, surface, EGL_SWAP_BEHAVIOR, EGL_BUFFER_PRESERVED);
  return 0;
}

Bitmap Device::Capture() const {
  Rect view = GetView();
  Bitmap image{int(view.Width()), int(view.Height()), {}};
  size_t row = size_t(image.width) * 4;
  image.pixels.resize(row * image.height);
  glBindFramebuffer(GL_FRAMEBUFFER, 0);
  glReadPixels(int(view.min.x), int(view.min.y), image.width, image.height, GL_RGBA, GL_UNSIGNED_BYTE,
               image.pixels.data());
  for (size_t i = 3; i < image.pixels.size(); i += 4) image.pixels[i] = 255;
  for (auto top = image.pixels.begin(), bottom = image.pixels.end() - row; top < bottom; top += row, bottom -= row)
    std::swap_ranges(top, top + row, bottom);
  return image;
}

void Device::Present() {
  SDL_GL_SwapWindow(_window);
  // A screen would wait for the picture. Until it is drawn, the driver keeps everything that is to be seen on it.
  if (IsOffscreen()) glFinish();
}

}  // namespace engine
