#include <gtest/gtest.h>

#include "engine/async/background.hpp"
#include "engine/files/preferences.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/login/devs_identifiers_provider.hpp"
#include "services/device/local_device.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/unheard_reports.hpp"

namespace game::devtools {
namespace {

struct Remote final : data::IRemoteModelProvider<DevsIdentifiersRemoteModel> {
  const DevsIdentifiersRemoteModel& GetModel() const override { return model; }
  DevsIdentifiersRemoteModel model;
};

struct Reports final : analytics::UnheardReports {
  void ReportDevLogin() override { text += "in "; }
  void ReportDevLogout() override { text += "out "; }
  std::string text;
};

struct LoginTest : testing::Test, LocalWorldFixture {
  bool Type(std::string password) {
    const Task<bool> isValid = provider.PasswordIsValid(std::move(password));
    WaitForBackground();
    while (!isValid.IsDone()) StepFrame();
    return isValid.GetResult();
  }

  CapturedLog log;
  Preferences preferences{data};
  LocalDevice device{world, "game", "1.0"};
  Remote remote;
  Reports reports;
  // Of "seventeen clovers".
  Developers developers{std::vector<Password>{{"bea", "TmFDbA==", "C7sbvBsCeoJs8KGhIU19agWKxx5hC1/nuUr/0dVEvfc="},
                                              {"anna", "TmFDbA==", "B7sbvBsCeoJs8KGhIU19agWKxx5hC1/nuUr/0dVEvfc="}}};
  DevsIdentifiersProvider provider{developers, preferences, device, remote, reports};
};

TEST_F(LoginTest, AValidPasswordMakesTheDeviceADevelopersAndBack) {
  EXPECT_FALSE(Type("Seventeen clovers"));
  EXPECT_FALSE(provider.IsDeveloper());
  EXPECT_TRUE(Type("seventeen clovers"));
  EXPECT_TRUE(provider.IsDeveloper());
  EXPECT_TRUE(Type("seventeen clovers"));
  EXPECT_FALSE(provider.IsDeveloper());
  EXPECT_EQ(reports.text, "in out ");
}

TEST_F(LoginTest, CanBeTakenAwayFromAfar) {
  provider.TrySetDevModeEnable(true);
  provider.Initialization();
  EXPECT_TRUE(provider.IsDeveloper() && provider.HasAccess());
  remote.model.ForceDisable = true;
  provider.Initialization();
  EXPECT_FALSE(provider.IsDeveloper() || provider.HasAccess());
}

}  // namespace
}  // namespace game::devtools
