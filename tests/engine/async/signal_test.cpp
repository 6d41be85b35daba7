#include "engine/async/signal.hpp"

#include "tests/engine/async/async_test.hpp"

namespace engine {
namespace {

using SignalTest = AsyncTest;
using PropertyTest = AsyncTest;

auto Saying(std::string name) {
  return [name](int value) { Say(name + std::to_string(value) + " "); };
}

TEST_F(SignalTest, HandlersMaySubscribeAndUnsubscribeMeanwhile) {
  Signal<> signal;
  Subscription itself, second, removed, added;
  itself = signal.Subscribe([&, alive = std::make_shared<int>(7)] {
    itself = {};
    Say(std::to_string(*alive));
  });
  second = signal.Subscribe([&] {
    Say("b");
    removed = {};
    added = signal.Subscribe([] { Say("d"); });
  });
  removed = signal.Subscribe([] { Say("c"); });
  signal.Emit();
  EXPECT_EQ(Happened(), "7b");
  signal.Emit();
  EXPECT_EQ(Happened(), "b");  // the new one replaced the one that would have been called
  second = {};
  signal.Emit();
  EXPECT_EQ(Happened(), "d");
}

TEST_F(SignalTest, HandlersMayEmitAgainAndDestroyTheSignal) {
  auto signal = std::make_unique<Signal<int>>();
  auto a = signal->Subscribe([&](int i) {
    Say("a" + std::to_string(i));
    if (i < 2) signal->Emit(i + 1);
  });
  auto b = signal->Subscribe(Saying("b"));
  EXPECT_TRUE(signal->Emit(1));
  EXPECT_EQ(Happened(), "a1a2b2 b1 ");
  auto c = signal->Subscribe(
      [&](int i) {
        if (i == 3) return void(signal->Emit(4));
        signal.reset();
      },
      [] { Say("completed"); });
  auto d = signal->Subscribe(Saying("never"));
  EXPECT_FALSE(signal->Emit(3));
  EXPECT_EQ(Happened(), "a3b3 a4b4 completed");
}

TEST_F(SignalTest, AFailingHandlerStopsNobody) {
  Signal<> signal;
  auto a = signal.Subscribe([] { throw std::runtime_error("no"); });
  auto b = signal.Subscribe([] { Say("b"); });
  signal.Emit();
  signal.Emit();
  EXPECT_EQ(Happened(), "bb");
  EXPECT_EQ(errors.size(), 2u);
}

TEST_F(SignalTest, IsHarmlessAfterItsEnd) {
  Signal<int> signal;
  auto before = signal.Subscribe(Saying("never"), [] { Say("end "); });
  signal.Complete();
  signal.Complete();
  auto after = signal.Subscribe(Saying("never"), [] { Say("late"); });
  signal.Emit(1);
  EXPECT_EQ(Happened(), "end late");
}

TEST_F(SignalTest, AHandlerMayEmptyTheBagThatHoldsIt) {
  Signal<> signal;
  Bag bag;
  bag.Add(signal.Subscribe([&] {
    Say("a");
    bag.Clear();
    bag.Add(signal.Subscribe([] { Say("new"); }));
  }));
  bag.Add(signal.Subscribe([] { Say("b"); }));
  signal.Emit();
  EXPECT_EQ(Happened(), "a");
  signal.Emit();
  EXPECT_EQ(Happened(), "new");
  bag.Dispose();
  bag.Add(signal.Subscribe([] { Say("never"); }));
  signal.Emit();
}

TEST_F(PropertyTest, EverybodySeesTheSameOrder) {
  Property<int> property(1);
  auto a = property.Bind([&](int value) {
    Say("a" + std::to_string(value) + " ");
    if (value == 2) property.Set(3);
  });
  auto b = property.Bind(Saying("b"));
  property.Set(1);
  EXPECT_EQ(Happened(), "a1 b1 ");
  property.Set(2);
  EXPECT_EQ(Happened(), "a2 b2 a3 b3 ");
  property.SetAndNotify(3);
  EXPECT_EQ(Happened(), "a3 b3 ");
}

TEST_F(PropertyTest, TellsNothingWhenAHandlerTookTheChangeBack) {
  Property<int> property;
  auto there = property.Changed().Subscribe([&](int) { property.Set(5); });
  auto back = property.Changed().Subscribe([&](int value) {
    Say(std::to_string(value));
    property.Set(value);
  });
  property.Set(1);
  EXPECT_EQ(Happened(), "1");
}

TEST_F(PropertyTest, MayBeDestroyedByAHandler) {
  auto property = std::make_unique<Property<std::string>>();
  auto a = property->Changed().Subscribe([&](const std::string& value) {
    property.reset();
    Say(value);
  });
  property->Set("a text too long for the small buffer");
  EXPECT_EQ(Happened(), "a text too long for the small buffer");
}

}  // namespace
}  // namespace engine
