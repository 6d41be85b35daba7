#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "engine/records/json.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/version_control/version_control_presenter.hpp"
#include "game/ui/windows/windows_service.hpp"
#include "services/device/local_device.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"

namespace game::core {
namespace {

TEST(VersionRules, CompareTheTextsOfVersions) {
  using enum UpdateNeed;
  constexpr auto kBanned = R"({"Banned":{"Values":[{"Value":"1.2.3"},{"Value":""}]}})";
  constexpr auto kForcedIsNot = R"({"ForcedIsNotVersion":{"Enabled":true,"Version":{"Value":"1.2.4"}}})";
  const std::tuple<std::string_view, std::string_view, UpdateNeed> cases[]{
      {"{}", "1.2.3", None},
      {kBanned, "1.2.3", Forced},
      {kBanned, "1.2", None},
      {kBanned, "", Forced},
      {kBanned, "0.0.0", Forced},
      {kForcedIsNot, "1.2.3", Forced},
      {kForcedIsNot, "1.2.4", None},
      {kForcedIsNot, "1.2.5", Forced},
      {R"({"Ignored":{"Values":[{"Value":"1"}]},"Banned":{"Values":[{"Value":"1"}]}})", "1", None},
      {R"({"OptionalUpdate":{"Values":[{"Value":"1"}]}})", "1", Optional},
      {R"({"OptionalUpdate":{"Values":[{"Value":"1"}]},"Banned":{"Values":[{"Value":"1"}]}})", "1", Forced},
      {R"({"OptionalIsNotVersion":{"Enabled":true,"Version":{"Value":"2"}}})", "1", Optional},
      {R"({"Banned":{}})", "1", None},
  };
  for (auto& [rules, version, need] : cases)
    EXPECT_EQ(GetUpdateNeed(FromJson<VersionControlModel>(rules), std::string(version)), need) << rules << version;
}

struct VersionControlTest : testing::Test, Implements<data::IRemoteModelProvider<VersionControlModel>> {
  VersionControlTest() {
    stage.world.templates.AddFolder("content/templates/windows");
    stage.project.BindInstance<IDevice>(device).Self();
    stage.project.BindInstance(broker).Self();
  }
  const VersionControlModel& GetModel() const override { return rules; }
  void Settle() {
    for (int i = 0; i < 60; ++i) stage.Frame();
  }

  CapturedLog log;
  UiStage stage;
  LocalWorldFixture outside;
  LocalDevice device{outside.world, "game", "1.0"};
  MessageBroker broker;
  Bystanders bystanders;
  ui::WindowsService windows{stage.world, stage.lock, broker, bystanders.Get<assets::IAssetsProvider>()};
  VersionControlModel rules;
  VersionControlPresenter versions{*this, windows, device};
};

TEST_F(VersionControlTest, AsksThePlayerOnlyWhenAnUpdateIsDue) {
  EXPECT_EQ(versions.Fetch().GetResult(), VersionFetchStatus::NotRequired);

  rules.OptionalUpdate.Values = {{"1.0"}};
  const auto answer = versions.Fetch();
  EXPECT_NE(log.GetText().find("OptionalUpdate contains appVersion: 1.0"), std::string::npos) << log.GetText();
  Settle();
  EXPECT_FALSE(answer.IsDone());
  stage.Tap(*stage.world.FindByName("dismiss"));
  Settle();
  EXPECT_EQ(answer.GetResult(), VersionFetchStatus::Rejected);
  EXPECT_TRUE(windows.AllClosedAndNotOpening());
}

TEST_F(VersionControlTest, ForcedUpdateStaysAndAsksAsOftenAsThePlayerWants) {
  rules.Banned.Values = rules.OptionalUpdate.Values = {{"1.0"}};
  int agreed = 0;
  const auto subscription = broker.Receive<IMessageActionButton>().Subscribe(
      [&](const IMessageActionButton& message) { agreed += message.GetPlacement() == "msg_app_update_agree"; });
  const auto answer = versions.Fetch();
  Settle();
  EXPECT_EQ(stage.world.FindByName("dismiss"), nullptr);
  EXPECT_FALSE(windows.GetTopmostWindow()->IsClosableFromUser());
  for (int taps : {1, 2}) {
    stage.Tap(*stage.world.FindByName("update"));
    Settle();
    EXPECT_EQ(agreed, taps);
    EXPECT_EQ(answer.GetResult(), VersionFetchStatus::Accepted);
  }
}

}  // namespace
}  // namespace game::core
