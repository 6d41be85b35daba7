#include <gtest/gtest.h>

#include "engine/async/timers.hpp"
#include "engine/loop/application.hpp"
#include "game/core/api/time_user_model.hpp"
#include "game/core/time/game_time_service.hpp"
#include "game/core/time/server_time_countdown.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/time_zone.hpp"

namespace game::core {
namespace {

struct Progress final : Implements<player_data::IUserDataProvider<TimeUserModel>, player_data::ISaveTriggerProvider> {
  TimeUserModel& GetData() override { return time; }
  const Signal<>& OnDataOverride() const override { return overridden; }
  void RequestSave() override { ++saves; }
  void RequestSaveLocal() override {}

  TimeUserModel time{1000};
  Signal<> overridden;
  int saves = 0;
};

TEST(GameTime, CountsWhatThePlayerSees) {
  Progress progress;
  Application application;
  GameTimeService service(progress, progress, application);
  const auto pass = [&](int seconds) {
    for (int i = 0; i < seconds * 4; ++i) {
      AdvanceTime(0.25, application.IsPaused());
      EmitEveryFrame();
    }
  };
  pass(100);
  service.Initialization();
  pass(59);
  EXPECT_EQ(progress.saves, 0);
  pass(2);
  EXPECT_EQ(progress.saves, 1);
  pass(30);
  application.SetVisible(false);
  EXPECT_EQ(progress.saves, 2);
  pass(1000);
  application.SetVisible(true);
  pass(59);
  EXPECT_EQ(progress.saves, 2);
  pass(2);
  EXPECT_EQ(progress.saves, 3);
  EXPECT_EQ(service.GetSecondsPassedInGame(), 1152);
  application.Quit();
  EXPECT_EQ(progress.saves, 4);
}

TEST(ServerDay, EndsAtTheNextLocalMidnight) {
  ManualClock clock;
  const ServerTimeCountdown countdown(clock);
  const std::tuple<const char*, DateTime, double> cases[]{
      {TimeZone::kBerlin, DateTime(2024, 3, 1, 23, 59, 30), 30},
      {TimeZone::kBerlin, DateTime(2024, 3, 2, 0, 0, 0), 24 * 3600},
      {TimeZone::kBerlin, DateTime(2024, 3, 31, 0, 0, 0), 23 * 3600},
      {TimeZone::kSantiago, DateTime(2024, 9, 7, 23, 59, 30), 30},
  };
  for (auto& [place, now, seconds] : cases) {
    const TimeZone zone(place);
    clock.now = now.ToUtc();
    EXPECT_EQ(countdown.UntilTomorrow().TotalSeconds(), seconds);
  }
  clock.isSynced.Set(false);
  EXPECT_FALSE(countdown.TryGetUntilTomorrow());
  EXPECT_EQ(countdown.UntilTomorrow(), TimeSpan::Max());
}

}  // namespace
}  // namespace game::core
