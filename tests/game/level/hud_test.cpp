#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "engine/ui/text.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/api/meta_items.hpp"
#include "game/level/factory/gameplay_assets_provider.hpp"
#include "game/level/finds/found_objects_mediator.hpp"
#include "game/level/hud/appearance_fade.hpp"
#include "game/level/hud/current_goals.hpp"
#include "game/level/hud/goal_tooltip.hpp"
#include "game/level/hud/goal_view.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "game/ui/tooltips/ui_tooltip.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/always_quiet.hpp"

namespace game::level {
namespace {

class GoalsPanelTest : public testing::Test {
 protected:
  GoalsPanelTest() {
    stage.project.BindInstance(assets).Interfaces();
    auto& strip = stage.Build(R"(
      <object name="panel" size="2000 400">
        <object name="strip" size="700 240">
          <CurrentGoals scrollRect="." bubbles=".."/><Image/>
          <ScrollView content="content" horizontal="true" vertical="false"/>
          <object name="content" anchor="left" pivot="0 0.5"/>
        </object>
      </object>)");
    panel = &strip;
    goals = strip.Find<ICurrentGoals>();
  }

  static HiddenObjectProgressDTO Goal(const std::string& name, int current, int target) {
    return {data::HiddenObjectConfig(name), {current, target}};
  }
  /// From left to right; what is complete has a mark.
  std::string Read() {
    stage.RunFrames(90);
    auto views = panel->FindAll<GoalView>();
    std::ranges::sort(views, {}, [](auto* view) { return view->GetTransform().GetPosition().x; });
    std::string text;
    for (auto* view : views) text += view->GetObjectName() + (view->IsCompleted() ? "! " : " ");
    return text;
  }
  void Tap(int index) { stage.Tap(panel->FindAll<GoalView>().at(index)->GetObject()); }
  std::string ReadBubble() {
    Object* bubble = panel->FindByName("BubbleNameView");
    return bubble ? bubble->Find<Text>()->GetText() : "";
  }

