#include <gtest/gtest.h>

#include "game/data/api/rewards.hpp"
#include "game/journey/guide/goal_hand.hpp"
#include "game/journey/guide/journey_guide.hpp"
#include "game/journey/map/map_gates.hpp"
#include "game/journey/wardrobe/costume_spell.hpp"
#include "game/journey/wardrobe/wardrobe_tutorial.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "tests/game/journey/map_stage.hpp"

namespace game::journey {
namespace {

/// Writes down what the player is shown.
class NotedStage final : public Extends<Component, tutorials::ITutorialStage> {
 public:
  Shown Darken(std::vector<Ref<Object>> lifted, float) override {
    std::string names = "dark";
    for (auto& thing : lifted) names += "+" + (thing ? thing->GetName() : "nobody");
    return Show(names);
  }
  Shown Teach(tutorials::Lesson lesson) override { return Show(lesson.Text); }
  Task<> TeachUntilRead(tutorials::Lesson) override { co_return; }
  Shown Say(std::string textKey, Vec2) override { return Show(textKey); }
  Shown PointAt(Vec2) override { return Show("hand"); }
  Shown PointAt(Object&) override { return Show("hand"); }

  std::string Read() const {
    std::string all;
    for (auto& thing : *_shown) all += (all.empty() ? "" : " ") + thing;
    return all;
  }

 private:
  Shown Show(std::string what) {
    const auto place = _shown->insert(_shown->end(), std::move(what));
    return Shown([shown = _shown, place] { shown->erase(place); });
  }
  std::shared_ptr<std::list<std::string>> _shown = std::make_shared<std::list<std::string>>();
};
COMPONENT(NotedStage);

struct FakeCharacter final : characters::ICharacterView {
  Object& GetSceneObject() override { return *object; }
  void Change(std::string_view, const std::vector<std::string>&) override {}
  void ChangeConcretes(const std::vector<std::string>&) override {}
  void Restore() override {}
  void TakeOff(characters::CharacterPart) override {}
  void Hold(std::string_view) override {}
  Sprite GetHeld() const override { return {}; }
  Vec2 GetHand() const override { return {}; }
  void SetColor(const Color&) override {}
  void SetFrame(characters::CharacterFrame) override {}
  void Play(characters::CharacterClip) override {}
  Ref<Object> object;
};

struct FakePerson final : IQuestGiver {
  const std::string& GetID() const override { return id; }
  const std::string& GetRegionID() const override { return id; }
  Vec2 GetPosition() const override { return {}; }
  characters::ICharacterView& GetCharacter() const override { return character; }
  const QuestGiverData& GetPlace() const override { return place; }
  void OnTap() override {}
  void HideReward() override {}
  void Speak() override {}
  std::string id = "granny";
  mutable FakeCharacter character;
  QuestGiverData place;
};

/// The map with its only region, and who lives there.
class OneRegionMap final : public Extends<Component, IJourneyMap, IQuestGiverFacade, IItemsFoundObserver> {
 public:
  PanAndZoom& GetCamera() const override { return *GetWorld().Find<PanAndZoom>(); }
  Object* FindRegion(std::string_view) const override { return &GetObject(); }
  const Signal<Object&, const RegionContentConfig&>& RegionBuilt() const override { return _built; }
  bool IsInView(Vec2, float) const override { return true; }

  IQuestGiver* Find(std::string_view id) const override { return person && person->id == id ? person : nullptr; }
  std::vector<IQuestGiver*> GetSpawned() const override { return {}; }
  const Signal<const ItemDataFacade&>& AnyItemFound() const override { return found; }

  FakePerson* person = nullptr;
  Signal<const ItemDataFacade&> found;

 private:
  Signal<Object&, const RegionContentConfig&> _built;
};
COMPONENT(OneRegionMap);

struct Quests final : IQuestsFacade {
  bool StartQuest(std::string_view, std::string_view) override { return false; }
  bool CompleteQuest(std::string_view) override { return false; }
  void ReduceQuestCooldownTimer(std::string_view, std::int64_t) override {}
  const QuestModel* GetCurrentQuest(std::string_view) const override { return &quest; }
  const QuestModel* FindQuest(std::string_view) const override { return &quest; }
  int GetSecondsLeft(const QuestModel&) const override { return 0; }
  const Signal<const QuestModel&>& QuestStarted() const override { return started; }
  const Signal<const QuestModel&>& QuestCompleted() const override { return completed; }
  const Signal<const QuestModel&>& QuestChanged() const override { return changed; }

