#include <gtest/gtest.h>

#include "engine/ui/pan_and_zoom.hpp"
#include "game/journey/avatar/avatar_facade.hpp"
#include "game/journey/avatar/toss_items.hpp"
#include "game/tutorials/api/stage.hpp"
#include "game/ui/api/vfx_player.hpp"
#include "tests/game/characters/bound_characters.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::journey {
namespace {

class PlainMap final : public Extends<Component, IJourneyMap> {
 public:
  PanAndZoom& GetCamera() const override { return GetObject().Need<PanAndZoom>(); }
  Object* FindRegion(std::string_view) const override { return nullptr; }
  const Signal<Object&, const RegionContentConfig&>& RegionBuilt() const override { return _built; }
  bool IsInView(Vec2 position, float margin) const override {
    return GetObject().Need<Camera>().GetView().Grown(margin).Contains(position);
  }

 private:
  Signal<Object&, const RegionContentConfig&> _built;
};
COMPONENT(PlainMap);

class FakeDarkness final : public Extends<Component, tutorials::ITutorialStage> {
 public:
  Shown Darken(std::vector<Ref<Object>>, float) override {
    ++darkness;
    return Shown([this] { --darkness; });
  }
  Shown Teach(tutorials::Lesson) override { return {}; }
  Task<> TeachUntilRead(tutorials::Lesson) override { co_return; }
  Shown Say(std::string, Vec2) override { return {}; }
  Shown PointAt(Vec2) override { return {}; }
  Shown PointAt(Object&) override { return {}; }
  int darkness = 0;
};
COMPONENT(FakeDarkness);

/// Two regions, each with somebody at its middle, gates at its end, and a way from left to right.
struct FakeRegions final
    : Implements<IRegionContentConfigProvider, INextRegionProvider, IKeysProgressUserModelController> {
  FakeRegions() {
    for (int i = 0; i < 2; ++i) {
      auto& layout = layouts[std::size_t(i)];
      layout.RegionID = fmt::format("region_{}", i);
      layout.Height = 40;
      layout.LocalPosition = {0, 40.f * float(i)};
      auto& person = layout.QuestGivers.emplace_back();
      person.Id = fmt::format("person_{}", i);
      person.AvatarData.AvatarPositionOffset = {1.5f, 0};
      layout.GateViews.emplace_back().TransformData.LocalPosition = {0, 18};
      layout.Paths.push_back({{{-6, -5}, {0, -6}, {6, -5}}});
    }
  }
  const RegionContentConfig* GetRegionContentConfigByID(std::string_view id) override {
    const auto found = std::ranges::find(layouts, id, &RegionContentConfig::RegionID);
    return found == layouts.end() ? nullptr : &*found;
  }
  Home FindHome(std::string_view id) override {
    const auto& region = layouts[id == "person_1" ? 1 : 0];
    return {&region, &region.QuestGivers.front()};
  }
  std::string GetLastOpenedRegionID() const override { return "region_1"; }
  std::string GetNextRegionID() const override { return "region_2"; }
  bool IsNextRegionInGame() const override { return true; }
  void Change(int) override {}
  const Property<int>& GetCurrentValue() const override { return keys; }
  int GetCurrentRegionTarget() const override { return 3; }

  std::array<RegionContentConfig, 2> layouts;
  Property<int> keys;
};

struct FakeQuests final : Implements<IQuestsFacade> {
  bool StartQuest(std::string_view, std::string_view) override { return false; }
  bool CompleteQuest(std::string_view) override { return false; }
  void ReduceQuestCooldownTimer(std::string_view, std::int64_t) override {}
  const QuestModel* GetCurrentQuest(std::string_view) const override { return nullptr; }
  const QuestModel* FindQuest(std::string_view) const override { return nullptr; }
  int GetSecondsLeft(const QuestModel&) const override { return 0; }
  const Signal<const QuestModel&>& QuestStarted() const override { return started; }
  const Signal<const QuestModel&>& QuestCompleted() const override { return completed; }
  const Signal<const QuestModel&>& QuestChanged() const override { return changed; }
  Signal<const QuestModel&> started, completed, changed;
};

struct NoItems final : Implements<data::ISheetDataProvider<JourneyItemSheetData>> {
  const OrderedMap<std::string, JourneyItemSheetData>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, JourneyItemSheetData> rows;
};

struct NoBursts final : Implements<ui::IVFXPlayer> {
  void Play(ui::VFXEffect, Vec2, Vec2) override {}
};

class AvatarTest : public testing::Test {
 protected:
  AvatarTest() {
    stage.world.templates.AddFolder("content/templates");
    characters::BindCharacters(stage.project);
    auto& container = stage.project;
    BindBystanders(container);
    container.BindInstance(progress).Interfaces();
    container.BindInstance(saves).Interfaces();
    container.BindInstance(regions).Interfaces();
    container.BindInstance(quests).Interfaces();
    container.BindInstance(items).Interfaces();
    container.BindInstance(bursts).Interfaces();
    container.BindInstance(stage.lock).Self();
    container.BindInstance(stage.world).Self();
    container.Bind<TossItemsService>().Interfaces();
    container.Bind<HandingIn>().Self();
    container.Bind<AvatarFacade>().Self();
    avatar = &container.Get<AvatarFacade>();
    for (int i = 0; i < 2; ++i)
      progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = fmt::format("region_{}", i)});
    scene = &stage.Build(R"(
      <object name="scene"><object name="map"><Camera/><PanAndZoom smallestSize="6" largestSize="22"/><PlainMap/></object>
      <object name="stage"><FakeDarkness/></object></object>)");
    scene->SetParent(nullptr);
    camera = scene->Find<PanAndZoom>();
    camera->SetPicture({{-30, -30}, {30, 80}}, *scene);
  }
  ~AvatarTest() {
    stage.project.CloseScopes();
    for (auto& object : scene->GetScene().GetRoot().GetChildren())
      if (object->GetName() == "JourneyAvatar") object->Destroy();
    scene->DestroyNow();
  }

  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 1. / 60) stage.Frame();
  }
  float GetTint() const { return avatar->GetView()->GetSceneObject().Get<Drawable>()->GetMaterial()->GetTint(); }

  UiStage stage;
  Saved<JourneyModeProgress> progress;
  Saves saves;
  FakeRegions regions;
  FakeQuests quests;
  NoItems items;
  NoBursts bursts;
  Object* scene = nullptr;
  PanAndZoom* camera = nullptr;
  AvatarFacade* avatar = nullptr;
};