  LevelStage stage;
  Catalogue catalogue = Catalogue::Read(GetContentFolder());
  Assets loaded{stage.world, catalogue};
  GameplayAssetsProvider assets{loaded};
  Object* panel;
  ICurrentGoals* goals;
};

TEST_F(GoalsPanelTest, WhatIsFoundGoesToTheEnd) {
  goals->Setup({Goal("bucket", 2, 2), Goal("cat", 0, 1), Goal("kite", 1, 3)});
  EXPECT_EQ(Read(), "cat kite bucket! ");
  goals->UpdateGoalProgress(Goal("kite", 2, 3));
  EXPECT_EQ(Read(), "cat kite bucket! ");
  goals->UpdateGoalProgress(Goal("cat", 1, 1));
  EXPECT_EQ(Read(), "kite bucket! cat! ");
  EXPECT_EQ(goals->ScrollToTarget("unknown"), nullptr);

  goals->Setup({Goal("pig", 0, 1), Goal("cow", 0, 1), Goal("dog", 0, 1)});
  goals->UpdateGoalProgress(Goal("pig", 1, 1));
  goals->UpdateGoalProgress(Goal("cow", 1, 1));
  EXPECT_EQ(Read(), "dog pig! cow! ") << "also when one follows while the other is still on its way";
}

TEST_F(GoalsPanelTest, TwoFindsCountInWhateverOrderTheyArrive) {
  stage.StartLevel({"kite", "kite"});
  auto& finds = stage.Add("flights", panel).Add<FoundObjectsMediator>();
  finds.Setup({Goal("kite", 0, 2)});
  finds.ShowFoundObject(stage.GetItem(0), Goal("kite", 1, 2), false, false);
  finds.ShowFoundObject(stage.GetItem(1), Goal("kite", 2, 2), false, true);
  EXPECT_EQ(Read(), "kite! ");
}

TEST_F(GoalsPanelTest, AFoundItemHasItsGoalInView) {
  goals->Setup({Goal("bucket", 0, 1), Goal("cat", 0, 1), Goal("kite", 0, 1), Goal("pig", 0, 1), Goal("cow", 0, 1)});
  Object& strip = *panel->FindChild("strip");
  for (auto name : {"cow", "bucket", "kite"}) {
    Object* goal = goals->ScrollToTarget(name);
    stage.RunFrames(60);
    float x = strip.transform.ToLocal(goal->transform.GetPosition()).x;
    EXPECT_LT(std::abs(x) + 100, 350) << name;
  }
}

TEST_F(GoalsPanelTest, WhatIsLeftComesBackIntoView) {
  goals->Setup({Goal("bucket", 0, 1), Goal("cat", 0, 1), Goal("kite", 0, 1), Goal("pig", 0, 1), Goal("cow", 0, 1)});
  Object& strip = *panel->FindChild("strip");
  Object& bucket = *goals->ScrollToTarget("bucket");
  for (auto name : {"cow", "pig", "kite", "cat"}) goals->ScrollToTarget(name);
  goals->ScrollToTarget("cow");
  stage.RunFrames(60);
  EXPECT_GT(std::abs(strip.transform.ToLocal(bucket.transform.GetPosition()).x) + 100, 350);
  for (auto name : {"cow", "pig", "kite", "cat"}) goals->UpdateGoalProgress(Goal(name, 1, 1));
  stage.RunFrames(120);
  EXPECT_LT(std::abs(strip.transform.ToLocal(bucket.transform.GetPosition()).x) + 100, 350);
}

TEST_F(GoalsPanelTest, ShowsAgainWhatThePlayerLookedAt) {
  goals->Setup({Goal("bucket", 0, 1), Goal("cat", 0, 1), Goal("kite", 0, 3), Goal("pig", 0, 1), Goal("cow", 0, 1),
                Goal("dog", 0, 1), Goal("hen", 0, 1)});
  stage.RunFrames(60);
  auto& strip = *panel->Find<ScrollView>();
  const auto getOffset = [&] {
    return strip.GetHorizontalPosition() *
           (strip.GetContent().transform.GetSize().x - strip.GetTransform().GetSize().x);
  };
  const auto find = [&](const std::string& name, int count, int all) {
    goals->ScrollToTarget(name);
    stage.RunFrames(60);
    goals->UpdateGoalProgress(Goal(name, count, all));
    stage.RunFrames(90);
    return std::lround(getOffset());
  };
  EXPECT_EQ(find("hen", 1, 1), 0) << "the first ones";
  strip.SetHorizontalPosition(1);
  goals->UpdateGoalProgress(Goal("kite", 1, 3));
  stage.RunFrames(90);
  const long end = std::lround(getOffset());
  EXPECT_EQ(find("kite", 2, 3), end) << "or wherever else";
  EXPECT_EQ(find("bucket", 1, 1), end - 230) << "the others close up";

  goals->Setup({Goal("bucket", 0, 1), Goal("cat", 0, 1), Goal("kite", 0, 1), Goal("pig", 0, 2), Goal("hen", 0, 2)});
  goals->ScrollToTarget("hen");
  stage.RunFrames(60);
  goals->UpdateGoalProgress(Goal("hen", 1, 2));
  stage.RunFrames(48);
  EXPECT_GT(getOffset(), 0) << "the strip is on its way back";
  EXPECT_EQ(find("pig", 1, 2), 0) << "also when the next thing is found meanwhile";
}

TEST_F(GoalsPanelTest, ATapShowsOneName) {
  goals->Setup({Goal("bucket", 0, 1), Goal("cat", 0, 1), Goal("kite", 0, 1), Goal("pig", 0, 1)});
  Read();
  Tap(0);
  EXPECT_EQ(ReadBubble(), "Bucket");
  Tap(0);
  EXPECT_EQ(ReadBubble(), "");
  Tap(0);
  Tap(1);
  EXPECT_EQ(ReadBubble(), "Cat");
  goals->ScrollToTarget("pig");
  stage.RunFrames(10);
  EXPECT_EQ(ReadBubble(), "") << "it doesn't stay behind when its goal moves";
  Tap(2);
  stage.RunFrames(200);
  EXPECT_EQ(ReadBubble(), "");
}

TEST(GoalsPanel, IsOutOfTheWayUntilTheNextLevel) {
  LevelStage stage;
  Object& panel = stage.Build(R"(
      <object name="panel" size="900 400">
        <GoalsPanelHideAndShow handle="handle" arrow="handle"/>
        <object name="handle" size="100 100"><Image/><Button/></object>
      </object>)");
  panel.SetParent(&stage.mediator->GetObject());
  auto click = [&] {
    panel.Find<Button>()->Click();
    stage.RunFrames(30);
    return panel.transform.GetAnchoredPosition().y;
  };
  EXPECT_GT(click(), 200);
  EXPECT_EQ(click(), 0);
  click();
  stage.StartLevel({"bucket"});
  stage.RunFrames(30);
  EXPECT_EQ(panel.transform.GetAnchoredPosition().y, 0);
}

TEST(GoalsPanel, TakesItsHandleAlongThoughACloseUpWasOpen) {
  LevelStage stage;
  Object& panel = stage.Build(R"(
      <object name="panel" size="900 400">
        <GoalsPanelHideAndShow handle="handle" arrow="handle"/>
        <object name="handle" size="100 100"><Image/><Button/><AppearanceFade way="1"/></object>
      </object>)");
  Object& handle = *panel.FindByName("handle");
  auto& appearance = handle.Need<AppearanceFade>();
  appearance.AnimateShow();
  stage.RunFrames(30);
  handle.Need<Button>().Click();
  stage.RunFrames(30);
  const Vec2 place = handle.transform.GetAnchoredPosition();
  appearance.AnimateHide();
  stage.RunFrames(30);
  EXPECT_FALSE(handle.IsActive());
  appearance.AnimateShow();
  stage.RunFrames(30);
  EXPECT_EQ(handle.transform.GetAnchoredPosition(), place);
}

TEST(GoalTooltip, ShowsByItselfThreeTimesAndGoesWithATouch) {
  LevelStage stage;
  stage.project.BindInstance(stage.preferences).Self();
  Object& tooltip = stage.Build(R"(
      <object name="tooltip"><GoalTooltipView container="bubble" rows="bubble" timers="timers"/>
        <object name="bubble"/><object name="timers"/>
      </object>)");
  tooltip.SetParent(&stage.mediator->GetObject());
  auto read = [&] {
    stage.RunFrames(30);
    auto* amount = tooltip.FindByName("amount");
    return amount ? amount->Need<Text>().GetText() : "";
  };
  for (auto expected : {"0/3", "0/3", "0/3", ""}) {
    stage.StartLevel({"bucket", "cat", "hat"});
    EXPECT_EQ(read(), expected);
    stage.Touch(TouchPhase::Began, {5, 5});
    stage.Touch(TouchPhase::Ended, {5, 5});
    EXPECT_EQ(read(), "");
  }
  stage.GetItem(0).ForceFind();
  tooltip.Need<GoalTooltipView>().EnableForSeconds(3);
  EXPECT_EQ(read(), "1/3");
  stage.GetItem(1).ForceFind();
  EXPECT_EQ(read(), "2/3") << "it counts along";
  stage.RunFrames(240);
  EXPECT_EQ(read(), "");
}

struct Ticket final : Extends<Component, IMetaItem> {
  std::optional<MetaItemDescription> Describe() const override {
    return MetaItemDescription{.Kind = MetaItemKind::Ticket, .Title = {"please_wait"}, .Description = "please_wait"};
  }
};

struct Collectible final : Extends<Component, IMetaItem> {
  std::optional<MetaItemDescription> Describe() const override {
    return MetaItemDescription{.Order = order, .Title = {"please_wait"}, .Description = GetObject().GetName()};
  }
  int order = 0;
};

struct MetaItems : testing::Test {
  Object& Build() {
    stage.project.BindInstance(quiet).Interfaces();
    stage.project.BindInstance(once).Interfaces();
    stage.project.BindInstance(tooltip).Interfaces();
    return stage.Build(R"(<object name="signs" size="190 0"><MetaItemsIndicators/></object>)");
  }

