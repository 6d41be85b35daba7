#include "game/core/time/trusted_clock.hpp"

#include <gtest/gtest.h>

#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/time/network_time_fetcher.hpp"
#include "services/device/local_device.hpp"
#include "services/time/time_server.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::core {
namespace {

struct TestTimeServer final : Implements<ITimeServer> {
  Task<std::string> Fetch(Token) override {
    ++requests;
    co_await DelayReal(delay);
    co_return body.empty() ? fmt::format(R"({{"timestamp":{}}})", clock.now.ToUnixSeconds()) : body;
  }

  ManualClock clock;
  double delay = 0.1;
  std::string body;
  int requests = 0;
  Scope scope;
};

/// The device whose clock the test moves.
struct ClockDevice final : LocalDevice {
  ClockDevice(LocalWorld& world, const ManualClock& clock) : LocalDevice(world, "game", "1.0"), clock(clock) {}
  DateTime GetUtcTime() const override { return clock.now; }
  const ManualClock& clock;
};

struct TrustedClockTest : testing::Test {
  void Pass(double seconds) {
    for (double frame = 0.1; seconds > 0.001; seconds -= frame) {
      server.clock.now = server.clock.now.AddSeconds(frame);
      device.now = device.now.AddSeconds(frame);
      StepFrame(frame);
    }
  }
  bool Synchronize() {
    const Task<bool> task = clock.SynchronizeTimeAsync();
    for (int i = 0; i < 15 && !task.IsDone(); ++i) Pass(0.1);
    return task.GetResult();
  }
  /// The game is suspended meanwhile.
  void GoAway(double seconds) {
    application.SetVisible(false);
    server.clock.now = server.clock.now.AddSeconds(seconds);
    device.now = device.now.AddSeconds(seconds);
    application.SetVisible(true);
  }
  double GetLag() const { return (server.clock.now - clock.GetUtcTime()).TotalSeconds(); }

