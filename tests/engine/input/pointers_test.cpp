#include "engine/input/pointers.hpp"

#include <gtest/gtest.h>

#include "engine/input/back_key.hpp"
#include "tests/support/stage.hpp"

namespace engine {
namespace {

class PointersTest : public testing::Test, protected Stage {
 protected:
  /// Takes touches, and notes the kinds of events that it listens to.
  Object& AddListener(std::string name, std::string_view kinds, Object* parent = nullptr) {
    Object& object = Add(name, parent);
    object.Add<Pane>();
    auto note = [this, name](std::string_view event) {
      return [this, text = fmt::format("{} {}", name, event)](const PointerEvent&) { calls.push_back(text); };
    };
    if (kinds.find("press") != kinds.npos) {
      bag.Add(object.GetOrAdd<PressListener>().pressed.Subscribe(note("press")));
      bag.Add(object.GetOrAdd<PressListener>().released.Subscribe(note("release")));
    }
    if (kinds.find("click") != kinds.npos) bag.Add(object.GetOrAdd<ClickListener>().clicked.Subscribe(note("click")));
    if (kinds.find("drag") != kinds.npos) {
      bag.Add(object.GetOrAdd<DragListener>().began.Subscribe(note("begin")));
      bag.Add(object.GetOrAdd<DragListener>().dragged.Subscribe(note("drag")));
      bag.Add(object.GetOrAdd<DragListener>().ended.Subscribe(note("end")));
    }
    return object;
  }
  /// All in one frame.
  void Do(std::initializer_list<TouchSample> samples) {
    for (auto& sample : samples) input.Add(sample);
    input.BeginFrame();
    pointers.Update();
  }
  std::vector<std::string> TakeCalls() { return std::exchange(calls, {}); }
  using Calls = std::vector<std::string>;

  static constexpr TouchSample kPress{1, TouchPhase::Began, {500, 500}}, kRelease{1, TouchPhase::Ended, {500, 500}},
      kMove{1, TouchPhase::Moved, {500, 600}}, kLate{1, TouchPhase::Ended, {500, 600}};