  void Enter(QuestState state) {
    quest._currentState.Set(state);
    if (state == QuestState::InProgress) started.Emit(quest);
    if (state == QuestState::Completed) completed.Emit(quest);
  }
  QuestModel quest;
  Signal<const QuestModel&> started, completed, changed;
};

struct Avatar final : IAvatarFacade {
  characters::ICharacterView* GetView() const override { return &character; }
  Vec2 GetPosition() const override { return {}; }
  Vec2 GetHand() const override { return {}; }
  const Property<AvatarState>& GetState() const override { return state; }
  void StandBeside(std::string_view) override { state.Set(AvatarState::ImmediateQuestGiver); }
  Task<bool> GoToGates(std::string) override {
    state.Set(AvatarState::TeleportToGates);
    return {};
  }
  Task<bool> UnlockGates(std::string) override { return {}; }
  Task<bool> UseAbility(AbilityType) override { return {}; }
  mutable FakeCharacter character;
  Property<AvatarState> state;
};

/// Two regions, and a key for the gates between them.
struct Progress final : IKeysProgressUserModelController, INextRegionProvider, IRegionContentConfigProvider {
  void Change(int amount) override { keys.Set(keys.Get() + amount); }
  const Property<int>& GetCurrentValue() const override { return keys; }
  int GetCurrentRegionTarget() const override { return 1; }
  std::string GetLastOpenedRegionID() const override { return isOpen ? "region_1" : "region_0"; }
  std::string GetNextRegionID() const override { return isOpen ? "region_2" : "region_1"; }
  bool IsNextRegionInGame() const override { return !isOpen; }
  const RegionContentConfig* GetRegionContentConfigByID(std::string_view) override { return &layout; }
  Home FindHome(std::string_view) override { return {&layout, &granny}; }
  Property<int> keys;
  bool isOpen = false;
  RegionContentConfig layout;
  QuestGiverData granny{{.Id = "granny"}};
};

struct GuideTest : testing::Test {
  GuideTest() {
    stage.project.BindInstance(stage.lock).Self();
    stage.project.BindInstance<IKeysProgressUserModelController>(progress).Self();
    scene = stage.Build(R"(<object name="scene">
      <object name="eye"><Camera/><PanAndZoom smallestSize="6" largestSize="22"/></object>
      <object name="hud"><NotedStage/></object>
      <object name="map"><OneRegionMap/>
        <object name="gates" at="0 9"><MapGates left="." right="." plate="plate" count="plate"/>
          <object name="plate"><Text/></object></object>
        <object name="granny"><object name="figure"/></object><object name="you"/></object>
    </object>)");
    scene->SetParent(nullptr);
    person.character.object = scene->FindByName("figure");
    avatar.character.object = scene->FindByName("you");
    saved.data.MapUserModel.RegionUserModels.push_back({.RegionID = "region_0"});
    quests.quest.QuestGiverID = "granny";
    quests.quest._currentState.Set(QuestState::Available);
    GetMap().person = &person;
  }
  OneRegionMap& GetMap() const { return *scene->Find<OneRegionMap>(); }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 0.1) stage.Frame(0.1);
  }
  std::string Read() const {
    return std::string(EnumName(guide->GetStep().Get())) + ": " + scene->Find<NotedStage>()->Read();
  }

  UiStage stage;
  Saved<JourneyModeProgress> saved;
  Quests quests;
  Avatar avatar;
  Progress progress;
  FakePerson person;
  Ref<Object> scene;
  std::unique_ptr<JourneyGuide> guide =
      std::make_unique<JourneyGuide>(stage.world, stage.input, saved, progress, progress, progress, quests, avatar);
};

