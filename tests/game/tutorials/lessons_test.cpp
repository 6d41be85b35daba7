#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/boosters/stock/player_resources_storage.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/level/api/hud.hpp"
#include "game/shop/api/coin_market.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/tutorials/lessons/tutorial_controller.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "game/tutorials/lessons/tutorial_puzzles_is_finished_provider.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "tests/game/level/factory_stage.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/fixtures.hpp"

namespace game::tutorials {
namespace {

using enum boosters::BoosterType;

/// Notes what the player is told, and is whatever that is about.
class NotedLessons final : public Extends<Component, ITutorialStage, boosters::IBoostersProcessor, level::IHudFacade,
                                          level::ICameraOnLevelControl, shop::ICoinMarketShelf> {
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
  Object& GetSafeArea() const override { return GetObject(); }
  Object& GetValuablesAreaTransform() const override { return GetObject(); }
  Object& GetTimerAreaTransform() const override { return GetObject(); }
  float GetTopHudPanelWithUnsafeAreaHeightPercentage() const override { return 0; }
  float GetBottomHudPanelWithUnsafeAreaHeightPercentage() const override { return 0; }
  void EnableCameraFeatures() override {}
  void DisableCameraFeatures() override {}
  float GetCurrentZoomFactor() const override { return 1; }
  void ResetZoom() override {}
  void ScrollAndZoomToObject(const Transform& target) override { seen = target.GetPosition(); }
  const Signal<>& UserSwiped() const override { return never; }
  const Signal<>& UserZoomed() const override { return never; }
  Object* FindCardOf(boosters::BoosterType) const override { return isShopOpen ? &GetObject() : nullptr; }

  bool isShopOpen = false;
  Signal<> never;

  std::string told;
  Vec2 seen;
};

/// What else lessons ask about.
struct Neighbours final : Implements<boosters::IBoosterNews, shop::ICoinMarket, currencies::IRewardSpriteProvider> {
  bool HasNewBooster(const level::EpisodeSettings& level) const override { return level.EpisodeNumber == 5; }
  bool CanBuy(boosters::BoosterType) override { return true; }
  bool HasSold() const override { return hasSold; }
  Sprite GetSprite(const data::IReward&) const override { return {}; }
  bool TryDraw(const data::IReward&, Object&) const override { return false; }

  bool hasSold = false;
};

/// Lessons wait while the player touches the screen.
struct Quiet final : ui::AlwaysQuiet {
  Task<std::shared_ptr<void>> Wait() override {
    if (isTouched) co_await Until([this] { return !isTouched; });
    co_return nullptr;
  }
  bool isTouched = false;
};

struct LessonsStage : level::FactoryStage {
  explicit LessonsStage(std::string_view lessons) {
    project.BindInstance(quiet).Interfaces();
    project.BindInstance(steps).Interfaces();
    project.BindInstance(stock).Interfaces();
    project.BindInstance(lessonEvents).Self().Interfaces();
    project.BindInstance(neighbours).Interfaces();
    project.Bind<boosters::PlayerResourcesStorage>().Interfaces();
    project.Bind<TutorialController>().Interfaces();
    project.BindInstance(once).Interfaces();
    project.Bind<OneTimeEventsProvider>().Interfaces();
    project.Bind<TutorialPuzzlesIsFinishedProvider>().Interfaces();
    stock.data.TryChangeAmount(Search, 8);
    project.Bind<LevelLesson::Services>().Self();
    CreateFactory();
    noted = &Add("tutorial").Add<NotedLessons>();
    Build(fmt::format(R"(<object name="Lessons">{}</object>)", lessons)).SetParent(&mediator->GetObject());
  }
  /// The second level. All its things lie in boxes.
  Object& StartLevelWithBoxes(const std::vector<std::string>& things) {
    std::string boxes;
    for (auto& thing : things)
      boxes +=
          fmt::format(R"(<object name="box"><HiddenObjectProducer picture="picture"/><object name="picture" at="2 1"/>
          <object><HiddenObject imageName="{}"/></object></object>)",
                      thing);
    AddLevel(2, boxes);
    return Start(2);
  }
  /// The third level, whose shed has a ring in a box, and a coin in another one.
  Object& StartLevelWithShed() {
    AddLevel(3, R"(<object name="key"><HiddenObject imageName="key"/></object>
        <object name="Shed"><InternalLocationOpener locationName="Shed" tapMeEffect="call"/><object name="call"/></object>)");
    std::string puzzles;
    for (auto [thing, box] : {std::pair("ring", "box"), {"coin", "tin"}})
      puzzles += fmt::format(R"(<object><PuzzleFacade/><object name="{0}"><HiddenObject imageName="{0}"/></object>
        <object name="{1}"><TapBundle/><object name="stages"><object/><object/></object></object></object>)",
                             thing, box);
    AddTemplate("Internal_Shed_Classic_1_3", puzzles);
    return Start(3);
  }
  void Tap(Object& thing) {
    PointerEvent tap;
    thing.Need<IClickHandler>().OnClick(tap);
  }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 0.1) Frame(0.1);
  }

  Quiet quiet;
  Saved<TutorialsStepsProgress> steps;
  Saved<OneTimeEventsUserModel> once;
  Saved<boosters::PlayerResourcesStorage::Stock> stock;
  Neighbours neighbours;
  TutorialEvents lessonEvents;
  NotedLessons* noted = nullptr;
};

