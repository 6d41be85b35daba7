#include "game/ui/windows/quiet_moment.hpp"

#include <gtest/gtest.h>

#include "game/tutorials/lessons/tutorial_events.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::ui {
namespace {

struct NoLoader final : Implements<ILoaderService> {
  bool IsActive() const override { return isActive; }
  Task<> RunAsync(Progress, TipsGameMode, bool) override { co_return; }
  void DisableLoaderView() override {}
  bool isActive = false;
  Scope scope;
};

struct NoWaitingScreen final : Implements<IWaitingScreenService> {
  bool IsOpen() const override { return isOpen; }
  void Open(WaitingScreenConfiguration) override { isOpen = true; }
  void Close() override { isOpen = false; }
  bool isOpen = false;
};

struct NoTooltip final : Implements<IUITooltip> {
  void Show(TooltipModel) override {}
  Task<> ShowForSeconds(TooltipModel, float, Token) override { return {}; }
  void Hide() override {}
  const Property<bool>& IsVisible() const override { return isVisible; }
  Property<bool> isVisible;
};

struct QuietStage : level::LevelStage {
  void Pass(int seconds) {
    for (int frame = 0; frame < seconds * 10; ++frame) Frame(0.1);
  }
  void Frame(double seconds) {
    input.BeginFrame();
    quiet.Tick();
    level::LevelStage::Frame(seconds);
  }
  void Interrupt(std::string who) {
    world.GetKept().scope.Start([this, who]() -> Task<> {
      const auto turn = co_await quiet.Wait();
      told += who + " ";
      co_await Delay(1);
      told += "done ";
    });
  }

  Input input;
  TouchLock touches;
  NotedWindows windows;
  NoLoader loader;
  NoWaitingScreen waitingScreen;
  NoTooltip tooltip;
  tutorials::TutorialEvents tutorials;
  QuietMoment quiet{input, touches, windows, loader, waitingScreen, tutorials, tooltip};
  std::string told;
};

TEST(QuietMoment, ComesWhenNothingElseIsShownOrTouched) {
  QuietStage stage;
  stage.Pass(3);
  EXPECT_TRUE(stage.quiet.IsQuiet());

  stage.loader.isActive = true;
  EXPECT_FALSE(stage.quiet.IsFree());
  stage.loader.isActive = false;
  {
    const WaitingScreenGuard payment(stage.waitingScreen);
    EXPECT_FALSE(stage.quiet.IsFree());
  }
  {
    tutorials::TutorialEvents::Guard first(stage.tutorials);
    {
      tutorials::TutorialEvents::Guard second(stage.tutorials);
    }
    EXPECT_FALSE(stage.quiet.IsFree()) << "the first lesson goes on";
  }
  {
    TouchLock::Guard lock(stage.touches, "a level that is won");
    EXPECT_FALSE(stage.quiet.IsFree());
  }
  {
    const auto guard = stage.quiet.KeepAway();
    EXPECT_FALSE(stage.quiet.IsFree());
  }
  EXPECT_TRUE(stage.quiet.IsQuiet());

  stage.input.Add({.id = 1, .phase = TouchPhase::Began});
  stage.Pass(3);
  EXPECT_TRUE(stage.quiet.IsFree());
  EXPECT_FALSE(stage.quiet.IsQuiet()) << "a finger lies on the picture";
  stage.input.Add({.id = 1, .phase = TouchPhase::Ended});
  stage.Pass(1);
  EXPECT_FALSE(stage.quiet.IsQuiet());
  stage.Pass(2);
  EXPECT_TRUE(stage.quiet.IsQuiet());
}

TEST(QuietMoment, IsForOneAtATime) {
  QuietStage stage;
  auto undisturbed = stage.quiet.KeepAway();
  stage.Interrupt("helper");
  auto impatient = stage.quiet.Wait();
  stage.Interrupt("offer");
  stage.Pass(3);
  EXPECT_EQ(stage.told, "");
  undisturbed.reset();
  impatient = {};
  stage.Pass(1);
  EXPECT_EQ(stage.told, "helper ");
  stage.Pass(3);
  EXPECT_EQ(stage.told, "helper done offer done ") << "who has stopped waiting holds up nobody";
}

}  // namespace
}  // namespace game::ui
