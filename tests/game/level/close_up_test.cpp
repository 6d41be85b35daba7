#include <gtest/gtest.h>

#include "engine/motion/animator.hpp"
#include "engine/motion/motion.hpp"
#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "game/boosters/field/auto_collect.hpp"
#include "game/boosters/hint/circle_hint_factory.hpp"
#include "game/level/close_ups/internal_location.hpp"
#include "game/level/hud/level_goals.hpp"
#include "game/level/puzzles/drag_n_drop_bundle.hpp"
#include "game/level/puzzles/safe.hpp"
#include "game/level/puzzles/safe_code_panel.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "tests/game/level/factory_stage.hpp"
#include "tests/support/all_levels.hpp"
#include "tests/support/captured_log.hpp"

namespace game::level {
namespace {

/// Something to touch, a unit wide.
std::string Thing(std::string name, std::string components, std::string at = "0 0", std::string children = {}) {
  return fmt::format(R"(<object name="{}" at="{}"><SpriteRenderer/><BoxCollider size="1 1"/>{}{}</object>)", name, at,
                     components, children);
}
std::string Item(std::string name, std::string at = "0 0") {
  return Thing(name, fmt::format(R"(<HiddenObject imageName="{}"/>)", name), at);
}
std::string Step(std::string name, std::string component, std::string pieces = {}) {
  return fmt::format(R"(<object name="{}">{}<object name="stages">{}{}</object>{}</object>)", name, component,
                     Thing("before", ""), Thing("after", ""), pieces);
}
std::string Puzzle(std::string item, std::string steps, std::string attributes = {}) {
  return fmt::format(R"(<object name="puzzle"><PuzzleFacade {}/>{}{}</object>)", attributes, Item(item), steps);
}
std::string Opener(std::string name) {
  return Thing(name, fmt::format(R"(<InternalLocationOpener locationName="{}" tapMeEffect="call"/>)", name), "0 0",
               R"(<object name="call"/>)");
}

/// Active or not.
Object& In(Object& root, std::string_view name) { return *root.FindByName(name, Search::All); }

void Click(const Object& object) {
  PointerEvent event;
  object.Need<IClickHandler>().OnClick(event);
}

/// Hands that do nothing but point.
struct TestHands final : Implements<tutorials::IHandTutorialFactory> {
  Ref<Object> CreateEndlessTapHandAndFollow(ITransformPoint&, Object& parent) override {
    return hand = parent.AddChild("hand");
  }
  Ref<Object> CreateHandAtAndMoveByPath(std::vector<ITransformPoint*>, Object& parent) override {
    return hand = parent.AddChild("hand");
  }
  void DestroyHand() override { hand->DestroyNow(); }
  Ref<Object> hand;
};

struct CloseUps : testing::Test, FactoryStage {
  CloseUps() {
    project.BindInstance(hands).Interfaces();
    project.Bind<boosters::CircleHintFactory>().Interfaces();
    CreateFactory();
  }

  /// A level with a thing in the open, and such a close-up.
  InternalLocation& Enter(const std::string& content) {
    AddLevel(1, Item("key") + Opener("Shed"));
    AddTemplate("Internal_Shed_Classic_1_1", content);
    Object& begun = Start(1);
    Click(In(begun, "Shed"));
    RunFrames(2);
    return *begun.Find<InternalLocation>(Search::All);
  }
  HiddenObject& GetItem(InternalLocation& location, std::string name) {
    return In(location.GetObject(), name).Need<HiddenObject>();
  }

