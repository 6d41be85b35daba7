#include "game/ui/windows/quiet_moment.hpp"

#include <gtest/gtest.h>

#include "game/tutorials/lessons/tutorial_events.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/no_levels.hpp"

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

/// The level of the stage.
struct OpenLevel final : level::NoLevels {
  explicit OpenLevel(level::ILevelMediator*& mediator) : mediator(mediator) {}
  level::ILevelMediator* FindMediator() override { return mediator; }
  level::ILevelMediator*& mediator;
};

struct QuietStage : level::LevelStage {
  QuietStage() { quiet.Initialize(); }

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
  void Sell(Sale sale) {
    world.GetKept().scope.Start([this, sale]() -> Task<> {
      const auto turn = co_await quiet.WaitToSell(sale);
      told += fmt::format("{} ", sale == Sale::Ad ? "ad" : "offer");
      windows.areClosed = false;
      co_await Delay(0.5);
      windows.areClosed = true;
    });
  }
  /// A level with so many things, of which one is found at once.
  void Begin(int items) {
    StartLevel(std::vector<std::string>(std::size_t(items), "leaf"));
    Find();
  }
  void Find() { broker.Publish(level::MessageItemFound(1, level::GameModeType::Classic)); }
  /// What is said in that time.
  std::string Hear(int seconds) {
    Pass(seconds);
    return std::exchange(told, {});
  }

  Input input;
  TouchLock touches;
  NotedWindows windows;
  NoLoader loader;
  NoWaitingScreen waitingScreen;
  NoTooltip tooltip;
  tutorials::TutorialEvents tutorials;
  level::ILevelMediator* openLevel = mediator;
  OpenLevel levels{openLevel};
  QuietMoment quiet{
      broker, input, touches, windows, loader, waitingScreen, tutorials, tooltip, Lazy<level::IGameFactory>(levels)};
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

TEST(QuietMoment, IsForSalesOnceTheLevelHasBegun) {
  QuietStage stage;
  stage.StartLevel(std::vector<std::string>(9, "leaf"));
  stage.Sell(Sale::Ad);
  stage.Sell(Sale::Offer);
  EXPECT_EQ(stage.Hear(90), "") << "nothing was found yet";
  stage.Interrupt("notice");
  EXPECT_EQ(stage.Hear(2), "notice done ") << "who sells holds up nobody";
  stage.Find();
  EXPECT_EQ(stage.Hear(1), "ad ");
  stage.Sell(Sale::Ad);
  EXPECT_EQ(stage.Hear(50), "") << "the next one waits a minute, too";
  EXPECT_EQ(stage.Hear(15), "ad ") << "in this level there are ads, and no offer";

  stage.Begin(9);
  EXPECT_EQ(stage.Hear(50), "") << "a level that has just begun";
  EXPECT_EQ(stage.Hear(15), "offer ");

  stage.Begin(3);
  stage.Sell(Sale::Offer);
  EXPECT_EQ(stage.Hear(90), "") << "these are the last finds";
  stage.openLevel = nullptr;
  stage.broker.Publish(core::MessagePlacement(core::placements::kLobbyEntered));
  EXPECT_EQ(stage.Hear(1), "offer ") << "at home there is time for it";
  stage.Sell(Sale::Offer);
  EXPECT_EQ(stage.Hear(50), "") << "but not again and again";
}

}  // namespace
}  // namespace game::ui