TEST_F(GuideTest, LeadsFromTheFirstGatesThroughThem) {
  guide->Begin();
  Pass(0.2);
  EXPECT_EQ(Read(), "FirstGates: dark+gates tut_journey_1");
  Pass(5);
  EXPECT_EQ(Read(), "FirstQuestReceive: dark+granny+you");
  Pass(1.3);
  EXPECT_EQ(Read(), "FirstQuestReceive: dark+granny+you tut_journey_2 hand");
  quests.Enter(QuestState::InProgress);
  Pass(0.1);
  EXPECT_EQ(Read(), "WaitAllItemsFound: ");
  quests.Enter(QuestState::ReadyToComplete);
  Pass(5.5);
  EXPECT_EQ(Read(), "WaitAllItemsFound: ");
  Pass(2);
  EXPECT_EQ(Read(), "QuestComplete: dark+granny+you tut_journey_4 hand");

  progress.Change(1);
  avatar.state.Set(AvatarState::CompleteQuest);
  quests.Enter(QuestState::Completed);
  Pass(1);
  EXPECT_EQ(Read(), "QuestComplete: dark+granny+you") << "while the things are handed over";
  avatar.state.Set(AvatarState::TeleportToGates);
  Pass(1.3);
  EXPECT_EQ(Read(), "UnlockGates: dark+gates+you tut_journey_5 hand");
  progress.isOpen = true;
  Pass(0.2);
  EXPECT_EQ(Read(), "Finished: ");
}

/// Whoever is faster than the guide isn't told what they know.
TEST_F(GuideTest, SkipsWhatHasBeenDone) {
  guide->Begin();
  Pass(5.2);
  quests.Enter(QuestState::InProgress);
  Pass(1.3);
  EXPECT_EQ(Read(), "WaitAllItemsFound: ") << "the quest was taken before anything was said";
  progress.Change(1);
  quests.Enter(QuestState::Completed);
  Pass(0.3);
  EXPECT_EQ(Read(), "UnlockGates: dark+gates+you") << "the figure is sent if it doesn't go";
}

TEST_F(GuideTest, IsBrightAgainHoweverItEnds) {
  const std::map<std::string, std::function<void()>> ways{
      {"nobody is there", [&] { GetMap().person = nullptr; }},
      {"nothing to take", [&] { quests.quest._currentState.Set(QuestState::Unavailable); }},
      {"not enough keys",
       [&] {
         Pass(7);
         quests.Enter(QuestState::InProgress);
         quests.Enter(QuestState::ReadyToComplete);
         Pass(8);
         EXPECT_EQ(Read(), "QuestComplete: dark+granny+you tut_journey_4 hand");
         quests.Enter(QuestState::Completed);
       }},
      {"the scene ends", [&] { Pass(7), guide->scope.Cancel(); }},
  };
  for (auto& [name, leave] : ways) {
    SCOPED_TRACE(name);
    GetMap().person = &person;
    quests.quest._currentState.Set(QuestState::Available);
    guide =
        std::make_unique<JourneyGuide>(stage.world, stage.input, saved, progress, progress, progress, quests, avatar);
    guide->Begin();
    leave();
    Pass(7);
    EXPECT_EQ(scene->Find<NotedStage>()->Read(), "");
  }
}

TEST_F(GuideTest, BeginsWhereTheQuestsAre) {
  auto& saves = saved.data.QuestsModel;
  const auto begin = [&] {
    guide =
        std::make_unique<JourneyGuide>(stage.world, stage.input, saved, progress, progress, progress, quests, avatar);
    guide->Begin();
    return guide->GetStep().Get();
  };
  saves.AvailableQuests["bears"].ID = "bears";
  EXPECT_EQ(begin(), GuideStep::FirstGates) << "nothing taken yet";
  saves.InProgressQuests["honey"].ID = "honey";
  EXPECT_EQ(begin(), GuideStep::WaitAllItemsFound);
  saves.InProgressQuests = {};
  saves.CooldownQuests["honey"].ID = "honey";
  EXPECT_EQ(begin(), GuideStep::WaitAllItemsFound);
  saves.CompletedQuestModels["honey"].CompletedTimes = 1;
  EXPECT_EQ(begin(), GuideStep::None);
}

