#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "engine/loop/application.hpp"
#include "game/core/states/desynchronized_state.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/core/time/time_sync_status_controller.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::core {
namespace {

/// A time service that works or not, and the player in front of the error view.
struct TimeSyncTest
    : testing::Test,
      Implements<ITimeSyncService, IServerErrorViewController, IGameStateMachine, ICurrentGameStateProvider> {
  Task<bool> SynchronizeTimeAsync() override {
    ++attempts;
    co_await Delay(1);
    co_return works;
  }
  Task<> OpenServersConnectionErrorWindow() override {
    ++views;
    return Until([this] { return std::exchange(isPressed, false); });
  }
  void Enter(TypeKey state, const std::function<void(IExitableState&)>&) override {
    ++entries;
    current = state;
  }
  TypeKey GetCurrentGameState() const override { return current; }
  TypeKey GetFutureGameState() const override { return current; }

  void Pass(double seconds) {
    for (double end = Now().real + seconds; Now().real < end;) StepFrame(0.1);
  }
  void ComeBack() {
    application.SetVisible(false);
    application.SetVisible(true);
  }

  bool works = false, isPressed = false;
  int attempts = 0, views = 0, entries = 0;
  TypeKey current = KeyOf<ILoadGameSceneState>();
  Application application;
  TimeSyncStatusController controller{*this, *this, application, *this, *this};
  Scope scope;
};

TEST_F(TimeSyncTest, StartGoesOnOnlyWithATrustedClock) {
  const Task<> start = controller.ForceSync();
  for (int series = 1; series <= 3; ++series) {
    Pass(60);
    EXPECT_EQ(attempts, 3 * series);
    EXPECT_EQ(views, series) << "and then it waits for the player";
    isPressed = true;
    works = series == 3;
  }
  EXPECT_FALSE(start.IsDone());
  Pass(2);
  EXPECT_TRUE(start.IsDone());
  EXPECT_EQ(attempts, 10);
}

TEST_F(TimeSyncTest, AReturnWithoutTimeLeadsOutOfTheGame) {
  ComeBack();
  Pass(2);
  EXPECT_EQ(attempts, 0) << "the progress isn't loaded yet";

  controller.Initialization();
  works = true;
  ComeBack();
  Pass(2);
  EXPECT_EQ(entries, 0);

  works = false;
  ComeBack();
  Pass(2);
  works = true;
  Pass(5);
  EXPECT_EQ(entries, 0) << "the network has only been slow";

  works = false;
  ComeBack();
  application.SetVisible(false);
  Pass(5);
  EXPECT_EQ(entries, 0) << "the player has left again";
  for (int i = 0; i < 2; ++i) {
    ComeBack();
    Pass(5);
    EXPECT_TRUE(Is<DesynchronizedState>());
    EXPECT_EQ(entries, 1);
  }
}

TEST(HasServerTime, GivesTheClockAFewSeconds) {
  ManualClock clock;
  EXPECT_TRUE(HasServerTime(clock).GetResult());
  for (const bool comes : {true, false}) {
    clock.isSynced.Set(false);
    const Task<bool> answer = HasServerTime(clock);
    for (int second = 0; second < 5; ++second) StepFrame(1);
    EXPECT_FALSE(answer.IsDone());
    clock.isSynced.Set(comes);
    for (int second = 0; second < 2; ++second) StepFrame(1);
    EXPECT_EQ(answer.GetResult(), comes);
  }
}

}  // namespace
}  // namespace game::core
