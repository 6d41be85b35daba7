#include <gtest/gtest.h>

#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/ui/image.hpp"
#include "game/tutorials/stage/tutorial_stage.hpp"
#include "game/ui/api/vfx_player.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::tutorials {
namespace {

struct NoEffects final : Implements<ui::IVFXPlayer> {
  void Play(ui::VFXEffect, Vec2, Vec2) override {}
};

/// Somebody in the world, on ground that hears all taps, and a button on the HUD.
struct StageTest : testing::Test {
  StageTest() {
    stage.world.templates.AddFolder("content/templates");
    stage.project.BindInstance(stage.texts).Interfaces();
    stage.project.BindInstance(effects).Interfaces();
    stage.project.BindInstance(events).Self().Interfaces();
    Object& world = stage.world.GetKept().GetRoot();
    ground.Add<BoxCollider>().size = {100, 100};
    hud.SetLayer(SortingLayer::HUD);
    tutorial = stage.world.templates.Instantiate("TutorialStage", hud.GetObject()).Get<ITutorialStage>();
    figure = world.AddChild("figure");
    figure->transform.SetPosition({2, 3});
    figure->Add<SortingGroup>().SetOrder(7);
    Object& body = figure->AddChild("body");
    body.Add<SpriteRenderer>().SetSprite(FindSprite("ui/white"));
    body.Get<SpriteRenderer>()->SetSize({1, 1});
    button = hud.GetObject().AddChild("button");
    button->transform.MakeRect();
    button->transform.SetPosition({-300, 0});
    button->Add<Image>().SetSprite(FindSprite("ui/white"));
  }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 0.05) stage.Frame(0.05);
  }
  /// What answers a touch of the figure, of the button, and of the ground.
  std::string GetTouched() {
    std::string names;
    for (const Vec2 pixel : {stage.camera->WorldToScreen({2, 3}), stage.screen.GetPoint(*button), Vec2{100, 100}})
      names += stage.renderer.FindAt(pixel).object->GetName() + " ";
    return names;
  }
  Sorting GetSorting() const { return figure->Get<SortingGroup>()->GetSorting(); }

  UiStage stage;
  NoEffects effects;
  TutorialEvents events;
  Object& ground = stage.Add("ground");
  Canvas& hud = stage.AddCanvas("hud", CanvasMode::Camera);
  Ref<ITutorialStage> tutorial;
  Ref<Object> figure, button;
};

TEST_F(StageTest, OnlyWhatIsLiftedCanBeSeenAndTouched) {
  EXPECT_EQ(GetTouched(), "ground button ground ");
  {
    auto first = tutorial->Darken({figure});
    EXPECT_TRUE(events.IsTutorialActive());
    EXPECT_EQ(GetSorting(), (Sorting{SortingLayer::HUDTutor, 7})) << "it keeps its order among the lifted";
    EXPECT_EQ(GetTouched(), "ground colour colour ");
    auto second = tutorial->Darken({figure, button});
    EXPECT_EQ(GetTouched(), "ground button colour ");
    first.Hide();
    EXPECT_EQ(GetTouched(), "ground button colour ") << "the second still lifts both";
    EXPECT_TRUE(events.IsTutorialActive());
  }
  EXPECT_FALSE(events.IsTutorialActive());
  EXPECT_EQ(GetTouched(), "ground button ground ") << "at once, also while it gets bright";
  Pass(1);
  EXPECT_EQ(GetSorting(), (Sorting{SortingLayer::Default, 7}));
}

TEST_F(StageTest, LessonsLeaveTheirTargetToThePlayer) {
  auto lesson = tutorial->Teach({"please_wait", button});
  Pass(0.5);
  EXPECT_EQ(GetTouched(), "colour button colour ");
  lesson = tutorial->Teach({"please_wait"});
  EXPECT_TRUE(events.IsTutorialActive());
  EXPECT_EQ(GetTouched(), "ground button ground ") << "one that waits for nothing locks nothing";
  lesson = tutorial->Teach({"please_wait", button});
  button->SetActive(false);
  Pass(0.5);
  EXPECT_EQ(GetTouched(), "ground ground ground ") << "nobody waits for what has gone";
  lesson.Hide(), lesson.Hide();
  EXPECT_FALSE(events.IsTutorialActive());
}

TEST_F(StageTest, GoesOnWithWhateverHasGoneMeanwhile) {
  auto darkness = tutorial->Darken({figure});
  auto words = tutorial->Say("please_wait", {0, 100});
  auto hand = tutorial->PointAt(*button);
  Pass(0.3);
  EXPECT_EQ(GetTouched(), "ground colour colour ");
  figure->SetActive(false);
  EXPECT_EQ(GetTouched(), "ground button ground ") << "nobody is locked out by what can't be seen";
  figure->DestroyNow(), button->DestroyNow();
  Pass(0.3);
  hud.GetObject().DestroyNow();
  Pass(0.1);
  EXPECT_FALSE(events.IsTutorialActive());
  darkness.Hide(), words.Hide(), hand.Hide();
}

}  // namespace
}  // namespace game::tutorials