  TestHands hands;
};

TEST_F(CloseUps, KeepTheRestOfTheLevelWaiting) {
  AddLevel(1, Item("key") + Opener("Shed") + Opener("Tent"));
  for (auto* name : {"Shed", "Tent"})
    AddTemplate(fmt::format("Internal_{}_Classic_1_1", name), Item(name + std::string("-thing")));
  Object& begun = Start(1);
  EXPECT_EQ(CountItems(), 3);
  auto locations = begun.FindAll<InternalLocation>(Search::All);
  ASSERT_EQ(locations.size(), 2);
  Click(In(begun, "Shed"));
  Click(In(begun, "Tent"));
  EXPECT_TRUE(locations[0]->IsRunning());
  EXPECT_FALSE(locations[1]->IsRunning()) << "one is open already";
  Click(In(begun, "key"));
  EXPECT_FALSE(In(begun, "key").Need<HiddenObject>().IsFound());
  Click(In(begun, "Shed-thing"));
  EXPECT_TRUE(locations[0]->AllItemsFoundInThisLocation());
  EXPECT_TRUE(lock.IsLocked()) << "it celebrates";
  RunFrames(180);
  EXPECT_FALSE(lock.IsLocked());
  backKey.Press();
  EXPECT_FALSE(mediator->IsInternalLocationOpened());
  Click(In(begun, "Shed"));
  EXPECT_FALSE(locations[0]->IsRunning()) << "nothing is left in there";
  Click(In(begun, "key"));
  EXPECT_TRUE(In(begun, "key").Need<HiddenObject>().IsFound());
}

TEST_F(CloseUps, OpenForTapsButNotForDrags) {
  screen.SetSize({1440, 3120});
  AddLevel(1, "<EpisodeTapControl/>" + Opener("Shed"));
  AddTemplate("Internal_Shed_Classic_1_1", Item("key"));
  Object& begun = Start(1);
  const Vec2 place = screen.GetPoint(In(begun, "Shed"));
  for (const float way : {50, 30}) {
    Touch(TouchPhase::Began, place);
    Touch(TouchPhase::Ended, place + Vec2{way, 0});
    EXPECT_EQ(mediator->IsInternalLocationOpened(), way == 30);
  }
  const Vec2 close = Find(*begun.FindByName("close"));
  Touch(TouchPhase::Began, close);
  Touch(TouchPhase::Ended, close + Vec2{50, 0});
  EXPECT_FALSE(mediator->IsInternalLocationOpened()) << "a button doesn't mind";
}

TEST_F(CloseUps, LeadBackToWhatIsLeft) {
  for (int episode : {1, 2}) {
    AddLevel(episode, Opener("Shed") + (episode == 1 ? Item("key") : ""));
    AddTemplate(fmt::format("Internal_Shed_Classic_1_{}", episode), Item("rake"));
    Object& begun = Start(episode);
    Click(In(begun, "Shed"));
    Click(In(begun, "rake"));
    RunFrames(300);
    EXPECT_EQ(mediator->IsInternalLocationOpened(), episode == 2) << "where the level is won, nobody gives it up";
  }
}

TEST_F(CloseUps, ThatAreBrokenLeaveTheirLevelPlayable) {
  CapturedLog log;
  AddLevel(1, Item("key") + Opener("Missing") + Opener("Shed"));
  AddTemplate("Internal_Shed_Classic_1_1", Item("rake") + Puzzle("ring", Step("safe", R"(<Safe code="102"/>)")));
  Object& begun = Start(1);
  EXPECT_EQ(CountItems(), 2) << "what can't be reached doesn't count";
  auto& openers = mediator->GetAllHiddenObjects().GetInternalLocationOpeners();
  EXPECT_FALSE(openers[0]->GetInternalLocation());
  EXPECT_TRUE(openers[0]->AllFound());
  Click(In(begun, "Missing"));
  EXPECT_FALSE(mediator->IsInternalLocationOpened());
}

TEST_F(CloseUps, ShowWhatTapsSetFree) {
  auto& shed = Enter(Puzzle("ring", Step("box", R"(<TapBundle producingCount="2"/>)")));
  Object& box = In(shed.GetObject(), "box");
  auto& ring = GetItem(shed, "ring");
  Click(box);
  EXPECT_TRUE(box.FindPath("stages/before")->IsActive());
  RunFrames(60);
  EXPECT_FALSE(ring.IsRunning());
  Click(box);
  EXPECT_TRUE(box.FindPath("stages/after")->IsActive());
  RunFrames(60);
  EXPECT_TRUE(ring.IsRunning());
  ring.ForceFind();
  EXPECT_EQ(shed.GetTotalItemsFound(), 1);
}

TEST_F(CloseUps, ShowThePicturesBetweenTwoSteps) {
  std::string pictures;
  for (auto* name : {"0", "1", "2", "3", "4"}) pictures += Thing(name, "");
  auto& shed = Enter(Puzzle("ring", fmt::format(R"(<object name="drawer"><TapBundle producingCount="2"/>
      <object name="stages">{}</object></object>)",
                                                pictures)));
  Object& drawer = In(shed.GetObject(), "drawer");
  const auto getShown = [&] {
    std::string shown;
    for (auto& picture : drawer.FindChild("stages")->GetChildren())
      if (picture->IsActive()) shown += picture->GetName();
    return shown;
  };
  EXPECT_EQ(getShown(), "0");
  Click(drawer);
  EXPECT_EQ(getShown(), "1") << "it answers at once";
  RunFrames(30);
  EXPECT_EQ(getShown(), "2");
  Click(drawer);
  shed.Close();
  RunFrames(30);
  shed.Open();
  EXPECT_EQ(getShown(), "4");
}

TEST_F(CloseUps, TakeTheirCirclesAlongWhenTheyClose) {
  auto& shed = Enter(Item("rake"));
  world.scope.Start([&] { return GetItem(shed, "rake").GetMarkedWithHintBehaviour().MarkWithHint("Location_1"); });
  RunFrames(2);
  const auto* circle = world.FindByName("CircleHint");
  ASSERT_TRUE(circle);
  shed.Close();
  EXPECT_FALSE(circle->IsActiveInTree());
}

TEST_F(CloseUps, TakePiecesInTheirOrderAndWhereTheyBelong) {
  const std::string pieces =
      Thing("first", "<DragPuzzleSingleObject/>", "5 0") + Thing("second", "<DragPuzzleSingleObject/>", "-5 0");
  auto& shed = Enter(Puzzle("ring", Step("glass", "<DragNDropBundle/>", pieces)));
  auto drag = [&](const std::string& name, Vec2 by) {
    Object& piece = In(shed.GetObject(), name);
    PointerEvent event;
    piece.Need<IDragHandler>().OnDragBegin(event);
    piece.transform.SetLocalPosition(Vec2(piece.transform.GetLocalPosition()) + by);
    piece.Need<IDragHandler>().OnDragEnd(event);
    RunFrames(60);
    return !piece.IsActive();
  };
  EXPECT_FALSE(drag("second", {5, 0})) << "it isn't its turn";
  EXPECT_FALSE(drag("first", {0, 3}));
  EXPECT_EQ(In(shed.GetObject(), "first").transform.GetLocalPosition().x, 5) << "it is back";
  EXPECT_TRUE(drag("first", {-5, 0}));
  EXPECT_FALSE(GetItem(shed, "ring").IsRunning());
  EXPECT_TRUE(drag("second", {5, 0}));
  EXPECT_TRUE(GetItem(shed, "ring").IsRunning());
}

TEST_F(CloseUps, LetSomePiecesBePickedUpBeforeTheirTurn) {
  const std::string pieces = Thing("stone", "<DragPuzzleSingleObject/>") + Thing("pebble", "<DragPuzzleSingleObject/>");
  const std::string glass = R"(<DragNDropBundle dragsWithAlwaysEnabledColliders="stone"/>)";
  auto& shed = Enter(Puzzle("ring", Step("box", "<TapBundle/>") + Step("glass", glass, pieces)));
  auto& stone = In(shed.GetObject(), "stone");
  EXPECT_TRUE(stone.Need<Collider>().IsEnabled());
  EXPECT_FALSE(In(shed.GetObject(), "pebble").Need<Collider>().IsEnabled());
  const auto drop = [&] {
    PointerEvent event;
    stone.Need<IDragHandler>().OnDragBegin(event);
    stone.Need<IDragHandler>().OnDragEnd(event);
    RunFrames(60);
    return !stone.IsActive();
  };
  EXPECT_FALSE(drop()) << "the box comes first";
  Click(In(shed.GetObject(), "box"));
  EXPECT_TRUE(drop());
}

TEST_F(CloseUps, OpenTheirSafesToWhoeverKnowsTheCode) {
  auto& shed = Enter(
      Puzzle("gem", Step("safe", R"(<Safe code="12" codeImage="../code"/>)") + Thing("code", "<SafeCodeImage/>")));
  auto& safe = *shed.GetObject().Find<Safe>();
  const auto enter = [&](std::string_view code) {
    Click(safe.GetObject());
    auto keys = shed.GetObject().Find<SafeCodePanel>()->GetObject().FindPath("plate/keys")->GetChildren();
    for (char digit : code) keys[std::size_t(digit - '1')]->Need<Button>().Click();
  };
  shed.Hint();
  EXPECT_TRUE(hands.hand);
  enter("2");
  RunFrames(2);
  EXPECT_FALSE(hands.hand) << "it would lie over the keys";
  backKey.Press();
  RunFrames(2);
  EXPECT_TRUE(hands.hand) << "the player has paid for it";

  enter("21");
  RunFrames(60);
  EXPECT_FALSE(safe.IsSolved());
  backKey.Press();
  RunFrames(2);
  enter("12");
  backKey.Press();  // who is sure of it doesn't wait
  RunFrames(60);
  EXPECT_TRUE(safe.IsSolved());
  EXPECT_FALSE(hands.hand);
  EXPECT_TRUE(mediator->IsInternalLocationOpened());
}

TEST_F(CloseUps, PutAPieceBackWhenItsDemonstrationIsStopped) {
  auto& shed =
      Enter(Puzzle("ring", Step("glass", "<DragNDropBundle/>", Thing("stone", "<DragPuzzleSingleObject/>", "5 0"))));
  TokenSource source;
  auto help = shed.HintInteractableAll(source.GetToken());
  RunFrames(80);
  Object& stone = In(shed.GetObject(), "stone");
  EXPECT_LT(stone.transform.GetLocalPosition().x, 4.9f) << "it is on its way";
  source.Cancel();
  RunFrames(5);
  EXPECT_EQ(stone.transform.GetLocalPosition().x, 5);
  EXPECT_TRUE(stone.IsActive());
}

TEST_F(CloseUps, StandSolvedWhereTheirThingWasFoundBefore) {
  const std::string content =
      Puzzle("gem", Step("safe", R"(<Safe code="12" codeImage="../code"/>)") + Thing("code", "<SafeCodeImage/>"));
  auto& first = Enter(content);
  first.GetObject().Find<Safe>()->Open();
  RunFrames(60);
  GetItem(first, "gem").ForceFind();
  RunFrames(200);
  auto& again = *Start(1).Find<InternalLocation>(Search::All);
  EXPECT_TRUE(again.AllItemsFoundInThisLocation());
  EXPECT_TRUE(In(again.GetObject(), "safe").FindPath("stages/after")->IsActive());
}

TEST_F(CloseUps, AnimateTheStepsOfTheirPuzzles) {
  const std::string frog = R"(<object name="frog"><SpritesAnimator>
      <animation name="Tap1" fps="20" frames="ui/coin-icon, ui/gem-icon"/></SpritesAnimator></object>)";
  const std::string lid = R"(<object name="lid"><Animator>
      <state name="Shut"/><state name="Tap1"/><change to="Tap1" when="Tap1"/></Animator></object>)";
  auto& shed = Enter(Puzzle("ring", Step("urn", R"(<TapBundle producingCount="2"/>)", frog + lid + Thing("moss", "")),
                            R"(deactivateObjectsOnFound="urn/moss")"));
  Object& urn = In(shed.GetObject(), "urn");
  const auto expectTapped = [&] {
    StepMotion(0.02f);
    EXPECT_EQ(urn.Find<Animator>()->GetState(), "Tap1");
    EXPECT_EQ(In(urn, "frog").Need<SpriteRenderer>().GetSprite().GetName(), "gem-icon");
  };
  Click(urn);
  EXPECT_EQ(In(urn, "frog").Need<SpriteRenderer>().GetSprite().GetName(), "coin-icon");
  RunFrames(10);
  expectTapped();
  shed.Close();
  shed.Open();
  expectTapped();

  Click(urn);
  RunFrames(60);
  EXPECT_TRUE(In(urn, "moss").IsActive());
  Click(GetItem(shed, "ring").GetObject());
  EXPECT_FALSE(In(urn, "moss").IsActive());
}

