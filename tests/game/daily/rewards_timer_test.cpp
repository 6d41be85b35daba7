#include <gtest/gtest.h>

#include "engine/async/timers.hpp"
#include "game/core/timers/timer_service.hpp"
#include "game/daily/reset/rewards_timer_service.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::daily {
namespace {

struct Resetter final : Implements<IRewardsTimeResetter> {
  void OnRewardsTimerReset() override {
    ++count;
    if (onReset) onReset();
  }
  int count = 0;
  std::function<void()> onReset;
};

using Settings = Remote<RewardsTimerRemoteModel>;
using Saving = Saves;

/// Each `Run` is a start of the game on the same device.
struct RewardsTimerTest : testing::Test {
  struct Run {
    explicit Run(RewardsTimerTest& test)
        : test(test),
          timers(test.clock, test.clock, application),
          service(test.profile.preferences, test.clock, timers, test.saving, test.settings, test.build) {
      onReset = service.Register(test.resetter);
      service.Initialization();
    }
    void PassHours(double hours) {
      test.clock.now = test.clock.now.AddHours(hours);
      for (int i = 0; i < 3; ++i) EmitEveryFrame();
    }

    RewardsTimerTest& test;
    Application application;
    core::TimerService timers;
    RewardsTimerService service;
    Subscription onReset;
  };

  player_data::Profile profile;
  core::ManualClock clock;
  Saving saving;
  Settings settings;
  core::BuildSettings build;
  Resetter resetter;
};

TEST(ResetTime, LiesAfterNow) {
  const DateTime noon(2024, 3, 1, 12, 0, 0, DateTimeKind::Local);
  const auto at = [&](int day, int hour) { return DateTime(2024, 3, day, hour, 0, 0, DateTimeKind::Local); };
  EXPECT_EQ(GetResetTime(noon, 0), at(2, 0));
  EXPECT_EQ(GetResetTime(noon, 3), at(2, 3));
  EXPECT_EQ(GetResetTime(at(1, 1), 3), at(2, 3)) << "always on another day";
  EXPECT_EQ(GetResetTime(noon, -2), at(1, 22));
  EXPECT_EQ(GetResetTime(noon, -12), at(2, 12)) << "not now";
  EXPECT_EQ(GetResetTime(noon, -100), at(1, 20));
}

TEST_F(RewardsTimerTest, ResetsOnceADayAndOnceForAllDaysAway) {
  {
    Run run(*this);
    EXPECT_EQ(resetter.count, 0) << "a new player has nothing to begin anew";
    EXPECT_TRUE(run.service.GetTimerData().Get().IsSynced);
    run.PassHours(1);
    EXPECT_EQ(resetter.count, 0);
    run.PassHours(24);
    EXPECT_EQ(resetter.count, 1);
    run.PassHours(1);
    EXPECT_EQ(resetter.count, 1);
  }
  clock.now = clock.now.AddDays(5);
  const int saved = saving.count;
  Run run(*this);
  run.PassHours(0.01);
  EXPECT_EQ(resetter.count, 2);
  EXPECT_EQ(saving.count, saved + 1);
}

TEST_F(RewardsTimerTest, WaitsForATrustedClock) {
  clock.isSynced.Set(false);
  Run run(*this);
  run.PassHours(50);
  EXPECT_EQ(resetter.count, 0);
  EXPECT_EQ(run.service.GetTimerData().Get(), TimerData());
  clock.isSynced.Set(true);
  run.PassHours(0);
  EXPECT_TRUE(run.service.GetTimerData().Get().IsSynced);
  clock.isSynced.Set(false);
  run.PassHours(50);
  EXPECT_EQ(resetter.count, 0);
  EXPECT_EQ(run.service.GetTimerData().Get(), TimerData());
  clock.isSynced.Set(true);
  run.PassHours(0);
  EXPECT_EQ(resetter.count, 1);
}

TEST_F(RewardsTimerTest, ComesBackFromAWrongClock) {
  clock.now = clock.now.AddDays(1000);
  {
    Run run(*this);
  }
  clock.now = clock.now.AddDays(-1000);
  Run run(*this);
  run.PassHours(25);
  EXPECT_EQ(resetter.count, 1);
}

TEST_F(RewardsTimerTest, ResettersMayFailAndComeAndGo) {
  const CapturedLog log;
  Run run(*this);
  Resetter failing, leaving, last;
  Subscription left = run.service.Register(leaving);
  failing.onReset = [&] {
    left = {};
    throw std::runtime_error("no");
  };
  const Subscription first = run.service.Register(failing), second = run.service.Register(last),
                     again = run.service.Register(last);
  run.PassHours(24);
  EXPECT_EQ(failing.count + last.count, 2);
  run.PassHours(24);
  EXPECT_EQ(failing.count + last.count, 4);
}

}  // namespace
}  // namespace game::daily
