#include <gtest/gtest.h>

#include "engine/ui/button.hpp"
#include "game/core/api/game_scene_objects.hpp"
#include "game/level/api/hud.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/lobby/installers.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::lobby {
namespace {

TEST(LevelEntries, LeaveTapsToWhatIsLookedForBehindThem) {
  level::LevelStage stage;
  stage.StartLevel({"pot", "jar"});
  auto& pot = stage.GetItem(0);
  pot.GetObject().Add<Pane>();
  Object& button = stage.Build(
      R"(<object name="button" size="200 200"><GoalsFirst/><Image takesTouches="true"/><Button/></object>)");
  int clicks = 0;
  auto heard = button.Need<Button>().Clicked().Subscribe([&] { ++clicks; });
  stage.Frame();
  stage.Tap(button);
  EXPECT_TRUE(pot.IsFound());
  EXPECT_EQ(clicks, 0);
  stage.Tap(button);
  EXPECT_EQ(clicks, 1) << "nothing is left behind it";
}

struct Calendar final : Implements<ILevelButton> {
  std::string_view GetTemplate() const override { return "Sign"; }
  bool IsActive() const override { return true; }
  const Property<bool>& IsMarked() const override { return isMarked; }
  bool& IsUnfolded() override { return isUnfolded; }
  Property<bool> isMarked{false};
  bool isUnfolded = false;
};

struct Hud final : Implements<level::IHudFacade> {
  explicit Hud(Object& area) : area(area) {}
  Object& GetSafeArea() const override { return area; }
  Object& GetValuablesAreaTransform() const override { return area; }
  Object& GetTimerAreaTransform() const override { return area; }
  float GetTopHudPanelWithUnsafeAreaHeightPercentage() const override { return 0; }
  float GetBottomHudPanelWithUnsafeAreaHeightPercentage() const override { return 0; }
  Object& area;
};

TEST(LevelEntries, AreThereWhileSomethingWaitsAndStepAside) {
  level::LevelStage stage;
  Calendar calendar;
  tutorials::TutorialEvents lessons;
  stage.project.BindInstance(lessons).Interfaces();
  stage.project.BindInstance(calendar).Interfaces();
  stage.project.Install<EntriesInstaller>();
  Hud hud(stage.canvas);
  const auto enterLevel = [&] {
    stage.project.Get<core::IGameSceneAdditionalObjectsCreationService>().TryCreate(hud);
    stage.RunFrames(30);
    return stage.world.FindByName("FoldingSign");
  };
  const auto isFolded = [&] { return stage.world.FindByName("panel")->transform.GetAnchoredPosition().x > 200; };
  EXPECT_FALSE(enterLevel()) << "it has nothing to say";
  calendar.isMarked.Set(true);
  ASSERT_TRUE(enterLevel());
  EXPECT_FALSE(isFolded());
  stage.RunFrames(300);
  EXPECT_TRUE(isFolded());
  stage.world.FindByName("handle")->Find<Button>()->Click();
  stage.RunFrames(30);
  EXPECT_FALSE(isFolded());
  stage.RunFrames(300);
  EXPECT_TRUE(isFolded()) << "also when it was unfolded by hand";
  calendar.isMarked.Set(false);
  EXPECT_FALSE(enterLevel());
}

}  // namespace
}  // namespace game::lobby