TEST_F(AvatarTest, BeginsWhereTheSavedGameLeftIt) {
  struct Case {
    std::string region;
    int keys;
    bool hasPaths;
    AvatarState state;
    Vec2 position;
  };
  for (auto& [region, keys, hasPaths, state, position] : std::vector<Case>{
           {"", 0, true, AvatarState::ImmediateQuestGiver, {1.5f, 0}},
           {"", 3, true, AvatarState::ImmediateQuestGiver, {1.5f, 0}},
           {"region_0", 3, true, AvatarState::TeleportToGates, {0, 58}},
           {"region_0", 0, false, AvatarState::Idle, {0, 18}},
           {"a region that is gone", 0, true, AvatarState::Idle, {}},
       }) {
    progress.data.AvatarOnMapUserModel.RegionID = region;
    regions.keys.Set(keys);
    if (!hasPaths) regions.layouts[0].Paths.clear();
    avatar->Initialization();
    EXPECT_EQ(avatar->GetState().Get(), state) << region << " " << keys;
    Pass(1);
    EXPECT_EQ(avatar->GetPosition(), position) << region << " " << keys;
  }
}

TEST_F(AvatarTest, StrollsWhereThePlayerDoesNotLook) {
  avatar->Initialization();
  std::ignore = avatar->GoToGates("region_1");
  camera->LookAt({0, 58}, 8);
  Pass(3);
  EXPECT_EQ(avatar->GetState().Get(), AvatarState::Idle);
  EXPECT_EQ(avatar->GetPosition(), (Vec2{0, 58}));

  camera->LookAt({0, 35}, 8);
  Pass(3);
  EXPECT_EQ(avatar->GetState().Get(), AvatarState::Path);
  float left = 0, right = 0;
  for (int i = 0; i < 40; ++i) {
    Pass(0.7);
    const Vec2 place = avatar->GetPosition();
    left = std::min(left, place.x), right = std::max(right, place.x);
    EXPECT_NEAR(place.y, 34.f + std::abs(place.x) / 6, 0.05f);
  }
  EXPECT_LT(left, -5);
  EXPECT_GT(right, 5);
}

TEST_F(AvatarTest, IsAtTheGatesBeforeThePlayerSearchesOn) {
  avatar->Initialization();
  regions.keys.Set(3);
  QuestModel quest;
  quest.QuestGiverID = "person_0";
  quests.completed.Emit(quest);
  EXPECT_TRUE(stage.lock.IsLocked());
  for (int i = 0; i < 60 && stage.lock.IsLocked(); ++i) Pass(0.25);
  EXPECT_FALSE(stage.lock.IsLocked());
  EXPECT_NEAR(camera->GetTransform().GetPosition().y, 58, 0.5f);
}

TEST_F(AvatarTest, LeavesNothingBehindWhenItIsToldToDoSomethingElse) {
  avatar->Initialization();
  QuestModel quest;
  quest.QuestGiverID = "person_1";
  const std::vector<std::function<Task<bool>()>> tasks{
      [&] { return avatar->UnlockGates("region_1"); },
      [&] { return avatar->UseAbility(AbilityType::Fairy); },
      [&] {
        quests.started.Emit(quest);
        return Task<bool>();
      },
      [&] {
        quests.completed.Emit(quest);
        return Task<bool>();
      },
  };
  auto& dark = *scene->Find<FakeDarkness>();
  for (std::size_t i = 0; i < tasks.size(); ++i)
    for (double seconds = 0.02; seconds < 3; seconds += 0.17) {
      const auto task = tasks[i]();
      Pass(seconds);
      const bool wasDone = task.IsDone();
      avatar->StandBeside("person_0");
      const std::string when = fmt::format("task {} after {} s", i, seconds);
      EXPECT_FALSE(stage.lock.IsLocked()) << when;
      EXPECT_EQ(GetTint(), 1) << when;
      EXPECT_EQ(dark.darkness, 0) << when;
      EXPECT_EQ(avatar->GetPosition(), (Vec2{1.5f, 0})) << when;
      Pass(0.05);
      EXPECT_TRUE(task.IsDone()) << when;
      if (i < 2) EXPECT_EQ(task.GetResult(), wasDone) << when;
      EXPECT_EQ(stage.world.FindByName("TossedThing"), nullptr) << when;
      const Vec2 view = camera->GetTransform().GetPosition();
      Pass(0.1);
      EXPECT_EQ(Vec2(camera->GetTransform().GetPosition()), view) << when;
    }
}

}  // namespace
}  // namespace game::journey
