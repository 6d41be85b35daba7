#include <gtest/gtest.h>

#include "game/boosters/api/messages.hpp"
#include "game/boosters/stock/player_resources_storage.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/fixtures.hpp"

namespace game::tutorials {
namespace {

using enum boosters::BoosterType;

/// Notes what the player is told.
class NotedLessons final : public Extends<Component, ITutorialStage, boosters::IBoostersProcessor> {
 public:
  Shown Teach(Lesson lesson) override {
    told += lesson.Text + " ";
    return {};
  }
  Task<> TeachUntilRead(Lesson lesson) override {
    told += lesson.Text + " ";
    co_return;
  }
  Shown Darken(std::vector<Ref<Object>>, float) override { return {}; }
  Shown Say(std::string, Vec2) override { return {}; }
  Shown PointAt(Vec2) override { return {}; }
  Shown PointAt(Object&) override { return {}; }
  bool CompassIsActiveAndNoInnerLocationOpened() const override { return false; }
  Object* FindButtonOf(boosters::BoosterType) const override { return &GetObject(); }

  std::string told;
};

struct LessonsStage : level::LevelStage {
  explicit LessonsStage(std::string_view lessons) {
    project.BindInstance(quiet).Interfaces();
    project.BindInstance(steps).Interfaces();
    project.BindInstance(stock).Interfaces();
    project.BindInstance(lessonEvents).Self().Interfaces();
    project.Bind<boosters::PlayerResourcesStorage>().Interfaces();
    project.Bind<LevelLesson::Services>().Self();
    noted = &Add("tutorial").Add<NotedLessons>();
    Build(fmt::format(R"(<object name="Lessons">{}</object>)", lessons)).SetParent(&mediator->GetObject());
  }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 0.1) Frame(0.1);
  }

  ui::AlwaysQuiet quiet;
  Saved<TutorialsStepsProgress> steps;
  Saved<boosters::PlayerResourcesStorage::Stock> stock;
  TutorialEvents lessonEvents;
  NotedLessons* noted = nullptr;
};

TEST(Lessons, HelpWhoeverFindsNothing) {
  struct Case {
    std::string_view name;
    int episode;
    double idleSeconds;
    bool hasTakenHelp, shines;
    std::string_view told;
  };
  for (const auto& [name, episode, idleSeconds, hasTakenHelp, shines, told] : {
           Case{"looks around", 1, 13, false, false, ""},
           Case{"finds nothing", 1, 20, false, true, ""},
           Case{"finds nothing for long", 1, 33, false, true, "tutorial_booster "},
           Case{"knows the lens", 1, 33, true, true, ""},
           Case{"finds nothing in the second level", 2, 33, false, true, "tutorial_booster "},
           Case{"finds nothing in the third", 3, 33, false, false, ""},
       }) {
    SCOPED_TRACE(name);
    LessonsStage stage("<SoftTutorial/><TutorialBooster/>");
    stage.steps.data.HasBoosterDone = hasTakenHelp;
    stage.StartLevel({"key", "lamp"}, {level::GameModeType::Classic, "countryside", episode});
    stage.Pass(idleSeconds);
    EXPECT_EQ(stage.world.FindByName("SoftTutorialThing") != nullptr, shines);
    EXPECT_EQ(stage.noted->told, told);

    stage.GetItem(0).ForceFind();
    stage.Pass(5);
    EXPECT_FALSE(stage.world.FindByName("SoftTutorialThing")) << "any find ends it";
  }
}

TEST(Lessons, SayOnceWhatToDoWithAHelper) {
  LessonsStage stage("<TutorialBoosterFirstUsage/>");
  stage.StartLevel({"key"});
  const auto use = [&](boosters::BoosterType booster) {
    stage.noted->told.clear();
    stage.broker.Publish(boosters::MessageBoosterUsage{data::RewardBooster(booster, 1)});
    stage.Pass(1);
    return stage.noted->told;
  };
  {
    const TutorialEvents::Guard isTaught(stage.lessonEvents);
    EXPECT_EQ(use(Ufo), "") << "one thing at a time";
  }
  EXPECT_EQ(use(Ufo), "tut_booster_first_usage_ufo ");
  EXPECT_EQ(use(Ufo), "");
  EXPECT_EQ(use(Search), "tut_booster_first_usage_hint ");
  EXPECT_EQ(stage.saves.count, 2);
}

}  // namespace
}  // namespace game::tutorials
