#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/motion.hpp"
#include "game/boosters/wrong_tap/wrong_tap.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/finds/found_objects_mediator.hpp"
#include "game/level/halves/found_in_both.hpp"
#include "game/level/windows/level_complete_windows.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/all_levels.hpp"
#include "tests/support/captured_log.hpp"

namespace game::level {
namespace {

const std::vector<std::string> kItems{"key", "lamp", "key", "cup"};

std::string GetGoals(LevelStage& stage) {
  std::string text;
  for (auto& goal : stage.mediator->GetAllHiddenObjects().GetGoalsData())
    text += fmt::format("{} {} ", goal.HiddenObjectConfig.ImageName, goal.Progress.GetTextProgress());
  return text;
}

TEST(Level, CountsEachFindOnceAndSavesIt) {
  LevelStage stage;
  stage.StartLevel(kItems);
  EXPECT_EQ(GetGoals(stage), "key 0/2 lamp 0/1 cup 0/1 ");

  std::vector<int> told;
  auto heard = stage.broker.Receive<MessageItemFound>().Subscribe(
      [&](const MessageItemFound& found) { told.push_back(found.FoundItemsSinceLevelStarted); });
  PointerEvent tap;
  stage.GetItem(2).OnClick(tap);
  stage.GetItem(2).OnClick(tap);
  stage.GetItem(2).ForceFind();
  EXPECT_EQ(GetGoals(stage), "key 1/2 lamp 0/1 cup 0/1 ");
  EXPECT_EQ(told, std::vector{1});
  EXPECT_EQ(stage.GetProgress().SeasonsProgress.FindSeason("countryside")->FoundIndexes, std::vector{2});
  EXPECT_EQ(stage.saves.localCount, 1);
  EXPECT_FALSE(stage.GetItem(2).GetObject().IsActive());
}

TEST(Level, SomeItemsDisappearInTheirOwnWay) {
  LevelStage stage;
  Object& root = stage.Build(R"(
      <object name="episode">
        <Episode/><LevelAllHiddenObjects/>
        <object name="tapped">
          <HiddenObject imageName="frog"/><HiddenObjectDisappearBehaviourAnimator animationTrigger="Tap_2"/>
          <Animator><state name="Sits"/><state name="Leaps"/><change to="Leaps" when="Tap_2"/></Animator>
        </object>
        <object name="pulled">
          <HiddenObject imageName="frog"/><HiddenObjectDisappearBehaviourAnimator animationTrigger="Tap_2"/>
          <Animator><state name="Sits"/><state name="Leaps"/><change to="Leaps" when="Tap_2"/></Animator>
        </object>
        <object name="still"><HiddenObject imageName="frog"/><HiddenObjectDisappearBehaviourAnimator/></object>
      </object>)");
  root.SetParent(&stage.mediator->GetObject());
  root.Need<LevelAllHiddenObjects>().InitAllObjects();
  stage.mediator->StartLevel(root.Need<Episode>(), nullptr);
  auto& tapped = root.FindChild("tapped")->Need<HiddenObject>();
  tapped.ForceFind();
  StepMotion(0.02f);
  EXPECT_TRUE(tapped.GetObject().IsActive());
  EXPECT_EQ(tapped.GetObject().Need<Animator>().GetState(), "Leaps");

  root.FindChild("pulled")->Need<HiddenObject>().FindWithMagnet();
  EXPECT_FALSE(root.FindChild("pulled")->IsActive());
  CapturedLog log;
  root.FindChild("still")->Need<HiddenObject>().ForceFind();
  EXPECT_FALSE(root.FindChild("still")->IsActive());
}

TEST(Level, RestoresWhatWasFoundBefore) {
  LevelStage stage;
  stage.GetProgress().SeasonsProgress.FindSeason("countryside")->FoundIndexes = {3, 0, 99, -1, 3};
  std::vector<int> told;
  auto heard = stage.broker.Receive<MessageItemFound>().Subscribe(
      [&](const MessageItemFound& found) { told.push_back(found.FoundItemsSinceLevelStarted); });
  stage.StartLevel(kItems);
  EXPECT_EQ(GetGoals(stage), "key 1/2 lamp 0/1 cup 1/1 ");
  EXPECT_EQ(stage.mediator->GetAllHiddenObjects().GetNotFoundObjects().size(), 2);
  stage.GetItem(1).ForceFind();
  EXPECT_EQ(told, std::vector{1});
}

TEST(Level, WhatIsFoundInOneHalfIsFoundInBoth) {
  for (bool isAbove : {true, false}) {
    LevelStage stage;
    stage.GetProgress().SeasonsProgress.FindSeason("countryside")->FoundIndexes = {2};
    Object& root = stage.Build(R"(
        <object name="episode">
          <Episode/><LevelAllHiddenObjects/><DuplicateAllHiddenObjects bottom="bottom"/><FoundSpotObjectsMediator/>
          <object name="top">
            <object name="0"><HiddenObject imageName="key"/></object>
            <object name="1"><HiddenObject imageName="key"/></object>
            <object name="2"><HiddenObject imageName="cup"/></object>
          </object>
          <object name="bottom"/>
        </object>)");
    root.SetParent(&stage.mediator->GetObject());
    root.Need<Episode>().EpisodeSettings = {GameModeType::Classic, "countryside", 1};
    root.Need<LevelAllHiddenObjects>().InitAllObjects();
    stage.mediator->StartLevel(root.Need<Episode>(), nullptr);
    EXPECT_EQ(GetGoals(stage), "key 0/2 cup 1/1 ");

    auto& copies = root.Need<DuplicateAllHiddenObjects>();
    auto *top = copies.TopHiddenObjectWith(0), *bottom = copies.BottomHiddenObjectWith(0);
    for (auto* copy : {isAbove ? top : bottom, top, bottom}) copy->ForceFind();
    EXPECT_EQ(GetGoals(stage), "key 1/2 cup 1/1 ") << "two fingers find it once";
    EXPECT_EQ(stage.GetProgress().SeasonsProgress.FindSeason("countryside")->FoundIndexes, (std::vector{2, 0}));
    EXPECT_EQ(stage.mediator->GetAllHiddenObjects().GetNotFoundObjects().size(), 1);
    for (auto* half : {"top", "bottom"}) {
      std::string left;
      for (auto& child : root.FindChild(half)->GetChildren())
        if (child->IsActive()) left += child->GetName() + " ";
      EXPECT_EQ(left, "1 SpotCircle SpotCircle ") << half;
    }
  }
}

TEST(Level, IsCompletedOnce) {
  LevelStage stage;
  int completions = 0;
  auto heard = stage.broker.Receive<MessageEpisodeCompleted>().Subscribe([&](auto&) { ++completions; });
  stage.StartLevel(kItems);
  stage.RunFrames(2);
  for (int i = 0; i < 4; ++i) {
    EXPECT_EQ(completions, 0);
    stage.GetItem(i).ForceFind();
  }
  stage.mediator->CompleteLevel();
  EXPECT_EQ(completions, 1);
  auto* season = stage.GetProgress().SeasonsProgress.FindSeason("countryside");
  EXPECT_EQ(season->GetRecentEpisodeNumber(), 2);
  EXPECT_TRUE(season->FoundIndexes.empty());
  EXPECT_EQ(stage.saves.count, 1);

  // The next level can be completed too.
  stage.StartLevel(kItems, {GameModeType::Classic, "countryside", 2});
  stage.mediator->CompleteLevel();
  EXPECT_EQ(completions, 2);
  EXPECT_TRUE(stage.GetProgress().IsSeasonWithIDUnlocked("fireside"));
}

TEST(Level, CompletesByItselfWhenAllWasFoundBefore) {
  LevelStage stage;
  stage.GetProgress().SeasonsProgress.FindSeason("countryside")->FoundIndexes = {0, 1, 2, 3};
  stage.StartLevel(kItems);
  EXPECT_EQ(stage.GetProgress().RecentEpisodeInSeason("countryside"), 1);
  stage.RunFrames(2);
  EXPECT_EQ(stage.GetProgress().RecentEpisodeInSeason("countryside"), 2);
}

TEST(Level, OpensItsWindowASecondAfterTheLastFind) {
  LevelStage stage;
  stage.StartLevel(kItems);
  stage.mediator->CompleteLevel();
  EXPECT_TRUE(stage.lock.IsLocked());
  stage.RunFrames(9, 0.1);
  EXPECT_TRUE(stage.windows.opened.empty());
  stage.RunFrames(2, 0.1);
  EXPECT_EQ(stage.windows.opened, std::vector<std::string>{"UIWindowLevelComplete"});
  EXPECT_FALSE(std::any_cast<LevelCompletePayload>(stage.windows.payload).IsNextSeasonWasUnlockedBeforeCompletion);
  EXPECT_FALSE(stage.lock.IsLocked()) << "a window locks them itself while it opens";
}

TEST(Level, TouchesComeBackWhenTheWindowCantOpen) {
  LevelStage stage;
  stage.StartLevel(kItems);
  stage.windows.isBusy = true;
  stage.mediator->CompleteLevel();
  stage.RunFrames(50, 0.1);
  EXPECT_FALSE(stage.lock.IsLocked());
}

TEST(Level, TouchesComeBackWhenTheSceneEndsBeforeTheWindowOpens) {
  LevelStage stage;
  stage.StartLevel(kItems);
  stage.mediator->CompleteLevel();
  ASSERT_TRUE(stage.lock.IsLocked());
  stage.mediator->GetObject().DestroyNow();
  EXPECT_FALSE(stage.lock.IsLocked());
}

/// Fails at every occasion.
class FailingPart final : public Extends<Component, ILevelStartListener, ICorrectItemFoundListener> {
 public:
  void OnLevelStarted() override { throw std::runtime_error("start"); }
  void OnCorrectFound(IHiddenObject&) override { throw std::runtime_error("find"); }
};

TEST(Level, OneFailingPartDoesntStopTheOthers) {
  static int errors;
  errors = 0;
  auto* before = OnUnhandledError([](std::exception_ptr, std::string_view) { ++errors; });
  {
    LevelStage stage;
    stage.Add("failing", &stage.mediator->GetObject()).Add<FailingPart>();
    stage.StartLevel({"key"});
    stage.GetItem(0).ForceFind();
    EXPECT_EQ(stage.GetProgress().RecentEpisodeInSeason("countryside"), 2);
  }
  OnUnhandledError(before);
  EXPECT_EQ(errors, 2);
}

/// One goal, noted.
class TestGoals final : public Extends<Component, ICurrentGoals> {
 public:
  void Setup(const std::vector<HiddenObjectProgressDTO>&) override {}
  Object* ScrollToTarget(std::string_view) override { return &GetObject(); }
  void UpdateGoalProgress(const HiddenObjectProgressDTO& goal) override { reached += goal.Progress.GetTextProgress(); }
  void HideName() override {}
  std::string reached;
};

TEST(Level, AFoundItemFliesToItsGoal) {
  LevelStage stage;
  Object& hud = stage.AddCanvas("HUD", CanvasMode::Overlay, {}, &stage.mediator->GetObject()).GetObject();
  Object& goal = stage.Add("goal", &hud);
  goal.transform.MakeRect();
  goal.transform.SetPosition({500, -900, 0});
  auto& goals = goal.Add<TestGoals>();
  Object& flights = stage.Add("flights", &hud);
  flights.transform.MakeRect();
  flights.Add<FoundObjectsMediator>();

  stage.StartLevel({"key", "key"});
  stage.GetItem(0).GetTransform().SetPosition({2, 1, 0});
  stage.GetItem(0).ForceFind();
  Ref<Object> copy = flights.FindChild("key");
  ASSERT_TRUE(copy);
  EXPECT_LT((stage.Find(*copy) - stage.screen.GetPoint(stage.GetItem(0).GetObject())).Length(), 1);
  Vec2 last;
  for (int i = 0; i < 120 && copy; ++i) {
    last = copy->transform.GetPosition();
    EXPECT_EQ(goals.reached, "");
    stage.Frame();
  }
  EXPECT_FALSE(copy);
  EXPECT_LT((last - Vec2(goal.transform.GetPosition())).Length(), 30);
  EXPECT_EQ(goals.reached, "1/2");

  stage.GetItem(1).ForceFind();
  stage.camera->GetTransform().SetPosition({100, 0, 0});
  stage.Frame();
  EXPECT_LT(hud.GetChildren().back()->transform.GetPosition().x, -5000) << "its name leaves the screen with its place";
  stage.StartLevel({"key", "key"});
  stage.RunFrames(120);
  EXPECT_EQ(goals.reached, "1/2") << "what the level before found doesn't count in the next";
}

/// Everything that a level asks for has to be there, and to answer a finger.
TEST(Level, EveryGoalOfEveryLevelCanBeTouched) {
  LevelStage stage;
  stage.screen.SetSize({2732, 2048});
  stage.camera->SetSize(10.24f);
  for (auto& name : AddAllLevels(stage.world)) {
    Object& level = stage.world.templates.Instantiate(name, stage.mediator->GetObject());
    auto items = level.FindAll<HiddenObject>();
    EXPECT_GE(items.size(), name.starts_with("Internal") ? 3u : 12u) << name;
    for (auto* item : items) {
      EXPECT_GT(FindSprite("items/" + item->GetID()).GetSize().x, 1) << item->GetID();
      EXPECT_NE(stage.texts.GetLocalizationTextByKey(item->GetID()), item->GetID());
      Vec2 middle = stage.screen.GetPoint(item->GetObject());
      int touched = 0;
      for (float x = -90; x <= 90; x += 10)
        for (float y = -90; y <= 90; y += 10)
          touched += stage.renderer.FindAt(middle + Vec2{x, y}).object == &item->GetObject();
      EXPECT_GT(touched, 20) << name << ": " << item->GetID();
    }
    level.DestroyNow();
  }
}

/// The one of the game, with its picture.
Object& StartFirstLevel(LevelStage& stage) {
  stage.world.templates.AddFolder(GetContentFolder() / "levels");
  Object& level = stage.world.templates.Instantiate("Classic_1_1", stage.mediator->GetObject());
  level.Find<LevelAllHiddenObjects>()->InitAllObjects();
  stage.mediator->StartLevel(level.Need<Episode>(), nullptr);
  return level;
}

TEST(Level, TapsFindAndMissAndDragsDoNeither) {
  LevelStage stage;
  int misses = 0;
  auto heard = stage.broker.Receive<boosters::MessageMisclick>().Subscribe([&](auto&) { ++misses; });
  auto* bucket = StartFirstLevel(stage).Find<HiddenObject>();
  Vec2 place = stage.screen.GetPoint(bucket->GetObject());
  auto drag = [&](Vec2 from, Vec2 to) {
    stage.Touch(TouchPhase::Began, from);
    stage.Touch(TouchPhase::Moved, to);
    stage.Touch(TouchPhase::Ended, to);
  };

  drag(place, place + Vec2{40, 0});
  EXPECT_FALSE(bucket->IsFound());
  drag({300, 300}, {340, 300});
  EXPECT_EQ(misses, 0);
  drag(place, place + Vec2{4, 2});
  EXPECT_TRUE(bucket->IsFound());
  EXPECT_EQ(misses, 0);
  drag(place, place);
  EXPECT_EQ(misses, 1);
}

TEST(Level, AFingerThatRestsWhileAnotherDragsIsNoTap) {
  LevelStage stage;
  auto* bucket = StartFirstLevel(stage).Find<HiddenObject>();
  Vec2 place = stage.screen.GetPoint(bucket->GetObject());
  auto touch = [&](int finger, TouchPhase phase, Vec2 at) {
    stage.input.Add({finger, phase, at});
    stage.Frame();
  };
  for (bool restsFirst : {true, false}) {
    if (restsFirst) touch(1, TouchPhase::Began, place);
    touch(2, TouchPhase::Began, {300, 300});
    touch(2, TouchPhase::Moved, {400, 300});
    if (!restsFirst) touch(1, TouchPhase::Began, place);
    touch(2, TouchPhase::Ended, {400, 300});
    touch(1, TouchPhase::Ended, place);
    EXPECT_FALSE(bucket->IsFound());
  }
  touch(1, TouchPhase::Began, place);
  touch(2, TouchPhase::Began, {300, 300});
  touch(1, TouchPhase::Ended, place);
  EXPECT_TRUE(bucket->IsFound()) << "two thumbs may tap at once";
}

TEST(Level, BoostersFindWhatIsNear) {
  LevelStage stage;
  stage.StartLevel({"a", "b", "c", "d"});
  for (int i = 0; float x : {3.0f, 0.5f, -1.5f, 9.0f}) stage.GetItem(i++).GetTransform().SetLocalPosition({x, 0, 0});
  auto& all = stage.mediator->GetAllHiddenObjects();
  auto& eye = stage.camera->GetTransform();
  using boosters::BoosterType;
  EXPECT_EQ(all.FindNearestForCompassOrSearch(eye, BoosterType::Compass, 0)->GetID(), "b");
  EXPECT_EQ(all.FindNearestForCompassOrSearch(eye, BoosterType::Search, 2)->GetID(), "c")
      << "the last of the near ones";
  EXPECT_EQ(all.FindNearestHiddenObject(eye, 0, {&stage.GetItem(1)})->GetID(), "c");
  std::string nearest;
  for (auto* object : all.FindNearestStaticOrProducedObjectsOfCount(eye, 3)) nearest += object->GetID();
  EXPECT_EQ(nearest, "bca");
  EXPECT_TRUE(all.FindNearestStaticOrProducedObjectsOfCount(eye, -1).empty());
  EXPECT_EQ(all.FindNearestStaticOrProducedObjectsOfCount(eye, 9).size(), 4);
}

}  // namespace
}  // namespace game::level