/// Also proves that every puzzle of the game has a solution.
TEST_F(CloseUps, AreSolvedByWhoeverAsksForAllHints) {
  for (auto& season : seasons.seasons) season.EpisodesCount = 7;
  std::set<std::string> solved;
  for (auto& name : AddAllLevels(world)) {
    if (!name.starts_with("Classic_") || name.ends_with("_b")) continue;
    const std::string season(*data::TryGetSeasonID(name[8] - '0'));
    GetProgress().ClearFoundItemsAndHiddenBoostersIndexes(season);  // of the level before
    Object& begun = Start(name[10] - '0', season);
    for (auto* location : begun.FindAll<InternalLocation>(Search::All)) {
      location->Open();
      auto help = boosters::AutoCollectInternalLocation(location, lock);
      EXPECT_EQ(lock.IsLocked(), location->HasPuzzles()) << name;
      for (int frame = 0; frame < 4000 && !help.IsDone(); ++frame) Frame(1. / 20);
      EXPECT_TRUE(help.IsDone()) << name;
      EXPECT_FALSE(lock.IsLocked());
      EXPECT_FALSE(location->CanUseHint()) << name;
      location->Close();
      solved.insert(begun.GetName());
    }
  }
  EXPECT_EQ(solved.size(), 8);
}