  CapturedLog log;
  TemporaryFolder folder;
  DataFolder data{folder.GetPath()};
  Preferences preferences{data};
  BuildSettings settings;
  Application application;
  TestTimeServer server;
  ManualClock device;
  LocalWorld world{data, {}};
  ClockDevice rawDevice{world, device};
  NetworkTimeFetcher fetcher{server, device, preferences, settings};
  TrustedClock clock{fetcher, rawDevice, application, preferences};
};

TEST_F(TrustedClockTest, TakesTheServersTimeAndRunsOn) {
  device.now = device.now.AddDays(-3);  // the player has set it back
  clock.Initialize();
  EXPECT_TRUE(Synchronize());
  EXPECT_NEAR(GetLag(), 0, 1.2);
  Pass(90);
  EXPECT_EQ(server.requests, 1);
  device.now = device.now.AddDays(9);
  Pass(90);
  EXPECT_NEAR(GetLag(), 0, 1.2);
  EXPECT_EQ(server.requests, 2) << "the machine may have slept";
}

TEST_F(TrustedClockTest, CatchesUpWhenTheMachineHasSlept) {
  clock.Initialize();
  Pass(5);
  server.clock.now = server.clock.now.AddHours(10);
  device.now = device.now.AddHours(10);
  Pass(3);
  EXPECT_NEAR(GetLag(), 0, 1.2);
}

TEST_F(TrustedClockTest, GivesASlowServerMoreThanOneAttempt) {
  server.delay = 2.5;
  clock.Initialize();
  EXPECT_FALSE(Synchronize());
  EXPECT_FALSE(Synchronize());
  EXPECT_TRUE(Synchronize());
  EXPECT_EQ(server.requests, 1);
}

TEST_F(TrustedClockTest, AsksAnewAfterASilentServer) {
  server.delay = 1000;
  clock.Initialize();
  EXPECT_FALSE(Synchronize());
  Pass(5);
  server.delay = 0.1;
  EXPECT_TRUE(Synchronize());
}

TEST_F(TrustedClockTest, AsksAnewAfterAnyAbsence) {
  server.delay = 1000;
  clock.Initialize();
  Pass(1);
  server.delay = 0.1;
  GoAway(1800);  // so short for the game that no frame lies between
  EXPECT_TRUE(Synchronize());
}

TEST_F(TrustedClockTest, BelievesOnlyAnAnswerWithATime) {
  clock.Initialize();
  for (auto body : {"", "{}", R"({"timestamp":"soon"})", R"({"timestamp":170929440012300000000000000000})",
                    "<html>Welcome to our café</html>"}) {
    server.body = body;
    EXPECT_EQ(Synchronize(), server.body.empty()) << body;
    device.now = device.now.AddDays(1);
    GoAway(0);
  }
}

TEST_F(TrustedClockTest, KnowsSecondsFromMilliseconds) {
  server.body = R"({"timestamp":1709294400123})";
  clock.Initialize();
  EXPECT_TRUE(Synchronize());
  EXPECT_EQ(clock.GetUtcTime().Date(), DateTime(2024, 3, 1));
}

TEST_F(TrustedClockTest, TellsAWrongDeviceClockByTwentyMinutes) {
  clock.Initialize();
  EXPECT_TRUE(Synchronize());
  server.delay = 1000;
  application.SetVisible(false);  // nothing fresh any more
  const std::pair<double, bool> cases[] = {{1200, true}, {-1200, true}, {1200.5, false}, {-1200.5, false}};
  for (auto [difference, isFine] : cases) {
    device.now = clock.GetUtcTime().AddSeconds(difference);
    const Task<bool> task = clock.SynchronizeTimeAsync();
    EXPECT_EQ(task.IsDone(), isFine) << difference;
  }
}

TEST_F(TrustedClockTest, CatchesUpAfterTheTimeAway) {
  clock.Initialize();
  Pass(1);
  GoAway(600);
  EXPECT_NEAR(GetLag(), 600, 1.2);
  EXPECT_TRUE(Synchronize()) << "not wrong enough to wait for";
  Pass(1);
  EXPECT_NEAR(GetLag(), 0, 1.2);
}

TEST_F(TrustedClockTest, NeverBeginsADayTwice) {
  clock.Initialize();
  Pass(1);
  server.delay = 3;  // its answer is three seconds old
  const DateTime before = clock.GetUtcTime();
  GoAway(0);
  for (DateTime last = before; clock.GetUtcTime() < before.AddSeconds(8); last = clock.GetUtcTime()) {
    ASSERT_GE(clock.GetUtcTime(), last);
    Pass(0.1);
  }
}

/// Day by day one start of the game, with the days that the server and the device's clock are ahead.
TEST_F(TrustedClockTest, KnowsWhenOneAnswerIsNotEnough) {
  struct Day {
    std::string_view what;
    double server, device;
    bool isCertain;
  };
  const Day days[]{
      {"both are right", 0, 0, true},
      {"the server is wrong", 30, 0, false},
      {"right again", 0, 0, true},
      {"wrong the other way", -30, 0, false},
      {"right again", 0, 0, true},
      {"a clock that goes wrong by a day", 0, 0.9, true},
      {"the player sets it", 0, -400, false},
      {"the server stays where it was", 0, -400, true},
      {"and is wrong for once", 30, -400, false},
      {"and right again", 0, -400, true},
      {"the player sets the clock each day", 0, 10, false},
      {"which helps no longer than a day", 0, 20, true},
      {"the player sets it right", 0, 0, true},
  };
  const DateTime first = server.clock.now;
  int number = 0;
  for (auto& day : days) {
    const DateTime now = first.AddDays(1.01 * ++number);
    server.clock.now = now.AddDays(day.server), device.now = now.AddDays(day.device);
    TrustedClock start(fetcher, rawDevice, application, preferences);
    EXPECT_FALSE(start.IsCertain().Get()) << "nobody has answered yet";
    start.Initialize();
    Pass(1);
    EXPECT_EQ(start.IsCertain().Get(), day.isCertain) << day.what;
    EXPECT_NEAR((start.GetUtcTime() - server.clock.now).TotalSeconds(), 0, 1.2) << "it follows the server all the same";
    application.SetVisible(false), application.SetVisible(true);
    Pass(1);
    EXPECT_EQ(start.IsCertain().Get(), day.isCertain) << day.what << ", asked again";
  }
}

TEST_F(TrustedClockTest, TrustsTheDeviceOnlyInDebugBuilds) {
  preferences.SetInt("debug.games.zelmor.use_local_time", 1);
  device.now = device.now.AddDays(100);
  clock.Initialize();
  EXPECT_TRUE(Synchronize());
  EXPECT_NEAR(GetLag(), 0, 1.2);

  settings.WithDebugFeat = true;
  GoAway(0);
  EXPECT_TRUE(Synchronize());
  EXPECT_NEAR(GetLag(), -100 * 86400, 1.2);
}

}  // namespace
}  // namespace game::core
