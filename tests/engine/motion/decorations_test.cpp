#include <gtest/gtest.h>

#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

struct DecorationsTest : testing::Test {
  void Pass(int frames, double seconds) {
    for (int i = 0; i < frames; ++i) stage.Frame(seconds);
  }
  UiStage stage;
};

TEST_F(DecorationsTest, WigglingStaysNearItsPlaceAndComesHome) {
  Object& leaf = stage.Build(
      R"(<object at="5 6" rotation="1"><Wiggle range="2 1" growth="0.2 0.2" turn="30" seconds="0.5" returns="true"/></object>)");
  const auto& place = leaf.transform;
  float farthest = 0;
  for (int loop = 0; loop < 20; ++loop) {
    for (int frame = 0; frame < 10; ++frame) {
      stage.Frame(0.1);
      const float angle = std::remainder(place.GetLocalRotation() - 1, 360.f);
      EXPECT_LE(std::abs(angle), 30.01f);
      farthest = std::max(farthest, std::abs(angle));
      EXPECT_LE(std::abs(place.GetLocalScale().x - 1), 0.2001f);
      EXPECT_LE(std::abs(place.GetLocalPosition().x - 5), 2.001f);
    }
    EXPECT_EQ(Vec2(place.GetLocalPosition()), (Vec2{5, 6}));
    EXPECT_FLOAT_EQ(place.GetLocalScale().x, 1);
  }
  EXPECT_GT(farthest, 5);
}

TEST_F(DecorationsTest, TurnAsFastWithFewerFrames) {
  Object& wheel = stage.Build(R"(<object><ConstantRotation speed="2"/></object>)");
  Pass(30, 1. / 30);
  EXPECT_NEAR(wheel.transform.GetLocalRotation(), 120, 0.01);
  Pass(60, 1. / 60);
  EXPECT_NEAR(wheel.transform.GetLocalRotation(), 240, 0.01);
}

TEST_F(DecorationsTest, GoToAndFroAndLookAhead) {
  Object& road = stage.Build(
      R"(<object><object name="cart" at="10 0"><MoveTween pointDestination="../end" stepDuration="1"/></object><object name="end" at="50 0"/></object>)");
  const auto& cart = road.FindChild("cart")->transform;
  std::string way;
  for (int second = 0; second < 4; ++second) {
    Pass(10, 0.1);
    way += fmt::format("{:.0f}:{} ", cart.GetLocalPosition().x, cart.GetLocalScale().x);
  }
  EXPECT_EQ(way, "50:-1 10:1 50:-1 10:1 ");
}

}  // namespace
}  // namespace engine
