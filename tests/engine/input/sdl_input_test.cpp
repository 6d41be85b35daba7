#include "engine/input/sdl_input.hpp"

#include <SDL.h>
#include <gtest/gtest.h>

#include "tests/support/drawing.hpp"

namespace engine {
namespace {

TEST(SdlInputTest, MouseFingersAndKeysCountOnce) {
  Input input;
  BackKey backKey;
  int backs = 0;
  auto subscription = backKey.pressed.Subscribe([&] { ++backs; });
  auto take = [&](Uint32 type, auto fill) {
    SDL_Event event{};
    event.type = type;
    fill(event);
    TakeInput(event, GetDevice(), input, backKey);
  };
  Vec2 size = GetDevice().GetView().Size();
  auto mouse = [&](Uint32 which) {
    return [&, which](SDL_Event& event) {
      event.button = {.type = event.type, .which = which, .button = SDL_BUTTON_LEFT, .x = 30, .y = 40};
    };
  };
  take(SDL_MOUSEBUTTONDOWN, mouse(0));
  take(SDL_MOUSEBUTTONDOWN, mouse(SDL_TOUCH_MOUSEID));  // what a finger does is told a second time, as a mouse
  take(SDL_FINGERDOWN,
       [](SDL_Event& event) { event.tfinger = {.type = event.type, .fingerId = 7, .x = 0.5f, .y = 1}; });
  for (Uint8 repeat : {0, 1})
    take(SDL_KEYDOWN, [&](SDL_Event& event) {
      event.key.repeat = repeat;
      event.key.keysym.sym = SDLK_ESCAPE;
    });
  input.BeginFrame();
  ASSERT_EQ(input.GetTouches().size(), 2u);
  EXPECT_EQ(input.GetTouches()[0].position, (Vec2{30, size.y - 40}));
  EXPECT_EQ(input.GetTouches()[1].position, (Vec2{size.x / 2, 0}));
  EXPECT_EQ(backs, 1);
}

}  // namespace
}  // namespace engine
