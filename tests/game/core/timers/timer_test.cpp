#include <gtest/gtest.h>
#include <random>

#include "engine/async/timers.hpp"
#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/core/timers/timer_service.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/temporary_folder.hpp"
#include "tests/support/time_zone.hpp"

namespace game::core {
namespace {

struct TimerTest : testing::Test {
  void Pass(double seconds) {
    trusted.now = trusted.now.AddSeconds(seconds);
    device.now = device.now.AddSeconds(seconds);
    EmitEveryFrame();
  }
  std::unique_ptr<ITimer> Start(double seconds, bool isServerTimeBased = false) {
    auto timer = timers.Create(
        {device.now.AddSeconds(seconds), isServerTimeBased}, [this](double left) { ticks.push_back(left); },
        [this] { ++finished; });
    timer->Start();
    return timer;
  }

  ManualClock trusted, device;
  Application application;
  TimerService service{trusted, device, application};
  ITimerService& timers = service;
  std::vector<double> ticks;
  int finished = 0;
};

TEST_F(TimerTest, EndsWhenItsClockHasReachedTheEnd) {
  for (double seconds : {0.0, 0.3, 10.0, 10.4, 10.5, 10.6}) {
    for (double frame : {0.016, 0.25, 0.7, 3.0}) {
      SCOPED_TRACE(fmt::format("{} s in frames of {} s", seconds, frame));
      ticks.clear();
      finished = 0;
      const DateTime end = device.now.AddSeconds(seconds);
      const auto timer = Start(seconds);
      EXPECT_EQ(ticks, std::vector{std::ceil(seconds)}) << "at once, rounded up";
      while (device.now < end) {
        EXPECT_EQ(finished, 0);
        EXPECT_GT(timer->GetRemainingSeconds().Get(), 0);
        Pass(frame);
      }
      Pass(0);
      EXPECT_EQ(finished, 1);
      EXPECT_EQ(timer->GetState().Get(), TimerStateEnum::Finished);
      EXPECT_EQ(ticks.back(), 0);
      EXPECT_TRUE(std::ranges::is_sorted(ticks, std::greater()));
    }
  }
}

// The longest day has 25 hours, the shortest 23. In some places that one begins at 1:00.
TEST_F(TimerTest, MidnightComesOnceADay) {
  for (const char* place : {TimeZone::kBerlin, TimeZone::kSantiago}) {
    const TimeZone zone(place);
    trusted.now = device.now = DateTime(2024, 3, 20, 9, 30, 0, DateTimeKind::Utc);
    std::vector<DateTime> resets;
    std::unique_ptr<ITimer> timer;
    std::function<void()> waitForMidnight = [&] {
      timer = timers.Create({trusted.GetServerTime().Date().AddDays(1), true}, {}, [&] {
        resets.push_back(trusted.GetServerTime());
        waitForMidnight();
      });
      timer->Start();
    };
    waitForMidnight();

    std::mt19937 random(1);
    while (trusted.GetServerTime() < DateTime(2024, 11, 5)) Pass(std::uniform_real_distribution(0.01, 40.0)(random));
    ASSERT_EQ(resets.size(), 229u) << place;
    for (std::size_t i = 0; i < resets.size(); ++i) {
      EXPECT_EQ(resets[i].Date(), DateTime(2024, 3, 21).AddDays(double(i)));
      EXPECT_LT(resets[i].ToUtc() - resets[i].Date().ToUtc(), TimeSpan(0, 2, 0));
    }
  }
}

TEST_F(TimerTest, GoesByItsOwnClock) {
  const auto local = Start(500), server = Start(500, true);
  application.SetVisible(false);
  device.now = device.now.AddSeconds(100);  // the trusted clock stands still meanwhile
  EmitEveryFrame();
  EXPECT_EQ(local->GetState().Get(), TimerStateEnum::Syncing);
  EXPECT_EQ(local->GetRemainingSeconds().Get(), 500);
  application.SetVisible(true);
  for (int frame = 0; frame < 2; ++frame) EmitEveryFrame();
  EXPECT_EQ(local->GetState().Get(), TimerStateEnum::Running);
  EXPECT_EQ(local->GetRemainingSeconds().Get(), 400);
  EXPECT_EQ(server->GetRemainingSeconds().Get(), 500);
}

TEST_F(TimerTest, StandsStillUntilStartedAndWhilePaused) {
  const auto waiting = timers.Create(10, [this](double left) { ticks.push_back(left); });
  const auto timer = Start(10);
  Pass(4);
  timer->Pause();
  Pass(100);
  EXPECT_EQ(timer->GetRemainingSeconds().Get(), 6);
  timer->Unpause();
  Pass(5.5);
  EXPECT_EQ(timer->GetRemainingSeconds().Get(), 1);
  Pass(0.5);
  Pass(0);
  EXPECT_EQ(finished, 1);
  EXPECT_EQ(waiting->GetState().Get(), TimerStateEnum::None);
  EXPECT_EQ(waiting->GetRemainingSeconds().Get(), 10);
}

TEST_F(TimerTest, WaitsForATrustedClock) {
  const auto timer = Start(90, true);
  std::string text;
  const TemporaryFolder folder;
  Preferences preferences{DataFolder(folder.GetPath())};
  const LocalizationProvider german(preferences, "content/texts", "de");
  const auto texts = ObserveTicksAsGenericFormated(
      *timer, german, [&](const std::string& left) { text = left; }, [&](const std::string& note) { text = note; });
  EXPECT_EQ(text, "1m 30s");
  trusted.isSynced.Set(false);
  Pass(100);
  EXPECT_TRUE(text.ends_with("> Keine Verbindung")) << text;
  EXPECT_EQ(finished, 0);
  trusted.isSynced.Set(true);
  for (int frame = 0; frame < 3; ++frame) Pass(0);
  EXPECT_EQ(text, "00:00");
  EXPECT_EQ(finished, 1);
}

TEST_F(TimerTest, CanBeginWhenTheClockIsTrusted) {
  const auto isMadeAtOnce = [this](bool isServerTimeBased, Token token = {}) {
    return timers.CreateSynced({device.now.AddSeconds(9), isServerTimeBased}, {}, {}, token).IsDone();
  };
  EXPECT_TRUE(isMadeAtOnce(true));
  trusted.isSynced.Set(false);
  EXPECT_TRUE(isMadeAtOnce(false));
  EXPECT_FALSE(isMadeAtOnce(true));
  TokenSource impatient;
  impatient.Cancel();
  EXPECT_TRUE(isMadeAtOnce(true, impatient.GetToken()));

  const auto waiting = timers.CreateSynced({device.now.AddSeconds(9), true});
  trusted.isSynced.Set(true);
  StepFrame();
  const auto timer = Task(waiting).GetResult();
  EXPECT_EQ(timer->GetRemainingSeconds().Get(), 9);
}

TEST_F(TimerTest, TicksAsSeldomAsItsOwnerWants) {
  const auto timer = timers.Create({.Time = device.now.AddSeconds(12), .TickIntervalSeconds = 5},
                                   [this](double left) { ticks.push_back(left); });
  timer->Start();
  for (int i = 0; i < 50; ++i) Pass(0.25);
  EXPECT_EQ(ticks, (std::vector<double>{12, 7, 2, 0}));
  EXPECT_EQ(timer->GetState().Get(), TimerStateEnum::Finished);
}

TEST_F(TimerTest, IsFoundByItsKeyUntilItHasFinished) {
  const TimerModel model{.Time = device.now.AddSeconds(2), .Key = "gift"};
  auto first = timers.Create(model), second = timers.Create(model);
  const auto other = Start(2);
  EXPECT_EQ(timers.TryGetTimer("gift"), first.get());
  first.reset();
  EXPECT_EQ(timers.TryGetTimer("gift"), second.get());
  EXPECT_FALSE(timers.IsActive("gift"));
  second->Start();
  EXPECT_TRUE(timers.IsActive("gift"));
  for (int i = 0; i < 4; ++i) Pass(1);
  EXPECT_EQ(timers.TryGetTimer("gift"), nullptr);
}

TEST_F(TimerTest, CanGoWhileItTicks) {
  std::unique_ptr<ITimer> first, second;
  const TimerModel model{device.now.AddSeconds(2)};
  first = timers.Create(model, [&](double left) {
    if (left == 1) first.reset();
  });
  second = timers.Create(model, {}, [&] {
    ++finished;
    second.reset();
  });
  first->Start();
  second->Start();
  for (int i = 0; i < 5; ++i) Pass(0.5);
  EXPECT_EQ(first, nullptr);
  EXPECT_EQ(finished, 1) << "the other timer of the same model goes on";
  EXPECT_EQ(second, nullptr);
}

TEST(TimeLeft, ShowsTheTwoLargestUnits) {
  const std::pair<TimeSpan, std::string_view> cases[] = {
      {{2, 5, 7, 0}, "2d 5h"}, {{1, 0, 0, 0}, "1d 0h"}, {{5, 7, 9}, "5h 7m"}, {{1, 0, 0}, "1h 0m"},
      {{0, 4, 9}, "4m 9s"},    {{0, 0, 59}, "00:59"},   {{0, 0, 7}, "00:07"}, {{}, "00:00"},
  };
  const TemporaryFolder folder;
  Preferences preferences{DataFolder(folder.GetPath())};
  const LocalizationProvider english(preferences, "content/texts", "en");
  for (auto& [span, text] : cases) EXPECT_EQ(TimeLeftString(span, english), text);
}

TEST(AdaptiveTimerFormat, ShowsAsManyUnitsAsThereIsRoomFor) {
  const std::tuple<unsigned, int, std::string_view> cases[]{
      {90061, 4, "1D 01H 01M 01S"},
      {90061, 2, "1D 01H"},
      {3661, 4, "01H 01M 01S"},
      {3599, 3, "59M 59S"},
      {86400, 2, "1D 00S"},
      {3661, 0, ""},
      {0, 4, ""},
  };
  for (auto& [seconds, count, text] : cases) EXPECT_EQ(AdaptiveTimerFormat(seconds, count), text) << seconds;
}

}  // namespace
}  // namespace game::core
