#include <gtest/gtest.h>

#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "engine/ui/text_field.hpp"
#include "engine/ui/toggle.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

class ControlsTest : public testing::Test {
 protected:
  auto Note(std::string what) {
    return [this, what] { heard += what + " "; };
  }
  template <class T>
  void Listen(const Signal<T>& signal, std::string_view name) {
    bag.Add(signal.Subscribe([this, name](const T& value) { heard += fmt::format("{}:{} ", name, value); }));
  }
  std::string TakeHeard() { return std::exchange(heard, {}); }

  UiStage stage;
  std::string heard;
  Bag bag;
};

TEST_F(ControlsTest, ButtonsTellTheirListenersInOrder) {
  Object& object = stage.Build(R"(<object><CanvasGroup/><use template="PrimaryButton" name="button"/></object>)");
  Button& button = object.GetChild(0).Need<Button>();
  for (const char* name : {"first", "second"}) bag.Add(button.Clicked().Subscribe(Note(name)));
  auto sound = Button::AnyClicked().Subscribe([this](Button&) { heard += "sound "; });
  stage.Tap(button.GetObject());
  EXPECT_EQ(TakeHeard(), "sound first second ");

  object.Need<CanvasGroup>().SetInteractable(false);
  stage.Tap(button.GetObject());
  object.Need<CanvasGroup>().SetInteractable(true);
  button.SetInteractable(false);
  stage.Tap(button.GetObject());
  EXPECT_EQ(TakeHeard(), "");
  button.Click();
  EXPECT_EQ(TakeHeard(), "first second ");

  bag.Add(button.Clicked().Subscribe([&] { button.RemoveAllListeners(); }));
  bag.Add(button.Clicked().Subscribe(Note("removed")));
  button.Click();
  button.Click();
  EXPECT_EQ(TakeHeard(), "first second ");
}

TEST_F(ControlsTest, ButtonsSpringBackToTheirOwnSize) {
  Object& object = stage.Build(R"(<use template="PrimaryButton" scale="1.5"/>)");
  auto width = [&] { return object.transform.GetLocalScale().x; };
  stage.Touch(TouchPhase::Began, stage.Find(object));
  for (int i = 0; i < 10; ++i) stage.Frame();
  EXPECT_LT(width(), 1.45f);
  stage.Touch(TouchPhase::Ended, stage.Find(object));
  stage.Touch(TouchPhase::Began, stage.Find(object));  // before it has come back
  stage.Touch(TouchPhase::Ended, stage.Find(object));
  for (int i = 0; i < 30; ++i) stage.Frame();
  EXPECT_FLOAT_EQ(width(), 1.5f);
  stage.Touch(TouchPhase::Began, stage.Find(object));
  object.SetActive(false);
  EXPECT_FLOAT_EQ(width(), 1.5f);
}

TEST_F(ControlsTest, ButtonsCanBeTappedAtTheirEdge) {
  Object& object = stage.Build(R"(<use template="PrimaryButton"/>)");
  bag.Add(object.Need<Button>().Clicked().Subscribe(Note("clicked")));
  stage.Frame();
  const Vec2 edge = stage.screen.GetPoint(object, {0, 0.5f}) + Vec2{4, 0};
  stage.Touch(TouchPhase::Began, edge);
  for (int i = 0; i < 6; ++i) stage.Frame();
  stage.Touch(TouchPhase::Ended, edge);
  EXPECT_EQ(TakeHeard(), "clicked ");
}

TEST_F(ControlsTest, TouchesPassThroughAPictureThatLiesOverABlocker) {
  Object& object = stage.Build(R"(
    <object size="400 400"><object name="behind" size="400 400"><Image sprite="ui/white"/></object>
      <object name="blocker" size="400 400"><Image sprite="ui/white"/><ClickThroughUI overlappingImage="../hole"/></object>
      <object name="hole" at="100 0" size="100 100"><Image sprite="ui/white" takesTouches="false"/></object></object>)");
  const auto touch = [&](std::string_view name) {
    return stage.renderer.FindAt(stage.Find(*object.FindChild(name))).object->GetName();
  };
  stage.Frame();
  EXPECT_EQ(touch("hole") + " " + touch("blocker"), "behind blocker");
  object.FindChild("hole")->Need<Image>().SetSprite({});
  EXPECT_EQ(touch("hole") + " " + touch("blocker"), "behind behind");
}