TEST_F(CloseUps, ProducersLoseNothing) {
  AddLevel(1, Item("key") + R"(<object name="hat"><HiddenObjectProducer picture="picture"/>)" + Thing("picture", "") +
                  Item("rabbit", "1 0") + Item("rabbit", "2 0") + "</object>");
  Object& hat = In(Start(1), "hat");
  auto rabbits = hat.FindAll<HiddenObject>(Search::All);
  EXPECT_FALSE(rabbits[0]->IsRunning());
  Click(hat);
  RunFrames(60);
  EXPECT_TRUE(rabbits[0]->IsRunning());
  EXPECT_FALSE(rabbits[1]->IsRunning());
  Click(hat);
  hat.SetActive(false);  // before it has come out
  RunFrames(60);
  hat.SetActive(true);
  RunFrames(60);
  EXPECT_TRUE(rabbits[1]->IsRunning());
  Click(*rabbits[1]->GetObject().GetParent()->FindByName("rabbit"));
  EXPECT_TRUE(rabbits[0]->IsFound());
  EXPECT_TRUE(mediator->GetAllHiddenObjects().GetAllNotEmptyProducers().empty());

  Object& left = In(Start(1), "hat");
  const auto read = [&](GoalType type) {
    return GetGoalValue(mediator->GetAllHiddenObjects(), type).GetTextProgress();
  };
  EXPECT_EQ(read(GoalType::InteractiveObjects) + " " + read(GoalType::HiddenItems), "1/2 0/1");
  Click(left);
  RunFrames(60);
  EXPECT_TRUE(left.FindAll<HiddenObject>(Search::All)[1]->IsRunning());
  EXPECT_TRUE(mediator->GetAllHiddenObjects().GetAllNotEmptyProducers().empty());
}

