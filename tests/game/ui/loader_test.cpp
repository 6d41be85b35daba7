#include <fstream>
#include <gtest/gtest.h>

#include "engine/scene/component_type.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/loader/loader_service.hpp"
#include "game/ui/loader/loader_view.hpp"
#include "game/ui/loader/tips.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/game/characters/bound_characters.hpp"

namespace game::ui {
namespace {

struct TestTips final : Implements<data::ISheetDataProvider<PreloaderTipConfig>> {
  const OrderedMap<std::string, PreloaderTipConfig>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, PreloaderTipConfig> rows;
};

class LoaderTest : public testing::Test {
 protected:
  /// With work that the test ends.
  Task<> Run(bool hides) {
    work = Completion<>();
    return service.RunAsync({.work = work.GetTask()}, TipsGameMode::None, hides);
  }
  void Pass(int frames) {
    for (int i = 0; i < frames; ++i) stage.Frame();
  }
  bool IsSeen() { return stage.world.FindByName("LoaderView") != nullptr; }
  float GetFill() { return stage.world.FindByName("bar")->FindChild("fill")->Need<Image>().GetFill(); }

  static World& Prepare(UiStage& stage) {
    stage.project.BindInstance(stage.preferences).Self();
    stage.world.templates.AddFolder("content/templates/loader");
    stage.world.templates.AddFolder("content/templates/characters");
    characters::BindCharacters(stage.project);
    return stage.world;
  }

  UiStage stage;
  TestTips rows;
  Bystanders bystanders;
  SelectTipsProvider tips{rows, stage.preferences, bystanders.Get<tutorials::IFeatureUnlockProvider>()};
  LoaderService service{Prepare(stage), stage.renderer, Lazy<SelectTipsProvider>(tips)};
  Completion<> work;
};

TEST_F(LoaderTest, BarFollowsTheNewestRunWithoutAJump) {
  Completion<> work, later;
  Progress first{.work = work.GetTask()}, second{.work = later.GetTask()};
  Task<> one = service.RunAsync(first, TipsGameMode::None, false);
  first.value->Set(0.5f);
  float before = 0;
  for (int i = 0; i < 60; ++i) {
    stage.Frame();
    EXPECT_GE(GetFill(), before);
    EXPECT_LT(GetFill(), before + 0.08f);
    before = GetFill();
  }
  EXPECT_FLOAT_EQ(before, 0.5f);

  Task<> two = service.RunAsync(second, TipsGameMode::None, false);
  first.value->Set(1);
  Pass(60);
  EXPECT_FLOAT_EQ(GetFill(), 0);
}

TEST_F(LoaderTest, GoesWithTheWorkHoweverThatEnds) {
  enum class Ending { Done, Failed, Dropped };
  for (Ending ending : {Ending::Done, Ending::Failed, Ending::Dropped}) {
    Task<> run = Run(true);
    Pass(1);
    EXPECT_TRUE(service.IsActive());
    EXPECT_TRUE(IsSeen());
    if (ending == Ending::Done) work.Set();
    if (ending == Ending::Failed) work.Fail(std::make_exception_ptr(std::runtime_error("no scene")));
    if (ending == Ending::Dropped) run = {};
    Pass(1);
    EXPECT_FALSE(service.IsActive());
    if (ending == Ending::Failed) EXPECT_THROW(run.GetResult(), std::runtime_error);
    Pass(45);
    EXPECT_FALSE(IsSeen());
  }
}

TEST_F(LoaderTest, QuickLoadsKeepThePictureBefore) {
  std::ofstream(stage.folder.GetPath() / "Hall.xml") << "<object name=\"Hall\"/>";
  stage.world.templates.AddFolder(stage.folder.GetPath());
  Task<> loaded = stage.world.Load("Hall");
  Pass(3);
  ASSERT_TRUE(loaded.IsDone());
  for (bool isQuick : {true, false}) {
    Task<> run = Run(true);
    Pass(isQuick ? 10 : 20);
    const auto* touched = stage.renderer.FindAt({70, 1850}).object;
    EXPECT_TRUE(touched && touched->FindAbove<LoaderView>()) << "nobody leaves twice";
    EXPECT_EQ(stage.renderer.isHeld, isQuick);
    work.Set();
    Pass(1);
    EXPECT_FALSE(stage.renderer.isHeld);
    EXPECT_EQ(IsSeen(), !isQuick) << "a long one fades";
    Pass(45);
  }
}

TEST_F(LoaderTest, ShowsATipForWhatIsLoaded) {
  PreloaderTipConfig tip;
  tip.TipID = "zoom";
  tip.TipsGameMode = TipsGameMode::Classic;
  rows.rows.try_emplace("1", tip);
  auto isTipSeen = [&](TipsGameMode mode) {
    Task<> run = service.RunAsync({.work = work.GetTask()}, mode);
    return stage.world.FindByName("tip") != nullptr;
  };
  EXPECT_FALSE(isTipSeen(TipsGameMode::Classic)) << "there are none yet";
  ProgramScope().Start([&] { return service.PreloadAllAssets(); });
  EXPECT_TRUE(isTipSeen(TipsGameMode::Classic));
  EXPECT_FALSE(isTipSeen(TipsGameMode::Journey));
  EXPECT_FALSE(isTipSeen(TipsGameMode::None));
}

TEST_F(LoaderTest, StaysUntilItIsHiddenIfAskedTo) {
  Task<> run = Run(false);
  work.Set();
  Pass(45);
  EXPECT_TRUE(run.IsDone());
  EXPECT_TRUE(IsSeen());
  service.DisableLoaderView();
  service.DisableLoaderView();
  Task<> again = Run(true);  // while it fades
  Pass(45);
  EXPECT_TRUE(IsSeen());
}

}  // namespace
}  // namespace game::ui
