#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/boosters/bar/boosters_group.hpp"
#include "game/boosters/field/field_of_boosters.hpp"
#include "game/boosters/hint/circle_hint_factory.hpp"
#include "game/boosters/stock/player_resources_storage.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "game/ui/api/window.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"

namespace game::boosters {
namespace {

using enum BoosterType;

/// A close-up that gives one hint.
class CloseUp final : public Extends<Component, level::IInternalLocation> {
 public:
  const std::string& GetLocationName() const override { return GetObject().GetName(); }
  bool AllItemsFoundInThisLocation() const override { return false; }
  int GetTotalItemsToFind() const override { return 1; }
  int GetTotalItemsFound() const override { return 0; }
  level::IHiddenObject* FindMarkedProducedObject() const override { return nullptr; }
  level::IHiddenObject* FindNotMarkedProducedObject() const override { return nullptr; }
  Vec2 GetFoundMarkersGroupPosition() const override { return {}; }
  Object& GetContentPoint() const override { return GetObject(); }
  void SetCloseIsActive(bool) override {}
  void Close() override {}
  Task<> ForceCompleteAsync() override { co_return; }
  bool HasPuzzles() const override { return true; }
  bool CanUseHint() const override { return !isHinted; }
  void Hint() override { isHinted = true; }
  Task<> HintInteractableAll(Token) override { co_return; }

  bool isHinted = false;
};

/// A booster that does what the test wants.
class TestBooster final : public Booster {
 public:
  BoosterType GetType() const override { return Magnet; }
  bool CanBeUsed() const override { return true; }

  bool fails = false;
  int uses = 0, ends = 0;

 private:
  Task<> Apply(Token) override {
    co_await NextFrame();
    if (fails) throw std::runtime_error("no magnet");
    ++uses;
  }
  void End() override { ++ends; }
  BOOST_DESCRIBE_CLASS(TestBooster, (Booster), (), (), ())
};
COMPONENT(TestBooster);

/// Notes that somebody wants to watch a video.
class TestOffer final : public Extends<Component, currencies::IPurchaseButton> {
 public:
  void SetModel(currencies::PurchaseModel) override {}
  void SetSpendAnimationSettings(const currencies::ItemSpendAnimationSettings&,
                                 currencies::MergeConflictResolveStrategy) override {}
  void PurchaseRequest() override { ++requests; }
  const Property<bool>& IsPurchaseAvailable() const override { return isAvailable; }
  const Signal<currencies::PurchaseRequestResult>& OnPurchaseRequestResult() const override { return result; }

  int requests = 0;
  Property<bool> isAvailable{true};
  Signal<currencies::PurchaseRequestResult> result;
  BOOST_DESCRIBE_CLASS(TestOffer, (), (), (), ())
};
COMPONENT(TestOffer);

class EmptyWindow final : public ui::Window {};

struct WaitingScreen final : Implements<ui::IWaitingScreenService> {
  bool IsOpen() const override { return isOpen; }
  void Open(ui::WaitingScreenConfiguration) override { isOpen = true; }
  void Close() override { isOpen = false; }
  bool isOpen = false;
};

struct Silence final : Implements<platform::IAudioEvents> {
  void PlayOneShot(std::string_view, float) override {}
  void StopOneShot() override {}
  void PlayAmbient(std::string_view) override {}
  void PauseAmbient() override {}
};

/// A level with a bar, whose boosters are all open but for the locks.
struct BarStage : level::LevelStage,
                  Implements<ui::IUITooltip, IBoosterRewardedLimitationProvider, IRewardedAdLimitationHandler,
                             tutorials::ITutorialPuzzlesIsFinishedProvider, currencies::IValuableFlights> {
  using Locks = std::vector<BoosterAccessProvider::Rule>;

  explicit BarStage(std::string_view boosters, Locks locks = {}) {
    rules.model.IsEnabled = !locks.empty();
    rules.model.ProgressionUnlockRules = std::move(locks);
    project.BindInstance(preferences).Self();
    project.BindInstance(stock).Interfaces();
    project.BindInstance(tutorials).Interfaces();
    project.BindInstance(events).Interfaces();
    project.BindInstance(rules).Interfaces();
    project.BindInstance(waitingScreen).Interfaces();
    project.BindInstance(settings).Self();
    project.BindInstance(silence).Interfaces();
    project.BindInstance(*this).Interfaces();
    project.Bind<CircleHintFactory>().Interfaces();
    project.Bind<PlayerResourcesStorage>().Interfaces();
    project.Bind<tutorials::OneTimeEventsProvider>().Interfaces();
    project.Bind<BoosterPurchaseListener>().Self();
    project.Bind<BoosterAccessProvider>().Self();
    for (auto type : {Search, Compass, Magnet, Magic, Lantern, SuperCompass, Ufo, ExtraMagic, Pepper})
      stock.data.TryChangeAmount(type, 2);
    Add("field", &mediator->GetObject()).Add<FieldOfBoosters>();
    bar = Build(fmt::format(R"(<object name="bar"><BoostersGroup field="field" wands="wands" extra="extra"/>
        <object name="field">{}</object><object name="wands"/><object name="extra"/></object>)",
                            boosters))
              .Need<BoostersGroup>();
    bar->GetObject().SetParent(&mediator->GetObject());
  }