TEST_F(CloseUps, ProducersAnswerAQuickTapThatHitsWhatFliesOutOfThem) {
  AddLevel(1, R"(<object name="hat"><HiddenObjectProducer picture="picture"/>)" + Thing("picture", "") +
                  Item("rabbit") + Item("dove") + "</object>");
  Object& hat = In(Start(1), "hat");
  Click(hat);
  RunFrames(20);
  Click(In(hat, "rabbit"));
  RunFrames(20);
  EXPECT_FALSE(In(hat, "rabbit").Need<HiddenObject>().IsFound());
  EXPECT_TRUE(In(hat, "dove").IsActive());
}

TEST_F(CloseUps, ThingsLandWhereTheyBelongThoughTheirPictureStillGrows) {
  const std::string running = R"(<HiddenObject imageName="mouse"/><HiddenObjectProducerMovement path="../way"/>)";
  auto& shed = Enter(R"(<object name="hat"><HiddenObjectProducer picture="picture"/>)" + Thing("picture", "") +
                     Item("rabbit", "3 -2") + Thing("mouse", running) +
                     R"(<object name="way"><Path/><object/><object at="-3 2"/></object></object>)");
  Object& hat = In(shed.GetObject(), "hat");
  Click(hat);
  Click(hat);
  RunFrames(60);
  EXPECT_EQ(Vec2(In(hat, "rabbit").transform.GetLocalPosition()), Vec2(3, -2));
  EXPECT_EQ(Vec2(In(hat, "mouse").transform.GetLocalPosition()), Vec2(-3, 2));
}