struct Wardrobe final : Implements<characters::IWardrobeWindowOpenObserver, characters::IWardrobeItemsFacade> {
  bool HasOpenedEarlier() const override { return isKnown; }
  const Signal<>& OnWardrobeWindowOpen() const override { return opened; }
  characters::CharacterPart GetCharacterPart(std::string_view) const override { return {}; }
  AbilityType GetAbilityType(std::string_view id) const override {
    return id == "staff" ? AbilityType::Staff : AbilityType::None;
  }
  std::vector<std::string> GetItems(std::string_view) const override { return {}; }
  std::vector<std::string> GetRandomCharacterItems(const std::vector<std::string>&) const override { return {}; }
  std::vector<std::string> GetRandomCharacter(const std::vector<std::string>&) const override { return {}; }
  bool isKnown = false;
  Signal<> opened;
};

TEST_F(GuideTest, ShowsFinishedGoalsToWhoeverKnowsTheRest) {
  Wardrobe wardrobe;
  Saves saves;
  GoalHand hand(stage.world, stage.preferences, saved, saves, wardrobe, *guide, quests);
  hand.Initialization();
  const auto& shown = saved.data.JourneyTutorialsModel.QuestsIDsHandShownOnGoals;
  const auto finish = [&](std::string id) {
    quests.quest.ID = std::move(id);
    quests.quest._currentState.Set(QuestState::ReadyToComplete);
    quests.changed.Emit(quests.quest);
    return shown.size();
  };
  EXPECT_EQ(finish("honey"), 0u) << "the wardrobe's lesson may come";
  wardrobe.isKnown = true;
  EXPECT_EQ(finish("honey"), 0u) << "and that of the pass";
  stage.preferences.SetInt(std::string(kPassTutorialKey), 1);
  EXPECT_EQ(finish("honey"), 1u);
  EXPECT_EQ(finish("honey"), 1u);
  EXPECT_EQ(saves.count, 1);
  for (int i = 0; i < 9; ++i) finish(std::to_string(i));
  EXPECT_EQ(shown.size(), 5u);
}

TEST_F(GuideTest, TheFirstPieceToWearLeadsToTheWardrobe) {
  Wardrobe wardrobe;
  Bystanders around;
  WardrobeTutorial tutorial(stage.world, wardrobe, wardrobe, quests, avatar, *guide, around.Get<ui::IQuietMoment>());
  tutorial.Initialization();
  scene->AddChild("WardrobeButton").transform.MakeRect();
  const auto complete = [&](std::shared_ptr<data::IReward> reward) {
    quests.quest.Rewards = {std::move(reward)};
    avatar.state.Set(AvatarState::CompleteQuest);
    quests.Enter(QuestState::Completed);
    Pass(3);
    EXPECT_EQ(scene->Find<NotedStage>()->Read(), "") << "the things are handed over first";
    avatar.state.Set(AvatarState::Idle);
    Pass(2);
    return scene->Find<NotedStage>()->Read();
  };
  EXPECT_EQ(complete(std::make_shared<data::RewardWardrobeItem>("staff")), "") << "it is in the hand already";
  EXPECT_EQ(complete(std::make_shared<data::RewardWardrobeItem>("hat")),
            "dark+WardrobeButton tut_journey_wardrobe hand");
  wardrobe.isKnown = true;
  wardrobe.opened.Emit();
  Pass(0.2);
  EXPECT_EQ(complete(std::make_shared<data::RewardWardrobeItem>("hat")), "");
}

TEST_F(GuideTest, WhatTheHandHoldsIsTheCurrentSpell) {
  struct Purchases final : Implements<characters::IWardrobePurchaseHandler> {
    const Signal<std::string>& OnPurchaseCompletedEvent() const override { return completed; }
    Signal<std::string> completed;
  } purchases;
  Wardrobe wardrobe;
  Saved<player_data::AvatarData> clothes;
  Saves saves;
  CostumeSpell spell(purchases, wardrobe, clothes, saved, saves);
  spell.Initialization();
  const auto& current = saved.data.AbilitiesModel.CurrentAbility;
  clothes.data.Avatar.Change("staff", characters::CharacterPart::Item);
  EXPECT_EQ(current.Get(), AbilityType::Staff);
  clothes.data.Avatar.Change("hat", characters::CharacterPart::Costume);
  EXPECT_EQ(current.Get(), AbilityType::Staff);
  clothes.data.Avatar.Change("lollipop", characters::CharacterPart::Item);
  EXPECT_EQ(current.Get(), AbilityType::None);
}

}  // namespace
}  // namespace game::journey
