#include "engine/async/progress.hpp"

#include <regex>

#include "tests/engine/async/async_test.hpp"
#include "tests/support/captured_log.hpp"

namespace engine {
namespace {

using ProgressTest = AsyncTest;

Subscription SayValues(const Progress& progress) {
  return progress.value->Changed().Subscribe([](float value) { Say(fmt::format("{:.2f} ", value)); },
                                             [] { Say("end"); });
}

TEST_F(ProgressTest, RunsStepsOneAfterTheOther) {
  CapturedLog log;
  Progress progress = RunSteps({[] { return NextFrame(); }, [] { return NextFrame(); }});
  Subscription subscription = SayValues(progress);
  StepFrame();
  EXPECT_EQ(Happened(), "0.50 ");
  for (int i = 0; i < 10; ++i) StepFrame();
  EXPECT_EQ(Happened(), "1.00 end");
  EXPECT_TRUE(progress.work.IsDone());
  ASSERT_EQ(log.entries.size(), 1u);
  EXPECT_EQ(std::regex_replace(log.entries[0].text, std::regex("[0-9]+ ms"), "? ms"),
            "[Load Progress] Task 0 : 0 - ? ms\n[Load Progress] Task 1 : 50 - ? ms\n[Load Progress] Total : ? ms");
}

TEST_F(ProgressTest, AFailedStepEndsTheWork) {
  Progress progress = RunSteps({[]() -> Task<> {
                                  co_await NextFrame();
                                  throw std::runtime_error("no");
                                },
                                []() -> Task<> {
                                  Say("never");
                                  co_return;
                                }});
  Subscription subscription = SayValues(progress);
  StepFrame();
  StepFrame();
  EXPECT_THROW(progress.work.GetResult(), std::runtime_error);
}

TEST_F(ProgressTest, CountsParts) {
  Signal<> partDone;
  Completion<> work;
  Progress progress = CountParts(partDone, 2, work.GetTask());
  Subscription subscription = SayValues(progress);
  for (int i = 0; i < 3; ++i) partDone.Emit();
  EXPECT_EQ(Happened(), "0.50 1.00 end");
  EXPECT_FALSE(progress.work.IsDone());
  work.Set();
  Pump();
  EXPECT_TRUE(progress.work.IsDone());
}

TEST_F(ProgressTest, FollowsRealTimeThenWaitsForTheWork) {
  Completion<> work;
  Progress progress = FollowTime(2, work.GetTask());
  Subscription subscription = SayValues(progress);
  StepFrame(1);
  StepFrame(1.5);
  StepFrame(1);
  EXPECT_EQ(Happened(), "0.50 1.00 ");
  work.Set();
  Pump();
  EXPECT_EQ(Happened(), "end");
}

TEST_F(ProgressTest, CompositeIsTheClampedMean) {
  CompositeProgress composite;
  auto a = composite.AddPart(), b = composite.AddPart();
  a(1);
  EXPECT_EQ(composite.GetValue().Get(), 0.5f);
  b(7);
  EXPECT_EQ(composite.GetValue().Get(), 1);
  composite.Reset();
  a(1);
  EXPECT_EQ(composite.GetValue().Get(), 0);
}

}  // namespace
}  // namespace engine