TEST(Lessons, FollowFromLevelProgressAndWhatIsKnown) {
  using enum level::GameModeType;
  struct Case {
    std::string_view name;
    level::EpisodeSettings level;
    int reached;
    bool hasFound;
    TutorialsStepsProgress known;
    std::string_view lessons;
  };
  const TutorialsStepsProgress nothing, gestures{.HasSwipeDone = true, .HasZoomDone = true},
      lens{.HasBoosterDone = true}, market{.HasCoinMarketDone = true}, shownThrice{.CoinMarketShownTimes = 3},
      fair{.TutorialEventMode = {.ShownEventsFirstEnter = {"WinterFair"}}};
  for (const auto& [name, level, reached, hasFound, known, lessons] : {
           Case{"somebody new", {Classic, "countryside", 1}, 1, false, nothing, "Static Gestures Thing Lens "},
           Case{"in the middle", {Classic, "countryside", 1}, 1, true, nothing, "Gestures Thing Lens "},
           Case{"who has dragged", {Classic, "countryside", 1}, 1, true, gestures, "Thing Lens "},
           Case{"the second level", {Classic, "countryside", 2}, 2, false, gestures, "Basket Thing BasketLeft Lens "},
           Case{"half of it", {Classic, "countryside", 2}, 2, true, gestures, "Thing BasketLeft Lens "},
           Case{"who has used a lens", {Classic, "countryside", 2}, 2, true, lens, "Thing BasketLeft "},
           Case{"the third level", {Classic, "countryside", 3}, 3, false, nothing, "CloseUp "},
           Case{"half of it", {Classic, "countryside", 3}, 3, true, nothing, "CloseUp "},
           Case{"who has left close-ups out", {Classic, "countryside", 4}, 4, false, nothing, "Market "},
           Case{"who knows the way", {Classic, "countryside", 4}, 4, false, shownThrice, ""},
           Case{"who has bought one", {Classic, "countryside", 4}, 4, false, market, ""},
           Case{"a level with a new helper", {Classic, "countryside", 5}, 5, false, nothing, ""},
           Case{"a level without one", {Classic, "countryside", 6}, 6, false, nothing, "Market "},
           Case{"once more", {Classic, "countryside", 1}, 6, false, nothing, "Gestures Thing Lens "},
           Case{"another mode", {Premium, "countryside", 1}, 6, false, nothing, ""},
           Case{"an event", {Event, "WinterFair", 1}, 6, false, nothing, "Event "},
           Case{"the same event", {Event, "WinterFair", 2}, 6, false, fair, ""},
       }) {
    SCOPED_TRACE(name);
    LessonsStage stage(R"(
      <object name="Static"><StaticItemsTutorial/></object>
      <object name="Gestures"><GestureTutorials/></object>
      <object name="Basket"><TutorialInteractiveItems/></object>
      <object name="CloseUp"><TutorialLocationItems/></object>
      <object name="Thing"><SoftTutorial/></object>
      <object name="BasketLeft"><TutorialLeftOnlyInteractiveItems/></object>
      <object name="Lens"><TutorialBooster/></object>
      <object name="Market"><TutorialCoinMarket/></object>
      <object name="Event"><EventTutorial/></object>)");
    stage.steps.data = known;
    stage.GetProgress().SetRecentEpisodeInSeason({Classic, "countryside", reached});
    if (hasFound) stage.GetProgress().AddFoundIndex("countryside", 0);
    stage.stock.data.TryChangeAmount(Search, -6);
    stage.StartLevel({"key", "lamp"}, level);
    std::string due;
    for (auto* lesson : stage.world.FindAll<LevelLesson>())
      if (lesson->IsDue()) due += lesson->GetObject().GetName() + " ";
    EXPECT_EQ(due, lessons);
  }
}

