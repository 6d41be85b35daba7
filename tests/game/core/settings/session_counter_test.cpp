#include <gtest/gtest.h>

#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/core/settings/session_counter_service.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::core {
namespace {

TEST(SessionCounterService, SessionsAreStartsOfTheProgram) {
  const TemporaryFolder folder;
  const DataFolder data(folder / "data");
  Preferences preferences(data);
  EXPECT_EQ(SessionCounterService::GetSessionCountStatic(), 0);
  {
    Application application;
    EXPECT_EQ(SessionCounterService(preferences, application).GetSessionCount(), 1);
    application.hasRestarted = true;
    EXPECT_EQ(SessionCounterService(preferences, application).GetSessionCount(), 1);
  }
  Application application;
  EXPECT_EQ(SessionCounterService(preferences, application).GetSessionCount(), 2);
  EXPECT_EQ(SessionCounterService::GetSessionCountStatic(), 2);
}

}  // namespace
}  // namespace game::core