TEST_F(CloseUps, ProducersOpenAndLetThingsRunTheirWay) {
  const std::string rabbit = R"(<HiddenObject imageName="rabbit"/><HiddenObjectProducerMovement path="../way"/>
      <ProducingDecoratorToggleAnimation animation="ears"/>)";
  AddLevel(1,
           Item("key") + R"(<object name="burrow"><HiddenObjectProducer picture="picture"/>)" +
               Thing("picture",
                     R"(<Animator><state name="Shut"/><state name="Tap"/><change to="Tap" when="Tap"/></Animator>)") +
               Thing("rabbit", rabbit, "0 0",
                     R"(<object name="ears"><ClipPlayer clip="sway" playsAutomatically="false"/></object>)") +
               R"(<object name="way"><Path/><object at="1 1"/><object at="1 3"/><object at="4 3"/></object></object>)");
  Object& burrow = In(Start(1), "burrow");
  Object& thing = In(burrow, "rabbit");
  auto& ears = *thing.Find<ClipPlayer>(Search::All);
  EXPECT_EQ(burrow.Find<Animator>()->GetState(), "Shut");
  Click(burrow);
  RunFrames(20);
  StepMotion(0.02f);
  EXPECT_EQ(burrow.Find<Animator>()->GetState(), "Tap");
  EXPECT_TRUE(ears.IsPlaying());
  Click(thing);
  EXPECT_FALSE(thing.Need<HiddenObject>().IsFound()) << "it is still on its way";
  EXPECT_TRUE(thing.Need<Collider>().IsEnabled()) << "the tap was no wrong one";
  EXPECT_FALSE(thing.Need<HiddenObject>().CanBeShownByCompassOrClassic());
  RunFrames(20);
  EXPECT_EQ(Vec2(thing.transform.GetPosition()), Vec2(4, 3));
  EXPECT_FALSE(ears.IsPlaying());
  EXPECT_TRUE(thing.Need<HiddenObject>().CanBeShownByCompassOrClassic());
  Click(thing);
  EXPECT_TRUE(thing.Need<HiddenObject>().IsFound());
  burrow.SetActive(false);
  burrow.SetActive(true);
  EXPECT_EQ(burrow.Find<Animator>()->GetState(), "Tap");

  auto& left = *In(Start(1), "burrow").Find<Animator>();
  EXPECT_EQ(left.GetState(), "Tap");
  EXPECT_FALSE(left.IsEnabled());
}

TEST_F(CloseUps, ThingsOnTheirWayCatchNoTapsMeantForWhatLiesBehindThem) {
  const std::string running = R"(<HiddenObject imageName="mouse"/><HiddenObjectProducerMovement path="../way"/>)";
  AddLevel(
      1, Item("key", "2 0") + R"(<object name="hat"><HiddenObjectProducer picture="picture"/>)" + Thing("picture", "") +
             Thing("mouse", running) +
             R"(<object name="way"><Path durationOneSegment="1"/><object at="2 0"/><object at="2.2 0"/></object>)" +
             "</object>");
  Object& level = Start(1);
  Click(In(level, "hat"));
  RunFrames(20);
  const Vec2 pixel = camera->WorldToScreen({2, 0});
  Touch(TouchPhase::Began, pixel);
  Touch(TouchPhase::Ended, pixel);
  EXPECT_TRUE(In(level, "key").Need<HiddenObject>().IsFound());
  EXPECT_FALSE(In(level, "mouse").Need<HiddenObject>().IsFound());
}

TEST_F(CloseUps, ARatRunsOffThoughWhatItBroughtIsTaken) {
  const std::string cheese = R"(<HiddenObject imageName="cheese"/>
      <ProducingDecoratorRat animator="../rat" objectToMoveByPath="../rat" ratSelf="../rat" ratFinalPoint="../hole"/>)";
  AddLevel(1, Item("key") + R"(<object name="box"><HiddenObjectProducer picture="picture"/>)" + Thing("picture", "") +
                  Thing("cheese", cheese) +
                  R"(<object name="rat"><Animator/></object><object name="hole" at="5 1"/></object>)");
  Object& box = In(Start(1), "box");
  Click(box);
  RunFrames(60);
  Click(In(box, "cheese"));
  EXPECT_FALSE(In(box, "cheese").IsActive());
  RunFrames(180);
  EXPECT_EQ(Vec2(In(box, "rat").transform.GetPosition()), Vec2(5, 1));
}

}  // namespace
}  // namespace game::level