TEST(Lessons, LeadWhoeverRunsShortToTheMarketUntilTheyWereFollowed) {
  struct Case {
    std::string_view name;
    int level, lenses;
    bool opensShop;
    std::string_view told;
    bool isDone;
    bool hasSold = false;
  };
  for (const auto& [name, level, lenses, opensShop, told, isDone, hasSold] : {
           Case{"goes there", 4, 2, true, "coin_market_tutorial_1 coin_market_tutorial_2 ", true},
           Case{"taps elsewhere", 4, 2, false, "coin_market_tutorial_1 ", false},
           Case{"has enough lenses", 4, 4, false, "", false},
           Case{"has bought there", 4, 2, false, "", false, true},
           Case{"hears other news", 2, 2, false, "", false},
           Case{"uses the last lens", 2, 1, true, "coin_market_tutorial_1 coin_market_tutorial_2 ", true},
       }) {
    SCOPED_TRACE(name);
    LessonsStage stage("<TutorialCoinMarket/>");
    stage.neighbours.hasSold = hasSold;
    stage.stock.data.TryChangeAmount(Search, lenses - 8);
    stage.StartLevel({"key"}, {level::GameModeType::Classic, "countryside", level});
    stage.project.Get<boosters::IPlayerResourcesStorage>().Change(Search, -1);
    for (int touch = 0; touch < 2; ++touch) {
      stage.Pass(1);
      stage.Touch(TouchPhase::Began, {5, 5});
      stage.Touch(TouchPhase::Ended, {5, 5});
      stage.noted->isShopOpen = opensShop;
      stage.Pass(4);
    }
    EXPECT_EQ(stage.noted->told, told);
    EXPECT_EQ(stage.steps.data.HasCoinMarketDone, isDone);
  }
}

TEST(Lessons, ExplainTheClockOfAnEventOnce) {
  LessonsStage stage("<EventTutorial/>");
  for (int episode : {1, 2}) {
    stage.StartLevel({"key"}, {level::GameModeType::Event, "WinterFair", episode});
    stage.Pass(1);
    EXPECT_EQ(stage.noted->told, "tut_event_first_enter ");
  }
  EXPECT_EQ(stage.saves.count, 1);
}

TEST(Lessons, BeginByHandInAnyLevel) {
  LessonsStage stage("<SoftTutorial/><TutorialBooster/>");
  stage.StartLevel({"key"}, {level::GameModeType::Classic, "countryside", 6});
  for (auto* lesson : stage.world.FindAll<LevelLesson>()) lesson->Begin();
  stage.Pass(0.5);
  EXPECT_TRUE(stage.world.FindByName("SoftTutorialThing"));
  EXPECT_EQ(stage.noted->told, "tutorial_booster ");
}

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

