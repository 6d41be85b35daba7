#include "engine/draw/device.hpp"

#include <SDL.h>
#include <gtest/gtest.h>

#include "tests/support/drawing.hpp"

namespace engine {
namespace {

TEST(DeviceTest, ViewIsPortraitWithBarsAroundIt) {
  struct Case {
    int width, height;
    Rect view;
  };
  Device& device = GetDevice();
  int width, height;
  SDL_GetWindowSize(device.GetWindow(), &width, &height);
  for (const Case& c : {Case{600, 800, {{0, 0}, {600, 800}}}, Case{450, 1000, {{0, 0}, {450, 1000}}},
                        Case{1000, 800, {{200, 0}, {800, 800}}}, Case{360, 1000, {{0, 100}, {360, 900}}}}) {
    SDL_SetWindowSize(device.GetWindow(), c.width, c.height);
    EXPECT_EQ(device.GetView(), c.view) << c.width << " x " << c.height;
    Vec2 upperLeft = device.ToView({c.view.min.x, c.height - c.view.max.y});
    EXPECT_EQ(upperLeft, (Vec2{0, c.view.Height()}));
  }
  SDL_SetWindowSize(device.GetWindow(), width, height);
}

TEST(DeviceTest, CapturesTheViewUpright) {
  Device& device = GetDevice();
  Painter painter(device);
  painter.Begin({});
  painter.PushGroup();
  painter.PushClip({}, Rect{{0, 0}, {1, 1}});  // an error ends this frame here
  painter.Begin({1, 0, 0, 1});
  painter.Draw(Sprite::Missing(), {}, Rect{{0, 0}, {50, 50}});
  painter.End();
  Bitmap picture = device.Capture();
  EXPECT_EQ(picture.width, 200);
  EXPECT_EQ(picture.height, 400);
  EXPECT_EQ(picture.At(10, 390)[2], 255);
  EXPECT_EQ(picture.At(10, 10)[2], 0);
}

}  // namespace
}  // namespace engine
