#include <gtest/gtest.h>

#include "game/analytics/api/level_events.hpp"
#include "tests/game/level/factory_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::level {
namespace {

struct TestMark final : IMarkedWithHintBehaviour {
  Task<> MarkWithHint(std::string) override { return {}; }
  bool IsMarkedWithHint() const override { return false; }
  bool WasMarkedWithHintBeforeFound() const override { return false; }
  void HideMark() override {}
};

/// Releases all at once.
class TestProducer final : public Extends<Component, IHiddenObjectProducer, IHiddenObjectsHolder> {
 public:
  Transform& GetTransform() const override { return Component::GetTransform(); }
  Vec2 GetPositionCenter() const override { return {}; }
  const std::string& GetHiddenObjectConfigName() const override { return GetObject().GetName(); }
  int GetObjectsCount() const override { return int(objects.size()); }
  int GetProducedCount() const override { return produced; }
  int GetFoundCount() const override { return 0; }
  IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const override { return mark; }
  const Signal<>& OnAllObjectsProduced() const override { return allProduced; }
  void OnHiddenObjectsInitialized(LevelAllHiddenObjects&) override { objects = GetObject().FindAll<HiddenObject>(); }

  void Produce() {
    produced = int(objects.size());
    for (auto* object : objects) object->LeaveProducer();
    allProduced.Emit();
  }

  mutable TestMark mark;
  std::vector<HiddenObject*> objects;
  int produced = 0;
  Signal<> allProduced;
};
COMPONENT(TestProducer);

class TestLocation final : public Extends<Component, IInternalLocation> {
 public:
  const std::string& GetLocationName() const override { return GetObject().GetName(); }
  bool AllItemsFoundInThisLocation() const override { return false; }
  int GetTotalItemsToFind() const override { return int(GetObject().FindAll<HiddenObject>().size()); }
  int GetTotalItemsFound() const override { return 0; }
  IHiddenObject* FindMarkedProducedObject() const override { return nullptr; }
  IHiddenObject* FindNotMarkedProducedObject() const override { return nullptr; }
  Vec2 GetFoundMarkersGroupPosition() const override { return {}; }
  Object& GetContentPoint() const override { return GetObject().GetChild(0); }
  void SetCloseIsActive(bool) override {}
  void Close() override {}
  Task<> ForceCompleteAsync() override { return {}; }
  bool HasPuzzles() const override { return false; }
  bool CanUseHint() const override { return false; }
  void Hint() override {}
  Task<> HintInteractableAll(Token) override { return {}; }
};
COMPONENT(TestLocation);

class TestOpener final : public Extends<Component, IInternalLocationOpener> {
 public:
  Transform& GetTransform() const override { return Component::GetTransform(); }
  Vec2 GetPositionCenter() const override { return {}; }
  const std::string& GetLocationName() const override { return GetObject().GetName(); }
  IInternalLocation* GetInternalLocation() const override { return location; }
  bool AllFound() const override { return false; }
  IMarkedWithHintBehaviour& GetMarkedWithHintBehaviour() const override { return mark; }
  void SetLocation(IInternalLocation& its) override { location = &its; }
  void SetInteractable(bool is) override { isInteractable = is; }

  mutable TestMark mark;
  IInternalLocation* location = nullptr;
  bool isInteractable = true;
};
COMPONENT(TestOpener);

struct TestAccess final : Implements<IInternalLocationAccessProvider> {
  bool HasAccess(const EpisodeSettings& episode) const override { return episode.EpisodeNumber == 1; }
};

struct TestTracker final : Implements<analytics::IAnalyticsEventsLevelObjects> {
  void TrackObjectProducedEmpty(std::string_view, Vec2) override {}
  void TrackAllObjectsProducerEmpty() override { ++count; }
  void TrackInternalLocationSolved(std::string_view) override {}
  int count = 0;
};

struct LevelFactory : testing::Test, FactoryStage {
  LevelFactory() {
    project.BindInstance(access).Interfaces();
    project.BindInstance(tracker).Interfaces();
    CreateFactory();
    AddTemplate("InternalLocationBase", R"(<TestLocation/><object name="content"/>)");
    AddTemplate("Internal_Shed_Classic_1_1", Item("rake"));
  }

