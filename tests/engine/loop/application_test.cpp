#include "engine/loop/application.hpp"

#include <gtest/gtest.h>

namespace engine {
namespace {

TEST(Application, TellsEachChangeOnce) {
  Application application;
  std::string heard;
  const Subscription subscriptions[]{
      application.focusChanged.Subscribe([&](bool hasFocus) { heard += hasFocus ? "focus " : "no focus "; }),
      application.pauseChanged.Subscribe([&](bool isPaused) { heard += isPaused ? "pause " : "on "; }),
      application.quitting.Subscribe([&] { heard += "quit "; })};

  application.SetVisible(true);
  for (const bool isVisible : {false, false, true, true}) application.SetVisible(isVisible);
  for (int i = 0; i < 2; ++i) application.Quit();
  application.SetVisible(true);
  EXPECT_EQ(heard, "no focus pause on focus no focus quit ");
}

}  // namespace
}  // namespace engine