  Input input;
  TouchLock lock;
  Pointers pointers{input, lock, screen, renderer};
  std::vector<std::string> calls;
  Bag bag;
};

TEST_F(PointersTest, EachKindOfEventFindsItsNearestHandler) {
  Object& map = AddListener("map", "press drag");
  Object& item = AddListener("item", "click", &map);
  AddListener("leaf", "", &item);
  Do({kPress, kRelease});
  EXPECT_EQ(TakeCalls(), (Calls{"map press", "map release", "item click"}));
  Do({kPress});
  Do({kMove});
  Do({kLate});
  EXPECT_EQ(TakeCalls(), (Calls{"map press", "map begin", "map drag", "map release", "item click", "map end"}));
}

TEST_F(PointersTest, TheInterfaceSwallowsTouchesForTheMap) {
  AddListener("map", "press click drag");
  Canvas& canvas = AddCanvas("canvas", CanvasMode::Overlay);
  Object& panel = AddListener("panel", "", &canvas.GetObject());
  Do({kPress, kMove, kLate});
  EXPECT_EQ(TakeCalls(), Calls{});
  // Nor does a press count for what comes to light under the finger.
  Do({kPress});
  panel.SetActive(false);
  Do({kRelease});
  EXPECT_EQ(TakeCalls(), Calls{});
}

TEST_F(PointersTest, ADragCanTakeTheClickAway) {
  Object& list = AddListener("list", "drag");
  AddListener("button", "press click", &list);
  struct Taker final : Extends<Component, IDragHandler> {
    void OnDragBegin(PointerEvent& event) override { event.cancelsClick = true; }
    void OnDrag(PointerEvent&) override {}
  };
  list.Add<Taker>();
  Do({kPress, kMove, kLate});
  EXPECT_EQ(TakeCalls(), (Calls{"button press", "list begin", "list drag", "button release", "list end"}));
}

TEST_F(PointersTest, AnyLockEndsPresses) {
  AddListener("button", "press click drag");
  Do({kPress});
  {
    TouchLock::Guard first(lock, "window");
    {
      TouchLock::Guard second(lock, "loading");
    }
    EXPECT_EQ(lock.GetOwner(), "window") << "nobody unlocks for others";
    lock.Unlock();
    EXPECT_FALSE(lock.IsLocked()) << "but whoever says so ends all";
  }
  Do({kRelease});
  EXPECT_EQ(TakeCalls(), (Calls{"button press", "button release"})) << "no click, though it is free again";

  lock.Lock("window");
  Do({kPress, kMove});
  EXPECT_TRUE(input.IsPressed()) << "the raw state knows no lock";
  EXPECT_EQ(input.GetTouches().size(), 1u);
  lock.Unlock();
  Do({kLate});
  EXPECT_EQ(TakeCalls(), Calls{});
}

TEST_F(PointersTest, HandlersMayDestroyWhatIsTouched) {
  Object& button = AddListener("button", "press click drag");
  AddListener("second", "click", &button);
  bag.Add(button.Get<PressListener>()->released.Subscribe([&](const PointerEvent&) { button.DestroyNow(); }));
  Do({kPress, kRelease});
  EXPECT_EQ(TakeCalls(), (Calls{"button press", "button release"}));
  world.EndFrame();
}

TEST_F(PointersTest, RawTouches) {
  int began = 0;
  bag.Add(input.touchBegan.Subscribe([&](const Touch&) { ++began; }));
  Do({{1, TouchPhase::Began, {10, 10}}, {2, TouchPhase::Began, {20, 20}}, {1, TouchPhase::Moved, {15, 10}}});
  EXPECT_EQ(began, 2);
  EXPECT_TRUE(input.WasPressed());
  EXPECT_EQ(input.GetTouches().at(0).movement, (Vec2{5, 0}));
  Do({{1, TouchPhase::Ended, {15, 10}}});
  EXPECT_TRUE(input.WasReleased());
  EXPECT_EQ(input.GetTouches().at(0).phase, TouchPhase::Ended);
  EXPECT_EQ(input.GetTouches().at(1).phase, TouchPhase::Still);
  input.CancelTouches();
  Do({});
  EXPECT_EQ(input.GetTouches().at(0).phase, TouchPhase::Cancelled);
  Do({{2, TouchPhase::Ended, {20, 20}}});
  EXPECT_TRUE(input.GetTouches().empty());

  Do({{3, TouchPhase::Began, {}}});
  input.SetMultiTouch(false);
  Do({{1, TouchPhase::Began, {}}, {2, TouchPhase::Began, {}}, {2, TouchPhase::Ended, {}}});
  Do({});
  EXPECT_EQ(input.GetTouches().size(), 1u);
  EXPECT_EQ(input.GetTouches().at(0).id, 1) << "the thumb that rests there doesn't count";
  EXPECT_TRUE(input.IsPressed());
}

TEST(BackKeyTest, CountsItsLocks) {
  BackKey key;
  int presses = 0;
  auto subscription = key.pressed.Subscribe([&] { ++presses; });
  auto first = key.Lock(), second = key.Lock();
  first.reset();
  key.Press();
  EXPECT_EQ(presses, 0);
  second.reset();
  key.Press();
  EXPECT_EQ(presses, 1);
}

TEST(BackKeyTest, IsHeardByWhoHasTakenItLast) {
  BackKey key;
  std::string heard;
  auto subscription = key.pressed.Subscribe([&] { heard += 'a'; });
  auto first = key.Take([&] { heard += 'b'; });
  std::shared_ptr<void> second;
  second = key.Take([&] { heard += 'c', second.reset(); });
  const auto lock = key.Lock();
  for (int press = 0; press < 2; ++press) key.Press();
  first.reset();
  key.Press();
  EXPECT_EQ(heard, "cb");
}

}  // namespace
}  // namespace engine
