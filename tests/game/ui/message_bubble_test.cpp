#include "game/ui/api/message_bubble.hpp"

#include <gtest/gtest.h>

#include "engine/ui/text.hpp"
#include "game/ui/api/vfx_player.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::ui {
namespace {

struct Effects final : Implements<IVFXPlayer> {
  void Play(VFXEffect, Vec2, Vec2) override { ++count; }
  int count = 0;
};

struct BubbleTest : testing::Test {
  BubbleTest() {
    stage.world.templates.AddFolder("content/templates/bubbles");
    stage.project.BindInstance(stage.texts).Interfaces();
    stage.project.BindInstance(effects).Interfaces();
    view = stage.world.templates.Instantiate("MessageBubble", stage.world.GetKept().GetRoot());
    bubble = view->Get<IMessageBubbleView>();
    bubble->SetText({.Key = "please_wait"});
  }
  void Pass(double seconds) {
    for (double passed = 0; passed < seconds; passed += 0.05) stage.Frame(0.05);
  }
  /// Its size, and how much of its text is there.
  std::pair<float, bool> GetLook() {
    auto& text = *view->Find<Text>();
    return {view->FindChild("bubble")->transform.GetLocalScale().x, text.GetVisibleLetters() == text.GetLetterCount()};
  }

  UiStage stage;
  Effects effects;
  Ref<Object> view;
  IMessageBubbleView* bubble;
};

TEST_F(BubbleTest, EndsWholeHoweverItAppears) {
  const std::pair<float, bool> whole{1, true};
  Task<> first = bubble->PlayAppear();
  Pass(0.1);
  EXPECT_NE(GetLook(), whole);
  Task<> second = bubble->PlayAppear();
  Pass(3);
  EXPECT_TRUE(first.IsDone() && second.IsDone());
  EXPECT_EQ(GetLook(), whole);

  TokenSource impatience;
  Task<> third = bubble->PlayAppear(impatience.GetToken());
  Pass(0.1);
  impatience.Cancel();
  Pass(0.1);
  EXPECT_TRUE(third.IsDone());
  EXPECT_EQ(GetLook(), whole);
}

TEST_F(BubbleTest, StandsWhereAnyOfItsPointsIsPut) {
  using enum PivotType;
  const auto expectAt = [](Vec2 point, Vec2 place) { EXPECT_LT((point - place).Length(), 0.001f); };
  bubble->SetPosition({2, 3}, BottomCenter);
  EXPECT_NEAR(view->transform.GetPosition().y, 3, 0.001) << "that is the tail's tip";
  for (auto point : {TopLeft, TopRight, Center, CenterLeft, BottomRight}) {
    bubble->SetPosition({1, 1}, point);
    expectAt(bubble->GetPoint(point), {1, 1});
  }
  const Vec2 corner = view->FindChild("bubble")->FindChild("body")->transform.GetWorldCorners()[1];
  const Task<> appearing = bubble->PlayAppear();
  expectAt(bubble->GetPoint(TopLeft), corner);

  Object& second = stage.world.templates.Instantiate("MessageBubble", stage.world.GetKept().GetRoot());
  auto& other = second.Need<IMessageBubbleView>();
  other.SetText({.Key = "ok_btn"});
  other.SetActiveArrow(false);
  const float width = other.GetPoint(CenterRight).x - other.GetPoint(CenterLeft).x;
  other.SetArrow(0);
  bubble->Attach(other, CenterRight);
  expectAt(other.GetPoint(CenterLeft), bubble->GetPoint(CenterRight));
  EXPECT_NEAR(other.GetPoint(CenterRight).x - bubble->GetPoint(CenterRight).x, width, 0.001);
  bubble->Attach(other, TopLeft, 0.1f);
  expectAt(other.GetPoint(BottomRight), bubble->GetPoint(TopLeft) + Vec2{-0.1f, 0.1f});
}

TEST_F(BubbleTest, BurstsOnceAndComesAgain) {
  bubble->PlayHide();
  bubble->PlayHide();
  EXPECT_EQ(effects.count, 1);
  EXPECT_FALSE(view->IsActive());
  Task<> again = bubble->PlayAppear();
  EXPECT_TRUE(view->IsActive());
}

}  // namespace
}  // namespace game::ui
