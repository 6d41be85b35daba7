#include "engine/async/waits.hpp"

#include "engine/async/timers.hpp"
#include "tests/engine/async/async_test.hpp"

namespace engine {
namespace {

using WaitsTest = AsyncTest;
using TimersTest = AsyncTest;

Task<> SayAfter(Task<> wait, std::string text) {
  co_await wait;
  Say(text);
}

TEST_F(WaitsTest, EndInTheOrderInWhichTheyBegan) {
  auto hop = []() -> Task<> {
    for (int i = 0; i < 3; ++i) co_await NextFrame();
    Say("hops ");
  };
  Task<> hops = hop(), delay = SayAfter(Delay(0.25), "delay "), frames = SayAfter(Frames(3), "frames ");
  Task<> zero = SayAfter(Delay(0), "zero "), none = SayAfter(Frames(0), "none ");
  EXPECT_EQ(Happened(), "");
  StepFrame(0.1);
  EXPECT_EQ(Happened(), "zero none ");
  StepFrame(0.1);
  StepFrame(0.1);
  EXPECT_EQ(Happened(), "delay frames hops ");  // the last hop began after the others
}

TEST_F(WaitsTest, GameTimeIsScaledAndLimitedRealTimeIsNot) {
  SetTimeScale(0.5);
  Task<> game = SayAfter(Delay(0.2), "game"), real = SayAfter(DelayReal(0.4), "real ");
  double gameBefore = Now().game, unscaledBefore = Now().unscaled, realBefore = Now().real;
  StepFrame(10);
  EXPECT_NEAR(Now().game - gameBefore, 1 / 6.0, 1e-9);
  EXPECT_NEAR(Now().unscaled - unscaledBefore, 1 / 3.0, 1e-9);
  EXPECT_NEAR(Now().real - realBefore, 10, 1e-9);
  EXPECT_EQ(Happened(), "real ");
  StepFrame(0.1);
  EXPECT_EQ(Happened(), "game");
  SetTimeScale(1);
}

TEST_F(WaitsTest, ConditionsAreFirstTestedInTheNextFrame) {
  bool isOpen = true;
  Task<> until = SayAfter(Until([&] { return isOpen; }), "until ");
  Task<> doing = SayAfter(While([&] { return isOpen; }), "while");
  Pump();
  EXPECT_EQ(Happened(), "");
  StepFrame();
  EXPECT_EQ(Happened(), "until ");
  isOpen = false;
  StepFrame();
  EXPECT_EQ(Happened(), "while");
}

TEST_F(WaitsTest, AConditionMayFailOrEndItsOwnFlow) {
  Scope scope;
  scope.Start([&]() -> Task<> {
    Guard guard("ended");
    co_await Until([&] {
      scope.Cancel();
      return false;
    });
    Say("never");
  });
  Task<> failing = Until([]() -> bool { throw std::runtime_error("no"); });
  StepFrame();
  EXPECT_EQ(Happened(), "ended");
  EXPECT_THROW(failing.GetResult(), std::runtime_error);
  StepFrame();
}

TEST_F(WaitsTest, EndOfFrameComesOnceAFrame) {
  auto flow = []() -> Task<> {
    for (;;) {
      co_await EndOfFrame();
      Say("e");
    }
  };
  Task<> task = flow();
  AdvanceTime(0.1);
  ResumeWaits();
  EXPECT_EQ(Happened(), "");
  ResumeEndOfFrameWaits();
  EXPECT_EQ(Happened(), "e");
}

TEST_F(WaitsTest, NextValueOfASignalAndAProperty) {
  auto signal = std::make_unique<Signal<int>>();
  Task<int> next = Next(*signal);
  signal->Emit(4);
  signal->Emit(5);
  EXPECT_FALSE(next.IsDone());
  Pump();
  EXPECT_EQ(next.GetResult(), 4);
  next = Next(*signal);
  signal.reset();
  Pump();
  EXPECT_THROW(next.GetResult(), Cancelled);

  Property<int> count(1);
  EXPECT_TRUE(Until(count, [](int c) { return c == 1; }).IsDone());
  Task<> three = Until(count, [](int c) { return c == 3; });
  count.Set(2);
  Pump();
  EXPECT_FALSE(three.IsDone());
  count.Set(3);
  count.Set(4);
  Pump();
  EXPECT_TRUE(three.IsDone());
}

TEST_F(TimersTest, TickAtMostOnceAFrameAndNeverInsideTheCall) {
  Subscription every = Every(0, 0.1, [] { Say("t"); });
  Subscription once = After(0, [] { Say("o"); });
  EXPECT_EQ(Happened(), "");
  StepFrame(0.05);
  EXPECT_EQ(Happened(), "to");
  StepFrame(0.04);
  EXPECT_EQ(Happened(), "");
  StepFrame(0.02);
  EXPECT_EQ(Happened(), "t");
  StepFrame(0.3);
  EXPECT_EQ(Happened(), "t");
  StepFrame(0.05);
  EXPECT_EQ(Happened(), "");  // what the long frame missed is not made up
}

TEST_F(TimersTest, SurviveErrorsAndMayStopThemselves) {
  Subscription timer;
  int count = 0;
  timer = Every(0, 0, [&] {
    if (++count == 2) timer = {};
    throw std::runtime_error("no");
  });
  for (int i = 0; i < 4; ++i) StepFrame();
  EXPECT_EQ(count, 2);
  EXPECT_EQ(errors.size(), 2u);
}

}  // namespace
}  // namespace engine