  bool WasShown() const override { return knowsCloseUps; }
  bool NeedBeShownOnEpisode(const level::EpisodeSettings&) const override { return !knowsCloseUps; }
  void Show(ui::TooltipModel) override {}
  Task<> ShowForSeconds(ui::TooltipModel model, float, Token) override {
    told = model.Content.Key.Key;
    return {};
  }
  void Hide() override {}
  const Property<bool>& IsVisible() const override { return isVisible; }
  int GetLimitation(BoosterType) const override { return 1; }
  bool HasReachedLimitation(BoosterType, int) override { return !hasVideos; }
  void IncreaseShowCount(BoosterType, int, int) override {}
  std::shared_ptr<void> HoldBack(const currencies::Valuable&, int) override { return nullptr; }
  const Property<int>& GetHeldBack(const currencies::Valuable&) override { return flying; }
  void Fly(const currencies::Valuable&, int, const Object&) override {}

  BoosterButton& GetButton(BoosterType type) {
    return **std::ranges::find_if(bar->GetButtons(), [&](auto& button) { return button->GetType() == type; });
  }
  void Press(BoosterType type) { GetButton(type).GetObject().Need<Button>().Click(); }

  /// Two rabbits sit in a hat.
  Object& StartLevelWithHat() {
    Object& root = Build(R"(<object name="episode"><Episode/><LevelAllHiddenObjects/>
        <object name="hat" at="-5 0"><HiddenObjectProducer picture="picture"/><object name="picture"/>
          <object name="1" at="5 0"><SpriteRenderer sprite="ui/bag-icon"/><HiddenObject imageName="rabbit"/></object>
          <object name="2" at="99 0"><HiddenObject imageName="rabbit"/></object></object></object>)");
    root.SetParent(&mediator->GetObject());
    root.Need<level::LevelAllHiddenObjects>().InitAllObjects();
    mediator->StartLevel(root.Need<level::Episode>(), nullptr);
    Frame();
    return root;
  }
  void Tap(Object& hat) {
    PointerEvent tap;
    hat.Find<IClickHandler>()->OnClick(tap);
  }