TEST_F(ControlsTest, ButtonsCanGrowUnderAFinger) {
  Object& object = stage.Build(R"(<use template="PrimaryButton" scale="0"/>)");
  Scale(object, 1, 0.5f);
  for (int i = 0; i < 20; ++i) stage.Frame();
  stage.Touch(TouchPhase::Began, stage.Find(object));
  for (int i = 0; i < 5; ++i) stage.Frame();
  stage.Touch(TouchPhase::Ended, {5, 5});
  for (int i = 0; i < 40; ++i) stage.Frame();
  EXPECT_FLOAT_EQ(object.transform.GetLocalScale().x, 1);
}

TEST_F(ControlsTest, OneToggleOfAGroupIsOn) {
  Object& group = stage.Build(R"(<object><ToggleGroup/><HorizontalGroup/>
    <object><Image/><Toggle group=".." isOn="true"/></object><object><Image/><Toggle group=".."/></object></object>)");
  stage.Frame();
  auto& first = group.GetChild(0).Need<Toggle>();
  auto& second = group.GetChild(1).Need<Toggle>();
  Listen(first.Changed(), "first");
  Listen(second.Changed(), "second");
  stage.Tap(second.GetObject());
  EXPECT_EQ(TakeHeard(), "first:false second:true ");
  int clicks = 0;
  const auto clicked = second.Clicked().Subscribe([&] { ++clicks; });
  stage.Tap(second.GetObject());
  second.SetOn(true);
  first.SetOnSilently(true);
  EXPECT_EQ(TakeHeard(), "");
  EXPECT_EQ(clicks, 1) << "though it was on already";
  EXPECT_FALSE(second.IsOn());
}

TEST_F(ControlsTest, TextFieldsTakeWhatIsTypedUntilSomethingElseIsPressed) {
  Object& object = stage.Build(R"(<object anchor="stretch"><Image sprite="ui/white"/>
    <use template="TextField" longest="5"/></object>)");
  auto& field = object.GetChild(0).Need<TextField>();
  Listen(field.Changed(), "changed");
  Listen(field.Submitted(), "submitted");
  Listen(field.Ended(), "ended");
  stage.keyboard.typed.Emit("lost");
  stage.Tap(field.GetObject());
  EXPECT_TRUE(stage.keyboard.user.Get());
  stage.keyboard.typed.Emit("Zoé");
  stage.keyboard.typed.Emit("los");
  stage.keyboard.erased.Emit();
  stage.keyboard.entered.Emit();
  EXPECT_EQ(TakeHeard(), "changed:Zoé changed:Zo submitted:Zo ended:Zo ");
  stage.Tap(field.GetObject());
  stage.Touch(TouchPhase::Began, {5, 5});
  EXPECT_EQ(TakeHeard(), "ended:Zo ");
  EXPECT_FALSE(stage.keyboard.user.Get());
}

TEST_F(ControlsTest, ATextFieldLeavesTheKeyboardToTheNext) {
  Object& form = stage.Build(R"(<object><use template="TextField"/><use template="TextField"/></object>)");
  auto &first = form.GetChild(0).Need<TextField>(), &second = form.GetChild(1).Need<TextField>();
  bag.Add(first.Submitted().Subscribe([&](const std::string&) { second.BeginEditing(); }));
  first.BeginEditing();
  stage.keyboard.entered.Emit();
  EXPECT_FALSE(first.IsEditing());
  EXPECT_TRUE(second.IsEditing());
  EXPECT_TRUE(stage.keyboard.user.Get());
  second.EndEditing();
  EXPECT_FALSE(stage.keyboard.user.Get());
}

TEST_F(ControlsTest, ProgressBarsJumpToTheirGoalBeforeTheNextOne) {
  Object& object = stage.Build(R"(<use template="ProgressBar"/>)");
  auto& bar = object.Need<ProgressBar>();
  auto text = [&] { return object.FindChild("text")->Need<Text>().GetText(); };
  bar.SetProgress(0);
  bar.SetProgress(0.5f, 3);
  stage.Frame();
  bar.SetProgress(0.999f, 3);
  EXPECT_EQ(text(), "50%");
  for (int i = 0; i < 10; ++i) stage.Frame(1);
  EXPECT_EQ(text(), "99%");
  bar.SetCount(3, 10);
  EXPECT_EQ(text(), "3/10");
}

}  // namespace
}  // namespace engine