  LevelStage stage;
  ui::AlwaysQuiet quiet;
  Saved<tutorials::OneTimeEventsUserModel> saved;
  tutorials::OneTimeEventsProvider once{saved, stage.saves};
  ui::UITooltip tooltip{stage.world, stage.screen, stage.input};
  Object& signs = Build();
};

TEST_F(MetaItems, AreAnnouncedUntilTheyAreTaken) {
  Object& item = stage.Add("item");
  item.Add<Collectible>();
  stage.Add("star").Add<Collectible>().order = 1;
  stage.StartLevel({"bucket"});
  stage.RunFrames(180);
  ASSERT_TRUE(signs.FindChild("collectible"));
  item.SetActive(false);
  stage.broker.Publish(MessageCollectionItemFound{"item"});
  stage.RunFrames(90);
  EXPECT_FALSE(signs.FindChild("collectible")) << "it wasn't about the star";
}

TEST_F(MetaItems, WaitUntilTheirSignsCanBeSeen) {
  stage.Add("ticket").Add<Ticket>();
  stage.StartLevel({"bucket"});
  signs.SetActive(false);  // a close-up is open
  stage.RunFrames(180);
  EXPECT_FALSE(tooltip.IsVisible().Get());
  signs.SetActive(true);
  stage.RunFrames(60);
  EXPECT_TRUE(tooltip.IsVisible().Get());
}

TEST_F(MetaItems, ExplainThemselvesOnceInALife) {
  stage.Add("ticket").Add<Ticket>();
  for (bool isNew : {true, false}) {
    stage.StartLevel({"bucket"});
    stage.RunFrames(180);
    EXPECT_TRUE(signs.FindChild("ticket"));
    EXPECT_EQ(tooltip.IsVisible().Get(), isNew);
    tooltip.Hide();
    stage.RunFrames(240);
  }

  for (int taps : {3, 1, 2}) {
    SCOPED_TRACE(taps);
    for (int i = 0; i < taps; ++i) {
      signs.FindChild("ticket")->Need<Button>().Click();
      stage.RunFrames(9);
    }
    stage.RunFrames(30);
    EXPECT_EQ(tooltip.IsVisible().Get(), taps == 1) << "one explains it again";
    EXPECT_EQ(signs.FindChild("ticket") == nullptr, taps == 2) << "two send it away";
    tooltip.Hide();
  }
}

}  // namespace
}  // namespace game::level