  static std::string Item(std::string name) {
    return fmt::format(R"(<object name="{0}"><HiddenObject imageName="{0}"/></object>)", name);
  }

  TestAccess access;
  TestTracker tracker;
};

TEST_F(LevelFactory, KeepsWhatTheNextLevelNeedsToo) {
  AddLevel(1, Item("key") + Item("lamp"));
  AddLevel(2, Item("lamp") + Item("cup"));
  Ref<Object> first = Start(1);
  EXPECT_EQ(assets.loaded, (std::set<std::string>{"Classic_1_1", "key", "lamp"}));
  Start(2);
  EXPECT_EQ(assets.loaded, (std::set<std::string>{"Classic_1_2", "lamp", "cup"}));
  EXPECT_FALSE(first);
}

TEST_F(LevelFactory, BuildsTheCloseUpsThatThePlayerMayEnter) {
  for (int episode : {1, 2}) AddLevel(episode, Item("key") + R"(<object name="Shed"><TestOpener/></object>)");
  auto* opener = Start(1).Find<TestOpener>();
  ASSERT_TRUE(opener->location);
  EXPECT_TRUE(opener->isInteractable);
  EXPECT_EQ(opener->location->GetTotalItemsToFind(), 1);
  EXPECT_EQ(CountItems(), 2);
  EXPECT_TRUE(assets.loaded.contains("Internal_Shed_Classic_1_1"));

  opener = Start(2).Find<TestOpener>();
  EXPECT_FALSE(opener->location);
  EXPECT_FALSE(opener->isInteractable);
  EXPECT_FALSE(assets.loaded.contains("Internal_Shed_Classic_1_1"));
}

TEST_F(LevelFactory, ItemsInProducersAreHintedAtByThem) {
  AddLevel(1, Item("key") + R"(<object name="chest"><TestProducer/>)" + Item("coin") + "</object>" +
                  R"(<object name="broken"><TestProducer enabled="false"/>)" + Item("dust") + "</object>");
  auto& chest = Start(1).FindChild("chest")->Need<TestProducer>();
  EXPECT_EQ(CountItems(), 2);
  EXPECT_EQ(mediator->GetAllHiddenObjects().GetAllNotEmptyProducers().size(), 1);
  auto& coin = *chest.objects.at(0);
  EXPECT_TRUE(coin.IsInsideProducer());
  EXPECT_EQ(&coin.GetMarkedWithHintBehaviour(), &chest.mark);
  chest.Produce();
  EXPECT_FALSE(coin.IsInsideProducer());
  EXPECT_NE(&coin.GetMarkedWithHintBehaviour(), &chest.mark);
  EXPECT_EQ(tracker.count, 1);
}

/// A damaged file ends the loading, not the game.
TEST_F(LevelFactory, ALevelWithoutItsListIsNotStarted) {
  AddTemplate("Classic_1_1", "<Episode/>" + Item("key"));
  const auto created = factory->CreateEpisode({GameModeType::Classic, "countryside", 1});
  RunFrames(3);
  EXPECT_ANY_THROW(created.GetResult());
}

TEST_F(LevelFactory, ALevelThatIsMissingMayArriveLater) {
  Catalogue catalogue;
  catalogue.Add({.address = "Late", .id = "Late", .kind = AssetKind::Template, .labels = {}, .name = "Late"});
  Assets loaded(world, catalogue);
  GameplayAssetsProvider provider(loaded);
  CapturedLog log;
  auto missing = provider.LoadTemplateAsync("Late");
  RunFrames(2);
  EXPECT_ANY_THROW(missing.GetResult());
  AddTemplate("Late", "");
  auto arrived = provider.LoadTemplateAsync("Late");
  Texture::WaitForAll();
  RunFrames(2);
  EXPECT_TRUE(arrived.GetResult());
}

}  // namespace
}  // namespace game::level