  Saved<PlayerResourcesStorage::Stock> stock;
  Saved<tutorials::TutorialsStepsProgress> tutorials;
  Saved<tutorials::OneTimeEventsUserModel> events;
  Remote<BoosterUnlockRemoteConfig> rules;
  WaitingScreen waitingScreen;
  core::BuildSettings settings;
  Silence silence;
  Property<bool> isVisible;
  Property<int> flying;
  bool hasVideos = false, knowsCloseUps = false;
  std::string told;
  Ref<BoostersGroup> bar;
};

// Which booster can be used when, and what the player is told otherwise. The wands lie beside the others here.
TEST(Boosters, CanBeUsedWhereTheyHaveSomethingToDo) {
  struct State {
    std::string_view name;
    std::function<void(BarStage&, CloseUp&)> bring;
    /// Of those that can't be used.
    std::map<BoosterType, std::string_view> obstacles;
  };
  constexpr std::string_view kNothing = "_usage_tooltip", kAnother = "_uninteractable_tooltip";
  const auto hideAll = [](BarStage& stage) {
    for (auto* thing : stage.mediator->GetAllHiddenObjects().GetNotFoundObjects()) thing->HideImmediately();
  };
  const State kStates[]{
      {"things lie in sight", [](auto&...) {}, {{Magic, kNothing}, {ExtraMagic, kNothing}}},
      {"all have a circle",
       [](BarStage& stage, auto&) {
         for (auto* thing : stage.mediator->GetAllHiddenObjects().GetNotFoundObjects())
           stage.world.scope.Start([thing] { return thing->GetMarkedWithHintBehaviour().MarkWithHint("HUD"); });
       },
       {{Search, kNothing}, {Magic, kNothing}, {ExtraMagic, kNothing}}},
      {"nothing lies in sight",
       [&](BarStage& stage, auto&) { hideAll(stage); },
       {{Search, kNothing},
        {Magnet, kNothing},
        {Magic, kNothing},
        {Lantern, kNothing},
        {SuperCompass, kNothing},
        {Ufo, kNothing},
        {ExtraMagic, kNothing}}},
      {"the compass is at work",
       [](BarStage& stage, auto&) { stage.Press(Compass); },
       {{Search, kAnother},
        {Compass, kAnother},
        {Magnet, kAnother},
        {Magic, kNothing},
        {Lantern, kAnother},
        {SuperCompass, kAnother},
        {Ufo, kAnother},
        {ExtraMagic, kNothing},
        {Pepper, kAnother}}},
      {"a close-up is open",
       [](BarStage& stage, CloseUp& closeUp) { stage.mediator->OnInternalLocationOpened(closeUp); },
       {{Search, kNothing}, {Magnet, kNothing}, {Lantern, kNothing}, {SuperCompass, kNothing}, {Ufo, kNothing}}},
      {"a close-up has given its hint",
       [](BarStage& stage, CloseUp& closeUp) {
         stage.mediator->OnInternalLocationOpened(closeUp);
         closeUp.Hint();
       },
       {{Search, kNothing},
        {Magnet, kNothing},
        {Magic, kNothing},
        {Lantern, kNothing},
        {SuperCompass, kNothing},
        {Ufo, kNothing},
        {ExtraMagic, kNothing}}},
  };
  for (auto& state : kStates) {
    CapturedLog log;
    std::string boosters;
    for (auto type : {Search, Compass, Magnet, Magic, Lantern, SuperCompass, Ufo, ExtraMagic, Pepper})
      boosters += fmt::format(R"(<use template="BoosterButton"><{}Booster seconds="{}"/></use>)", EnumName(type),
                              type == Compass ? 30 : 0);
    BarStage stage(boosters);
    stage.StartLevel({"key", "lamp"});
    auto& closeUp = stage.Add("closeUp").Add<CloseUp>();
    stage.Frame();
    state.bring(stage, closeUp);
    stage.RunFrames(2);
    for (auto& button : stage.bar->GetButtons()) {
      const auto obstacle = state.obstacles.find(button->GetType());
      EXPECT_EQ(button->GetObstacle(), obstacle == state.obstacles.end() ? "" : obstacle->second)
          << EnumName(button->GetType()) << " when " << state.name;
    }
  }
}

TEST(Boosters, CostOneExactlyWhenTheyWork) {
  BarStage stage(R"(<use template="BoosterButton"><TestBooster seconds="10"/></use>)");
  stage.StartLevel({"key"});
  stage.Frame();
  auto& booster = dynamic_cast<TestBooster&>(stage.GetButton(Magnet).GetBooster());
  std::vector<BoosterType> announced;
  auto listening = stage.broker.Receive<MessageBoosterUsage>().Subscribe(
      [&](const MessageBoosterUsage& usage) { announced.push_back(usage.Booster.BoosterType); });

  booster.fails = true;
  {
    CapturedLog log;
    stage.Press(Magnet);
    EXPECT_EQ(stage.stock.data.GetAmount(Magnet), 1);
    stage.RunFrames(2);
    EXPECT_NE(log.GetText().find("no magnet"), std::string::npos);
  }
  EXPECT_EQ(stage.stock.data.GetAmount(Magnet), 2) << "it is given back";
  EXPECT_FALSE(stage.GetButton(Magnet).IsActivated());
  EXPECT_FALSE(stage.tutorials.data.HasBoosterDone);
  EXPECT_TRUE(announced.empty());

  booster.fails = false;
  stage.Press(Magnet);
  stage.Press(Magnet);
  stage.RunFrames(2);
  stage.Press(Magnet);
  stage.RunFrames(2);
  EXPECT_EQ(booster.uses, 1) << "two quick taps, and one while it works";
  EXPECT_EQ(stage.stock.data.GetAmount(Magnet), 1);
  EXPECT_TRUE(stage.tutorials.data.HasBoosterDone);
  EXPECT_EQ(announced, std::vector{Magnet});
}

TEST(Boosters, AreSpentWhenThePlayerLeavesMeanwhile) {
  BarStage stage(R"(<use template="BoosterButton"><TestBooster/></use>)");
  stage.StartLevel({"key"});
  stage.Frame();
  stage.Press(Magnet);
  stage.bar->GetObject().DestroyNow();
  EXPECT_EQ(stage.stock.data.GetAmount(Magnet), 1) << "it may have done its work already";
}

TEST(Boosters, LeadToWhatIsStillToBeFound) {
  for (const int found : {0, 1}) {
    BarStage stage(R"(<use template="BoosterButton"><SearchBooster/></use>)");
    stage.StartLevel({"key", "lamp"});
    stage.Frame();
    stage.Press(Search);
    stage.RunFrames(2);
    stage.GetItem(found).ForceFind();
    stage.RunFrames(15, 0.1);
    EXPECT_FALSE(stage.GetItem(found).GetMarkedWithHintBehaviour().IsMarkedWithHint()) << found;
    EXPECT_TRUE(stage.GetItem(1 - found).GetMarkedWithHintBehaviour().IsMarkedWithHint()) << found;
  }
}

TEST(Boosters, ComeBackWhereNothingIsLeftToPointAt) {
  BarStage stage(R"(<use template="BoosterButton"><SearchBooster/></use>)");
  stage.StartLevel({"key", "lamp"});
  stage.Frame();
  auto& mark = stage.GetItem(0).GetMarkedWithHintBehaviour();
  stage.world.scope.Start([&] { return mark.MarkWithHint("HUD"); });
  const CapturedLog log;
  stage.Press(Search);
  stage.RunFrames(2);
  stage.GetItem(1).ForceFind();
  stage.RunFrames(15, 0.1);
  EXPECT_EQ(stage.stock.data.GetAmount(Search), 2) << "it is given back";
  EXPECT_NE(log.GetText().find("[INFO]"), std::string::npos) << "and that is no fault: " << log.GetText();
}

TEST(Boosters, LeadToWhatHoldsAThing) {
  BarStage stage(R"(<use template="BoosterButton"><SearchBooster/></use>)");
  Object& hat = *stage.StartLevelWithHat().FindByName("hat");
  stage.Press(Search);
  stage.RunFrames(35);
  EXPECT_EQ(Vec2(stage.world.FindByName("Lens")->transform.GetPosition()), Vec2(hat.transform.GetPosition()));
}

TEST(Boosters, LeaveNoCircleInTheAirWhereAThingFliesOut) {
  BarStage stage(R"(<use template="BoosterButton"><SearchBooster/></use>)");
  Object& root = stage.StartLevelWithHat();
  stage.Press(Search);
  stage.RunFrames(10);
  stage.Tap(root);
  stage.RunFrames(90);
  EXPECT_TRUE(root.Find<level::IHiddenObjectProducer>()->GetMarkedWithHintBehaviour().IsMarkedWithHint())
      << "there is another one inside";
}

TEST(Boosters, LeaveNobodyAWayOutOfAWonLevel) {
  BarStage stage(R"(<use template="BoosterButton"><MagnetBooster/></use>)");
  stage.StartLevel({"key", "lamp"});
  stage.Frame();
  stage.Press(Magnet);
  stage.RunFrames(15, 0.1);
  EXPECT_EQ(stage.GetProgress().RecentEpisodeInSeason("countryside"), 2);
  EXPECT_TRUE(stage.windows.opened.empty()) << "the player still looks at what was found last";
  EXPECT_TRUE(stage.lock.IsLocked());
}

TEST(Boosters, KeepTheirTimeWhileSomethingElseIsOpen) {
  BarStage stage(R"(<use template="BoosterButton"><TestBooster seconds="2"/></use>)");
  stage.StartLevel({"key"});
  stage.Frame();
  auto& button = stage.GetButton(Magnet);
  auto& booster = dynamic_cast<TestBooster&>(button.GetBooster());
  auto& closeUp = stage.Add("closeUp").Add<CloseUp>();
  EmptyWindow window;
  stage.Press(Magnet);
  stage.RunFrames(2);
  booster.ends = 0;

  stage.windows.topmost = &window;
  stage.RunFrames(30, 0.1);
  stage.mediator->OnInternalLocationOpened(closeUp);
  stage.windows.topmost = nullptr;
  stage.RunFrames(30, 0.1);
  EXPECT_TRUE(button.IsActivated()) << "the close-up is still open";
  stage.mediator->OnInternalLocationClosed(closeUp);
  stage.waitingScreen.isOpen = true;
  stage.RunFrames(30, 0.1);
  stage.waitingScreen.isOpen = false;
  stage.RunFrames(10, 0.1);
  EXPECT_TRUE(button.IsActivated());
  EXPECT_EQ(booster.ends, 0);
  stage.RunFrames(15, 0.1);
  EXPECT_FALSE(button.IsActivated());
  EXPECT_EQ(booster.ends, 1);
}

TEST(Boosters, LeaveNoCircleAroundWhatTheCompassPointedAt) {
  BarStage stage(R"(<use template="BoosterButton"><CompassBooster seconds="2"/></use>)");
  Object& root = stage.StartLevelWithHat();
  auto& hat = *root.Find<level::IHiddenObjectProducer>();
  stage.Press(Compass);
  stage.RunFrames(2);
  EXPECT_TRUE(hat.GetMarkedWithHintBehaviour().IsMarkedWithHint());

  stage.Tap(root);
  stage.RunFrames(10, 0.1);
  EXPECT_FALSE(hat.GetMarkedWithHintBehaviour().IsMarkedWithHint()) << "it points at what came out";
  stage.RunFrames(20, 0.1);
  EXPECT_FALSE(stage.GetButton(Compass).IsActivated());
  EXPECT_FALSE(hat.GetMarkedWithHintBehaviour().IsMarkedWithHint());
}

TEST(Boosters, LightAllPicturesOfAThing) {
  BarStage stage(R"(<use template="BoosterButton"><LanternBooster seconds="10"/></use>)");
  stage.StartLevel({"robot"});
  struct Part {
    std::string_view sprite;
    int order;
    float alpha;
  };
  Object& thing = stage.GetItem(0).GetObject();
  thing.GetOrAdd<SpriteRenderer>().SetSprite(FindSprite("ui/bag-icon"));
  for (auto& [sprite, order, alpha] :
       {Part{"ui/coin-icon", 0, 1}, {"ui/chest-icon", 0, 0}, {"ui/glow", -1, 1}, {"ui/gift-icon", 1, 1}}) {
    auto& part = stage.Add("part", &thing).Add<SpriteRenderer>();
    part.SetSprite(FindSprite(sprite));
    part.SetColor({1, 1, 1, alpha});
    part.SetOrder(order);
  }
  stage.Frame();
  stage.Press(Lantern);
  stage.RunFrames(2);
  const auto& ray = *stage.world.FindByName("RayEffect");
  std::string lit;
  for (auto& picture : ray.GetChildren())
    if (const Sprite& sprite = picture->Need<SpriteRenderer>().GetSprite(); sprite && picture->GetName() == "thing")
      lit += sprite.GetName() + " ";
  EXPECT_EQ(lit, "glow bag-icon coin-icon ") << "neither what can't be seen, nor what lies in front";
}

TEST(Boosters, LightWhatIsStillOnItsWay) {
  BarStage stage(R"(<use template="BoosterButton"><LanternBooster seconds="10"/></use>)");
  Object& root = stage.StartLevelWithHat();
  stage.Tap(root);
  stage.RunFrames(3, 0.1);
  stage.Press(Lantern);
  stage.RunFrames(10, 0.1);
  const Rect rabbit = root.FindByName("1")->Need<SpriteRenderer>().GetWorldBounds();
  const Rect lit = stage.world.FindByName("RayEffect")->GetChildren().back()->Need<SpriteRenderer>().GetWorldBounds();
  EXPECT_NEAR(lit.Center().x, rabbit.Center().x, 0.01);
  EXPECT_NEAR(lit.Width(), rabbit.Width(), 0.01);
}

TEST(Boosters, CanBeUsedWhileTheyFlyToTheirButton) {
  BarStage stage(R"(<use template="BoosterButton"><TestBooster/></use>)");
  stage.StartLevel({"key"});
  stage.flying.Set(2);
  stage.Frame();
  stage.Press(Magnet);
  stage.RunFrames(2);
  EXPECT_EQ(stage.stock.data.GetAmount(Magnet), 1);
  EXPECT_EQ(stage.GetButton(Magnet).GetObject().FindPath("amount/text")->Need<Text>().GetText(), "0");
}

TEST(Boosters, OpenInALevelOrLater) {
  BarStage stage(R"(<use template="BoosterButton"><TestBooster/></use>)");
  using Rule = BoosterAccessProvider::Rule;
  const auto episode = [](std::string season, int number) {
    return level::EpisodeSettings(level::GameModeType::Classic, std::move(season), number);
  };
  stage.rules.model.IsEnabled = stage.rules.model.InternalLocationUnlockRule.IsEnabled = true;
  stage.rules.model.ProgressionUnlockRules = {Rule{Compass, {episode("atlantis", 1)}},
                                              Rule{Magnet, {episode("countryside", 2)}},
                                              Rule{ExtraMagic, {episode("countryside", 2)}}};
  auto& access = stage.project.Get<BoosterAccessProvider>();
  {
    CapturedLog log;
    EXPECT_TRUE(access.CanExecute(Compass)) << "there is no such season";
    EXPECT_EQ(log.entries.size(), 1);
  }
  EXPECT_TRUE(access.CanExecute(Search));
  EXPECT_FALSE(access.CanExecute(Magnet));
  EXPECT_FALSE(access.CanExecute(Magic));
  EXPECT_EQ(access.FindNew(episode("countryside", 1)), std::nullopt);
  EXPECT_EQ(access.FindNew(episode("countryside", 3)), Magnet) << "the player missed it in level 2";
  EXPECT_EQ(access.FindNew(episode("fireside", 1)), std::nullopt);
  stage.GetProgress().SetRecentEpisodeInSeason(episode("countryside", 3));
  EXPECT_EQ(access.FindNew(episode("fireside", 1)), Magnet);

  stage.StartLevel({"key"});
  stage.Frame();
  stage.Press(Magnet);
  EXPECT_EQ(stage.told, "booster_unlock_condition");
  EXPECT_EQ(stage.stock.data.GetAmount(Magnet), 2);
  access.OnUserAcceptBoosterUnlock(Magnet);
  EXPECT_TRUE(access.CanExecute(Magnet));
  EXPECT_EQ(access.FindNew(episode("countryside", 2)), ExtraMagic) << "one at a time";
  stage.knowsCloseUps = true;
  EXPECT_EQ(access.FindNew(episode("countryside", 4)), Magic) << "they left before they took it";
  access.OnUserAcceptBoosterUnlock(Magic);
  EXPECT_TRUE(access.CanExecute(Magic));
}

TEST(Boosters, AreOfferedWhileTheirLockStillOpens) {
  BarStage stage(R"(<use template="BoosterButton"><TestBooster/><BoosterButton offer="offer"/>
                      <object name="offer"><TestOffer/></object></use>)",
                 {{Magnet, {{level::GameModeType::Classic, "countryside", 2}}}});
  stage.hasVideos = true;
  stage.stock.data.TryChangeAmount(Magnet, -2);
  stage.StartLevel({"key"});
  stage.Frame();
  stage.project.Get<BoosterAccessProvider>().OnUserAcceptBoosterUnlock(Magnet);
  stage.Frame();
  stage.Press(Magnet);
  EXPECT_EQ(stage.bar->GetObject().Find<TestOffer>(engine::Search::All)->requests, 1);
}

}  // namespace
}  // namespace game::boosters
