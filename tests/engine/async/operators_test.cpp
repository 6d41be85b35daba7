#include "engine/async/operators.hpp"

#include "tests/engine/async/async_test.hpp"

namespace engine {
namespace {

using OperatorsTest = AsyncTest;

void SayValue(int value) { Say(std::to_string(value) + " "); }
void SayEnd() { Say("end"); }
bool IsOdd(int i) { return i % 2 == 1; }
int TwoDigits(int a, int b) { return a * 10 + b; }

TEST_F(OperatorsTest, ValuesPassAtOnceAndTheEndAfterThem) {
  Signal<int> signal;
  Stream<int> source = From(signal), odd = source.Filter(IsOdd);
  const std::pair<Stream<int>, std::string> cases[] = {
      {odd, "1 3 end"},
      {source.Map([](int i) { return i * 10; }), "10 20 30 end"},
      {source.Skip(2), "3 end"},
      {source.First(), "1 end"},
      {source.Pairs().Map(TwoDigits), "12 23 end"},
      {source.Merge(odd), "1 1 2 3 3 end"},
      {source.CombineLatest(source.Skip(1)).Map(TwoDigits), "22 32 33 end"},
      {source.Sample(odd), "1 3 end"},
  };
  for (auto& [stream, expected] : cases) {
    Subscription unused = stream.Subscribe(SayValue);  // each subscription has a state of its own
    signal.Emit(0);
    Happened();
  }
  std::vector<std::string> heard(std::size(cases));
  Bag bag;
  for (std::size_t i = 0; i < heard.size(); ++i) {
    bag.Add(cases[i].first.Subscribe([&, i](int value) { heard[i] += std::to_string(value) + " "; },
                                     [&, i] { heard[i] += "end"; }));
  }
  for (int value : {1, 2, 3}) signal.Emit(value);
  signal.Complete();
  for (std::size_t i = 0; i < heard.size(); ++i) EXPECT_EQ(heard[i], cases[i].second);
}

TEST_F(OperatorsTest, TimedValuesComeInLaterFrames) {
  struct Case {
    Stream<int> (*make)(const Stream<int>&);
    std::string expected;  // "|" between frames of 0.1 s
  };
  const Case cases[] = {
      {[](const Stream<int>& s) { return s.Delay(ForFrames(1)); }, "|1 2 |3 |end|"},
      {[](const Stream<int>& s) { return s.Delay(ForSeconds(0.15)); }, "||1 2 |3 |end"},
      {[](const Stream<int>& s) { return s.OncePerFrame(); }, "|2 |3 |end|"},
      {[](const Stream<int>& s) { return s.Settled(ForFrames(0)); }, "|2 |3 |end|"},
      {[](const Stream<int>& s) { return s.Settled(ForFrames(2)); }, "|||3 |end"},
      {[](const Stream<int>& s) {
         return s.SettledBatch(ForFrames(2)).Map([](const std::vector<int>& all) { return int(all.size()); });
       },
       "|||3 |end"},
  };
  for (auto& [make, expected] : cases) {
    Signal<int> signal;
    Subscription subscription = make(From(signal)).Subscribe(SayValue, SayEnd);
    auto endFrame = [] {
      Say("|");
      StepFrame(0.1);
    };
    signal.Emit(1);
    signal.Emit(2);
    endFrame();
    signal.Emit(3);
    endFrame();
    signal.Complete();
    endFrame();
    endFrame();
    EXPECT_EQ(Happened(), expected);
    subscription = {};
    StepFrame();
  }
}

TEST_F(OperatorsTest, AnEndedSubscriptionTellsNothingLater) {
  Signal<int> signal;
  Subscription subscription = From(signal).Delay(ForFrames(1)).Subscribe(SayValue);
  signal.Emit(1);
  subscription = {};
  StepFrame();
  subscription = From(signal).Settled(ForFrames(1)).Subscribe([&](int value) {
    SayValue(value);
    subscription = {};
  });
  signal.Emit(2);
  StepFrame();
  signal.Emit(3);
  StepFrame();
  EXPECT_EQ(Happened(), "2 ");
}

TEST_F(OperatorsTest, HoldBackKeepsTheOrder) {
  Signal<int> signal;
  Property<bool> isOpen(true);
  Subscription subscription = From(signal).HoldBack(isOpen).Subscribe(SayValue);
  signal.Emit(1);
  isOpen.Set(false);
  signal.Emit(2);
  signal.Emit(3);
  EXPECT_EQ(Happened(), "1 ");
  isOpen.Set(true);
  signal.Emit(4);
  EXPECT_EQ(Happened(), "2 3 4 ");
}

TEST_F(OperatorsTest, PropertiesBeginWithTheirValue) {
  Property<int> count(1), next;
  Subscription subscription = From(count).Map([](int i) { return i + 1; }).Into(next);
  EXPECT_EQ(next.Get(), 2);
  count.Set(5);
  EXPECT_EQ(next.Get(), 6);
  Subscription first = From(count).First().Subscribe(SayValue, SayEnd);
  EXPECT_EQ(Happened(), "5 end");
}

TEST_F(OperatorsTest, WatchLooksOnceAFrame) {
  int value = 1;
  Subscription subscription = Watch([&] { return value; }).Subscribe(SayValue);
  EXPECT_EQ(Happened(), "1 ");
  value = 2;
  StepFrame();
  value = 3;
  value = 2;
  StepFrame();
  value = 4;
  StepFrame();
  EXPECT_EQ(Happened(), "2 4 ");
}

}  // namespace
}  // namespace engine
