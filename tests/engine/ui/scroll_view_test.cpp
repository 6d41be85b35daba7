#include <deque>
#include <gtest/gtest.h>
#include <set>

#include "engine/ui/button.hpp"
#include "engine/ui/recycling_list.hpp"
#include "engine/ui/text.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

class ScrollViewTest : public testing::Test {
 protected:
  /// A window 1000 high on a content of ten buttons of 300 each.
  ScrollViewTest() {
    std::string buttons;
    for (int i = 0; i < 10; ++i)
      buttons += R"(<object size="600 300"><Image sprite="ui/white"/><Button squeezes="false"/></object>)";
    view = &stage
                .Build(R"(<object size="600 1000"><ScrollView content="content"/>
                        <object name="content" anchor="stretch-top" pivot="0.5 1"><VerticalGroup/><SizeFitter/>)" +
                       buttons + "</object></object>")
                .Need<ScrollView>();
    stage.Frame();
  }
  /// Canvas units as pixels.
  static Vec2 Pixels(float x, float y) { return Vec2{x, y} * (1920 / 2732.f); }
  void Drag(Vec2 from, Vec2 by) {
    stage.Touch(TouchPhase::Began, from);
    for (int i = 1; i <= 10; ++i) stage.Touch(TouchPhase::Moved, from + by * (float(i) / 10));
  }
  void Wait(int frames) {
    for (int i = 0; i < frames; ++i) stage.Frame();
  }

  UiStage stage;
  ScrollView* view;
  Vec2 middle = stage.screen.GetSize() * 0.5f;
};

TEST_F(ScrollViewTest, ScrollsToAChildAsFarAsTheEndsAllow) {
  EXPECT_FLOAT_EQ(view->GetVerticalPosition(), 1);
  struct Case {
    std::size_t child;
    float position;
  };
  for (auto [child, position] : {Case{0, 1}, {4, 0.575f}, {9, 0}}) {
    view->JumpTo(view->GetContent().GetChild(child));
    EXPECT_NEAR(view->GetVerticalPosition(), position, 1e-4) << child;
  }
  Tween scroll = view->ScrollTo(view->GetContent().GetChild(0), 0.2f);
  Wait(5);
  EXPECT_FALSE(scroll.IsOver());
  Wait(15);
  EXPECT_TRUE(scroll.IsOver());
  EXPECT_FLOAT_EQ(view->GetVerticalPosition(), 1);
  view->SetVerticalPosition(-3);
  EXPECT_FLOAT_EQ(view->GetVerticalPosition(), 0);
}

TEST_F(ScrollViewTest, FollowsTheFingerAndRunsOn) {
  int clicks = 0;
  auto subscription = Button::AnyClicked().Subscribe([&](Button&) { ++clicks; });
  Drag(middle, Pixels(0, 400));
  float dragged = view->GetVerticalPosition();
  EXPECT_NEAR(dragged, 1 - 400 / 2000.f, 0.03f);
  stage.Touch(TouchPhase::Ended, middle + Pixels(0, 400));
  EXPECT_EQ(clicks, 0);
  Wait(60);
  EXPECT_LT(view->GetVerticalPosition(), dragged - 0.05f);
  stage.Touch(TouchPhase::Began, middle);
  stage.Touch(TouchPhase::Moved, middle + Pixels(0, 5));
  stage.Touch(TouchPhase::Ended, middle + Pixels(0, 5));
  EXPECT_EQ(clicks, 1);
}

TEST_F(ScrollViewTest, GivesWayAtTheEndsAndSpringsBack) {
  Drag(middle, Pixels(0, -600));
  float pulled = (view->GetVerticalPosition() - 1) * 2000;
  EXPECT_GT(pulled, 50);
  EXPECT_LT(pulled, 400);
  stage.Touch(TouchPhase::Ended, middle + Pixels(0, -600));
  Wait(90);
  EXPECT_FLOAT_EQ(view->GetVerticalPosition(), 1);
}

TEST_F(ScrollViewTest, TheWheelScrollsWhatLiesUnderIt) {
  stage.input.Add({Input::kMouse, TouchPhase::Moved, {5, 5}});
  stage.input.AddWheel(-2);
  stage.Frame();
  EXPECT_FLOAT_EQ(view->GetVerticalPosition(), 1);
  stage.input.Add({Input::kMouse, TouchPhase::Moved, middle});
  stage.input.AddWheel(-2);
  stage.Frame();
  EXPECT_LT(view->GetVerticalPosition(), 0.9f);
}

TEST(RecyclingListTest, BindsACellAnewForEachEntry) {
  UiStage stage;
  Object& object = stage.Build(R"(<object size="600 1000"><ScrollView content="content"/><RecyclingList columns="2"/>
    <object name="content" anchor="stretch-top" pivot="0.5 1">
      <object size="200 100"><Text/></object></object></object>)");
  auto& list = object.Need<RecyclingList>();
  Object& content = *object.FindChild("content");
  std::deque<Property<int>> amounts(1000);
  int count = 1000;
  int calls = 0;
  list.Setup([&] { return count; },
             [&](int index, Object& cell, Bag& subscriptions) {
               subscriptions.Add(amounts[std::size_t(index)].Bind([&, index](int amount) {
                 ++calls;
                 cell.Need<Text>().SetText(fmt::format("{}={}", index, amount));
               }));
             });
  auto texts = [&] {
    std::set<std::string> texts;
    for (auto& cell : content.GetChildren())
      if (cell->IsActive()) texts.insert(cell->Need<Text>().GetText());
    return texts;
  };
  stage.Frame();
  EXPECT_TRUE(texts().contains("0=0"));
  EXPECT_TRUE(texts().contains("19=0"));
  EXPECT_LE(content.GetChildCount(), 25u);

  list.JumpTo(501);
  stage.Frame();
  EXPECT_TRUE(texts().contains("501=0"));
  EXPECT_LE(content.GetChildCount(), 25u);
  calls = 0;
  amounts[0].Set(5);
  EXPECT_EQ(calls, 0);
  amounts[501].Set(7);
  EXPECT_TRUE(texts().contains("501=7"));

  count = 3;
  list.Refresh();
  stage.Frame();
  EXPECT_EQ(texts(), (std::set<std::string>{"0=5", "1=0", "2=0"}));
  EXPECT_FLOAT_EQ(object.Need<ScrollView>().GetVerticalPosition(), 1);
}

}  // namespace
}  // namespace engine