TEST(Lessons, ShowOnlyThingsThatHoldSomethingNew) {
  for (const std::string second : {"cookie", "key"}) {
    SCOPED_TRACE(second);
    LessonsStage stage("<TutorialLeftOnlyInteractiveItems/>");
    Object& level = stage.StartLevelWithBoxes({"cookie", second});
    stage.Pass(12);
    EXPECT_EQ(stage.noted->told, "tutorial_producer ");
    EXPECT_EQ(stage.noted->seen, Vec2(2, 1));
    stage.Tap(*level.FindByName("box"));
    stage.Pass(2);
    level.FindAll<level::HiddenObject>(Search::All)[0]->ForceFind();
    stage.Pass(12);
    EXPECT_EQ(stage.noted->told, second == "key" ? "tutorial_producer tutorial_producer " : "tutorial_producer ");
  }
}

TEST(Lessons, ShowNothingThatWasEmptiedBeforeTheirTurn) {
  LessonsStage stage("<TutorialLeftOnlyInteractiveItems/>");
  Object& level = stage.StartLevelWithBoxes({"cookie"});
  stage.quiet.isTouched = true;
  stage.Pass(12);
  stage.Tap(*level.FindByName("box"));
  stage.Pass(2);
  stage.quiet.isTouched = false;
  stage.Pass(2);
  EXPECT_EQ(stage.noted->told, "") << "it would stay dark";
}

TEST(Lessons, EndWithTheCloseUp) {
  LessonsStage stage("<TutorialLocationItems/>");
  Object& level = stage.StartLevelWithShed();
  stage.Pass(1);
  stage.Tap(*level.FindByName("Shed"));
  stage.Pass(1);
  stage.Tap(*level.FindByName("box"));
  stage.Pass(0.3);
  level.Find<level::IInternalLocation>()->Close();
  stage.Pass(2);
  EXPECT_EQ(stage.noted->told, "tutorial_close_up tutorial_puzzle ");
}

TEST(Lessons, GiveNoHintToWhoeverIsQuicker) {
  LessonsStage stage("<TutorialLocationItems/>");
  Object& level = stage.StartLevelWithShed();
  stage.Tap(*level.FindByName("Shed"));
  stage.Pass(1);
  stage.Tap(*level.FindByName("box"));
  stage.Pass(0.5);
  stage.Tap(*level.FindByName("ring"));
  stage.Pass(2);
  EXPECT_TRUE(level.Find<level::IInternalLocation>()->CanUseHint());
}

TEST(Lessons, LeadToNoCloseUpThatIsCompleted) {
  LessonsStage stage("<TutorialLocationItems/>");
  stage.GetProgress().SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", 3});
  for (int thing : {1, 2}) stage.GetProgress().AddFoundIndex("countryside", thing);  // by a version without this lesson
  Object& level = stage.StartLevelWithShed();
  stage.Pass(1);
  EXPECT_TRUE(level.Find<level::IInternalLocationOpener>()->AllFound());
  EXPECT_EQ(stage.noted->told, "");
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

TEST(Lessons, SayNothingOfACircleThatCannotBeSeen) {
  LessonsStage stage("<TutorialBoosterFirstUsage/>");
  Object& level = stage.StartLevelWithShed();
  const auto useLens = [&] {
    stage.broker.Publish(boosters::MessageBoosterUsage{data::RewardBooster(Search, 1)});
    stage.Pass(1);
  };
  stage.Tap(*level.FindByName("Shed"));  // while the lens was still on its way
  useLens();
  EXPECT_EQ(stage.noted->told, "");
  level.Find<level::IInternalLocation>()->Close();
  useLens();
  EXPECT_EQ(stage.noted->told, "tut_booster_first_usage_hint ");
}

}  // namespace
}  // namespace game::tutorials
