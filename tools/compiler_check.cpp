// Everyday forms of co_await that some compilers silently translate wrongly. The build refuses one that does.
#include <coroutine>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <vector>

[[noreturn]] static void Fail(const char* what) {
  std::printf("wrong: %s\n", what);
  std::_Exit(1);
}

struct Flow {
  struct promise_type {
    Flow get_return_object() { return {}; }
    std::suspend_never initial_suspend() noexcept { return {}; }
    std::suspend_never final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() {}
  };
};

template <class T>
struct Ready {
  explicit Ready(T v) : value(v) {}
  bool await_ready() { return true; }
  void await_suspend(std::coroutine_handle<>) {}
  T await_resume() { return value; }
  T value;
};

static std::coroutine_handle<> sleeping;
struct Sleep {
  explicit Sleep(int v) : value(v) {}
  bool await_ready() { return false; }
  void await_suspend(std::coroutine_handle<> handle) { sleeping = handle; }
  int await_resume() { return value; }
  int value;
};

/// Notices when it was moved without its constructor.
struct Tracked {
  Tracked() {}
  Tracked(const Tracked&) {}
  ~Tracked() {
    if (self != this) Fail("an object was copied bit by bit");
  }
  Tracked* self = this;
};

struct Options {
  Tracked tracked;
  int number = 0;
};
static std::suspend_never TakeOptions(const Options&) { return {}; }
static std::suspend_never TakeFunction(const std::function<void()>&) { return {}; }
static std::suspend_never TakeTracked(const Tracked&) { return {}; }
static std::suspend_never TakeList(const std::vector<int>&) { return {}; }

static int calls = 0;
static Ready<bool> Count() {
  ++calls;
  return Ready<bool>(true);
}
static void Use(bool) {}

static Flow AggregateArgument() { co_await TakeOptions({.number = 1}); }
static Flow LambdaArgument() {
  Tracked tracked;
  co_await TakeFunction([tracked] {});
}
static Flow ConditionalArgument(bool yes) { co_await TakeTracked(yes ? Tracked() : Tracked()); }
static Flow ListArgument() { co_await TakeList({1, 2}); }
static Flow AggregateFromWait() {
  Options options{co_await Ready<Tracked>(Tracked()), 1};
  (void)options;
}
static Flow WaitInCondition() {
  if (co_await Sleep(42) != 42) Fail("an awaiter was lost");
}
static Flow ShortCircuit(bool no) {
  while (no && co_await Count()) {
  }
  Use(no ? co_await Count() : false);
  if (calls) Fail("both sides were evaluated");
}
struct AggregateAwaiter {
  Tracked tracked;
  bool await_ready() { return true; }
  void await_suspend(std::coroutine_handle<>) {}
  void await_resume() {}
};
static Flow AwaitAggregate() { co_await AggregateAwaiter{}; }
static Flow CaptureFromWait() {
  auto lambda = [tracked = co_await Ready<Tracked>(Tracked())] {};
  (void)lambda;
}
static Flow LambdaCalledInPlace() {
  Tracked tracked;
  co_await [tracked] { return std::suspend_never(); }();
}
static Flow WaitInBranch(bool yes) {
  Tracked tracked = yes ? co_await Ready<Tracked>(Tracked()) : Tracked();
  (void)tracked;
}

int main() {
  AggregateArgument();
  LambdaArgument();
  ConditionalArgument(true);
  ListArgument();
  AggregateFromWait();
  WaitInCondition();
  sleeping.resume();
  ShortCircuit(false);
  AwaitAggregate();
  CaptureFromWait();
  LambdaCalledInPlace();
  WaitInBranch(true);
}
