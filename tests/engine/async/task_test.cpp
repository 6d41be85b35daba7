#include "engine/async/task.hpp"

#include "tests/engine/async/async_test.hpp"

namespace engine {
namespace {

using TaskTest = AsyncTest;
using ScopeTest = AsyncTest;
using TokenTest = AsyncTest;

Task<int> Later(int value, int frames = 1) {
  co_await Frames(frames);
  co_return value;
}

Task<> FailAfter(int frames, std::string text) {
  if (frames) co_await Frames(frames);
  throw std::runtime_error(text);
}

/// Says how the task ended.
Task<> Read(Task<int> task, std::string name) {
  try {
    int value = co_await task;
    Say(name + std::to_string(value));
  } catch (const std::exception& e) {
    Say(name + e.what());
  } catch (const Cancelled&) {
    Say(name + "x");
  }
}

TEST_F(TaskTest, RunsAtOnceToItsFirstRealWait) {
  auto flow = []() -> Task<> {
    Say("a");
    co_await []() -> Task<> { co_return; }();
    Say("b");
    co_await NextFrame();
    Say("c");
  };
  Task<> task = flow();
  EXPECT_EQ(Happened(), "ab");
  StepFrame();
  EXPECT_EQ(Happened(), "c");
  EXPECT_TRUE(task.IsDone());
}

TEST_F(TaskTest, GivesItsResultToAllWhoWait) {
  Task<int> task = Later(7);
  Task<> a = Read(task, "a"), b = Read(task, "b");
  StepFrame();
  Task<> late = Read(task, "c");
  EXPECT_EQ(Happened(), "a7b7c7");

  auto text = []() -> Task<std::string> { co_return "kept by its only handle"; };
  Task<std::string> kept = text();
  EXPECT_EQ(kept.GetResult(), kept.GetResult());
  auto moveOnly = []() -> Task<std::unique_ptr<int>> { co_return std::make_unique<int>(5); };
  EXPECT_EQ(*moveOnly().GetResult(), 5);
}

TEST_F(TaskTest, DroppingTheLastHandleCancelsSilently) {
  auto flow = [](std::string name) -> Task<> {
    Guard guard(name);
    co_await Frames(2);
    Say("never");
  };
  Task<> kept;
  {
    Task<> dropped = flow("dropped"), copied = flow("kept");
    kept = copied;
  }
  EXPECT_EQ(Happened(), "dropped");
  kept = {};
  EXPECT_EQ(Happened(), "kept");
  {
    Task<> failing = FailAfter(1, "too late");
  }
  StepFrame();
  EXPECT_TRUE(errors.empty());
}

TEST_F(TaskTest, ErrorsNobodyAwaitsAreReportedWithTheFlowsName) {
  {
    Task<> task = FailAfter(0, "unseen");
  }
  Scope scope;
  scope.Start([] { return FailAfter(1, "started"); });
  StepFrame();
  ASSERT_EQ(errors.size(), 2u);
  EXPECT_TRUE(errors[0].starts_with("unseen in ") && errors[0].find("FailAfter") != std::string::npos) << errors[0];
  EXPECT_TRUE(errors[1].starts_with("started in ") && errors[1].find("FailAfter") != std::string::npos) << errors[1];
}

TEST_F(TaskTest, AnEmptyTaskIsNothingToWaitFor) {
  auto flow = []() -> Task<> {
    co_await Task<>();
    Say(co_await Task<>().Quiet() ? "a" : "never");
    co_await Task<int>();
    Say("never");
  };
  EXPECT_TRUE(flow().IsDone());
  EXPECT_EQ(Happened(), "a");
}

TEST_F(TaskTest, SubTasksDoNotChangeTheOrder) {
  auto leaf = []() -> Task<> { co_await NextFrame(); };
  auto middle = [&]() -> Task<> { co_await leaf(); };
  auto deep = [&]() -> Task<> {
    co_await middle();
    Say("a");
  };
  auto flat = []() -> Task<> {
    co_await NextFrame();
    Say("b");
  };
  Task<> a = deep(), b = flat();
  StepFrame();
  EXPECT_EQ(Happened(), "ab");
}

TEST_F(TaskTest, LongChainsNeedNoStack) {
  auto add = [](Task<int> task) -> Task<int> {
    int value = co_await std::move(task);
    co_return value + 1;
  };
  Completion<int> first;
  Task<int> task = first.GetTask();
  for (int i = 0; i < 100000; ++i) task = add(std::move(task));
  first.Set(0);
  Pump();
  EXPECT_EQ(task.GetResult(), 100000);
}

TEST_F(TaskTest, CompletionEndsOnceAndResumesNobodyInsideTheCall) {
  Completion<int> set, failed;
  Task<> a = Read(set.GetTask(), "a"), b = Read(failed.GetTask(), "b"), c;
  EXPECT_TRUE(failed.Fail(std::make_exception_ptr(std::runtime_error("no"))));
  EXPECT_TRUE(set.Set(1));
  EXPECT_FALSE(set.Set(2) || set.Cancel());
  {
    Completion<int> gone;
    c = Read(gone.GetTask(), "c");
  }
  EXPECT_EQ(Happened(), "");
  Pump();
  EXPECT_EQ(Happened(), "bnoa1cx");
}

TEST_F(TaskTest, WhenAllWaitsForAllAndThrowsTheFirstError) {
  Task<std::vector<int>> all = WhenAll(std::vector{Later(1, 2), Later(2, 1)});
  Task<> failing = WhenAll(FailAfter(3, "last"), FailAfter(1, "first"), Later(1, 4));
  for (int i = 0; i < 3; ++i) StepFrame();
  EXPECT_EQ(all.GetResult(), (std::vector{1, 2}));
  EXPECT_FALSE(failing.IsDone());
  StepFrame();
  try {
    failing.GetResult();
    FAIL();
  } catch (const std::runtime_error& e) {
    EXPECT_STREQ(e.what(), "first");
  }
}

TEST_F(TaskTest, FirstOfEndsTheOthersUnlessTheyAreHeld) {
  auto guarded = [](std::string name, int frames) -> Task<> {
    Guard guard(name);
    co_await Frames(frames);
  };
  Task<> held = guarded("held", 3);
  Task<int> first = FirstOf(guarded("lost ", 3), held, Later(1));
  StepFrame();
  EXPECT_EQ(first.GetResult(), 2);
  EXPECT_EQ(Happened(), "lost ");
  StepFrame();
  StepFrame();
  EXPECT_EQ(Happened(), "held");
}

// ---- scopes ----

struct Window {
  ~Window() {
    scope.Close();
    name = "dead";
  }
  Task<int> Show() {
    Guard guard("(" + name + ")");
    co_await Next(closed);
    co_return 5;
  }
  Task<> Run(int number) const {
    Guard guard(name + std::to_string(number) + " ");
    co_await Frames(100);
    Say("never");
  }

