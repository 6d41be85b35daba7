#include <gtest/gtest.h>

#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/core/settings/read_build_settings.hpp"
#include "game/core/settings/session_counter_service.hpp"
#include "services/device/local_device.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/captured_log.hpp"

namespace game::core {
namespace {

struct SettingsTest : testing::Test, LocalWorldFixture {
  BuildSettings Read() const { return ReadBuildSettings(data, preferences, device); }

  CapturedLog log;
  Preferences preferences{data};
  LocalDevice device{world, "game", "1.0"};
};

TEST_F(SettingsTest, AreForDevelopersOnly) {
  EXPECT_FALSE(Read().WithDebugFeat);
  data.Write("debug_settings.json", R"({"SkipRewarded":true})");
  EXPECT_FALSE(Read().SkipRewarded);

  preferences.SetText("games.zelmor.dev_id", device.GetId());
  EXPECT_TRUE(Read().WithDebugFeat && Read().SkipRewarded && Read().IsDebugRunningOnProduction);

  data.Write("debug_settings.json", R"({"WithDebugFeat":true,"SecondsBeforeReset":15})");
  EXPECT_TRUE(Read().WithDebugFeat && Read().IsDeveloper);
  EXPECT_FALSE(Read().IsDebugRunningOnProduction);
  EXPECT_EQ(Read().SecondsBeforeReset, 15);
}

TEST_F(SettingsTest, SessionsAreStartsOfTheProgram) {
  {
    Application application;
    EXPECT_EQ(SessionCounterService(preferences, application).GetSessionCount(), 1);
    application.hasRestarted = true;
    EXPECT_EQ(SessionCounterService(preferences, application).GetSessionCount(), 1);
  }
  Application application;
  EXPECT_EQ(SessionCounterService(preferences, application).GetSessionCount(), 2);
}

}  // namespace
}  // namespace game::core