  std::string name = "window";
  Signal<> closed;
  Scope scope;
};

TEST_F(ScopeTest, FlowsEndWithTheirObjectNewestFirstWhileItExists) {
  auto window = std::make_unique<Window>();
  Task<> outside = window->Run(1);
  window->scope.Start([&] { return window->Run(2); });
  Task<> reader = Read(window->Show(), "r");
  window.reset();
  EXPECT_EQ(Happened(), "(window)window2 window1 ");
  EXPECT_TRUE(outside.IsDone());
  Pump();
  EXPECT_EQ(Happened(), "rx");
}

TEST_F(ScopeTest, ACancelledFlowIsToldOnceAndNeverRunsOn) {
  auto stubborn = []() -> Task<> {
    Guard guard("end ");
    for (;;) {
      try {
        co_await NextFrame();
      } catch (const Cancelled&) {
        Say("told ");
      }
    }
  };
  Scope scope;
  scope.Start(stubborn);
  StepFrame();
  scope.Cancel();
  EXPECT_EQ(Happened(), "told end ");
  EXPECT_TRUE(scope.IsIdle());
  scope.Start(stubborn);
  EXPECT_FALSE(scope.IsIdle());
  scope.Close();
  scope.Start(stubborn);
  EXPECT_TRUE(scope.IsIdle());
  EXPECT_EQ(Happened(), "told end told end ");
}

TEST_F(ScopeTest, AFlowMayEndItsOwnScope) {
  auto window = std::make_unique<Window>();
  window->scope.Start([&]() -> Task<> {
    Guard guard("end");
    co_await NextFrame();
    window.reset();
    Say("still here ");
    co_await NextFrame();
    Say("never");
  });
  StepFrame();
  EXPECT_EQ(Happened(), "still here end");
  StepFrame();
}

TEST_F(ScopeTest, KeepsTheCapturesOfAFlowUntilItEnds) {
  auto shared = std::make_shared<int>(1);
  Scope scope;
  scope.Start([shared]() -> Task<> { co_await NextFrame(); });
  EXPECT_EQ(shared.use_count(), 2);
  StepFrame();
  EXPECT_EQ(shared.use_count(), 1);
}

TEST_F(ScopeTest, SubscriptionsEndWithIt) {
  Signal<> signal;
  Scope scope;
  scope.Add(signal.Subscribe([] { Say("a"); }));
  signal.Emit();
  scope.Cancel();
  signal.Emit();
  EXPECT_EQ(Happened(), "a");
}

struct NoScope {};
class PrivateScope {
  Scope scope;
};
struct OtherWindow {
  Scope scope;
};
struct AmbiguousScope : Window, OtherWindow {};
static_assert(CanEndWithItsObject<Window&> && CanEndWithItsObject<const Window&, int> && CanEndWithItsObject<Scope&>);
static_assert(CanEndWithItsObject<> && CanEndWithItsObject<int&> && CanEndWithItsObject<std::string, NoScope&>);
static_assert(!CanEndWithItsObject<NoScope&> && !CanEndWithItsObject<const NoScope&>);
static_assert(!CanEndWithItsObject<PrivateScope&> && !CanEndWithItsObject<AmbiguousScope&>);

// ---- tokens ----

TEST_F(TokenTest, EndsTheWaitButNotTheWork) {
  auto wait = [](Task<int> work, Token token) -> Task<> {
    std::optional<int> value = co_await work.Quiet(token);
    Say(value ? std::to_string(*value) : "none ");
    co_await work.With(token);
    Say("never");
  };
  TokenSource source;
  Task<int> work = Later(5);
  Task<> waiting = wait(work, source.GetToken());
  source.Cancel();
  EXPECT_EQ(Happened(), "");
  Pump();
  EXPECT_EQ(Happened(), "none ");
  EXPECT_TRUE(waiting.IsDone());
  StepFrame();
  EXPECT_EQ(work.GetResult(), 5);
}

TEST_F(TokenTest, AResultThatIsThereWins) {
  auto wait = [](Task<int> work, Token token) -> Task<> {
    std::optional<int> value = co_await work.Quiet(token);
    Say(value ? std::to_string(*value) : "none");
  };
  TokenSource source;
  Completion<int> completion;
  Task<> before = wait(completion.GetTask(), source.GetToken());
  completion.Set(1);
  source.Cancel();
  Pump();
  Task<> after = wait(completion.GetTask(), source.GetToken());
  EXPECT_EQ(Happened(), "11");
}

TEST_F(TokenTest, QuietTellsCancellationFromErrors) {
  auto wait = [](Task<> work) -> Task<> {
    bool done = co_await work.Quiet();
    Say(done ? "done" : "cancelled ");
  };
  Completion<> cancelled, failed;
  Task<> a = wait(cancelled.GetTask()), b = wait(failed.GetTask());
  cancelled.Cancel();
  failed.Fail(std::make_exception_ptr(std::runtime_error("no")));
  Pump();
  EXPECT_EQ(Happened(), "cancelled ");
  EXPECT_THROW(b.GetResult(), std::runtime_error);
}

TEST_F(TokenTest, FiresOnceWithAnyOfItsParents) {
  TokenSource a, b, child(a.GetToken(), Token(), b.GetToken());
  Subscription subscription = child.GetToken().Subscribe([] { Say("fired "); });
  b.Cancel();
  a.Cancel();
  child.Cancel();
  TokenSource late(a.GetToken());
  Subscription lateSubscription = late.GetToken().Subscribe([] { Say("late"); });
  EXPECT_EQ(Happened(), "fired late");
  EXPECT_TRUE(Token().IsEmpty() && !Token().IsFired());
}

TEST_F(TokenTest, EndsSubscriptions) {
  Signal<> signal;
  TokenSource source;
  source.GetToken().Add(signal.Subscribe([] { Say("a"); }));
  signal.Emit();
  source.Cancel();
  source.GetToken().Add(signal.Subscribe([] { Say("b"); }));
  signal.Emit();
  EXPECT_EQ(Happened(), "a");
}

TEST_F(TokenTest, CancelAfterCountsRealTimeAndOutlivesItsSource) {
  SetTimeScale(0);
  Token token, immediate, replaced;
  {
    TokenSource source, zero, other;
    source.CancelAfter(1);
    zero.CancelAfter(0);
    other.CancelAfter(0);
    other.CancelAfter(10);
    token = source.GetToken(), immediate = zero.GetToken(), replaced = other.GetToken();
  }
  EXPECT_FALSE(immediate.IsFired());
  StepFrame(0.9);
  EXPECT_TRUE(immediate.IsFired() && !token.IsFired());
  StepFrame(0.2);
  EXPECT_TRUE(token.IsFired() && !replaced.IsFired());
  SetTimeScale(1);
}

}  // namespace
}  // namespace engine
