#include <gtest/gtest.h>

#include "game/ui/notifications/notification_service.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::ui {
namespace {

constexpr std::string_view kSaved = "games.zelmor.notification_data";

struct MarksTest : testing::Test {
  MarksTest() {
    stage.world.templates.AddFolder("content/templates/notifications");
    Restart();
  }
  void Restart() {
    marks.emplace(stage.preferences, stage.world);
    stage.project.BindInstance(*marks).Interfaces();
  }
  bool IsNew(std::string_view category) { return marks->GetNotificationRequirementObserver(category).Get(); }

  UiStage stage;
  std::optional<NotificationService> marks;
};

TEST_F(MarksTest, KeepWhatIsNewUntilThePlayerHasLooked) {
  IsNew("Lobby");
  marks->RegistrationNotification({{"hat"}, {"Wardrobe", "Lobby"}});
  marks->RegistrationNotification({{"hat"}, {"Other"}});
  marks->RegistrationNotification({{"shoes"}, {}});
  EXPECT_EQ(stage.preferences.GetText(kSaved),
            R"({"NotificationGroups":{"hat":{"NotificationKey":{"Key":"hat"},"Categories":["Wardrobe","Lobby"]},)"
            R"("shoes":{"NotificationKey":{"Key":"shoes"},"Categories":["None"]}}})");
  Restart();
  EXPECT_TRUE(IsNew("Lobby") && IsNew("Wardrobe") && IsNew("None"));
  EXPECT_FALSE(IsNew("Other")) << "the first one with a key stays";
  marks->RemoveNotifications("Wardrobe");
  EXPECT_FALSE(IsNew("Lobby"));
  EXPECT_TRUE(marks->GetNotificationRequirementObserver(NotificationKey{"shoes"}).Get());
  marks->RemoveNotification({"shoes"});
  EXPECT_FALSE(marks->GetNotificationRequirementObserver(NotificationKey{"shoes"}).Get());
}

TEST_F(MarksTest, BeginWithNoneIfTheyCannotBeRead) {
  stage.preferences.SetText(kSaved, R"({"NotificationGroups":[)");
  Restart();
  EXPECT_FALSE(IsNew("Lobby"));
  marks->RegistrationNotification({{"hat"}, {"Lobby"}});
  EXPECT_TRUE(IsNew("Lobby"));
}

TEST_F(MarksTest, AppearAndGoByThemselves) {
  Object& button = stage.Build(R"(<object name="button"><Marked category="Lobby"/></object>)");
  const auto count = [&] { return button.GetChildCount(); };
  EXPECT_EQ(count(), 0u);
  marks->RegistrationNotification({{"hat"}, {"Lobby"}});
  EXPECT_EQ(count(), 1u);
  marks->TryNotifyWith(kNotificationMark, "Lobby", button);
  EXPECT_EQ(count(), 1u) << "one is enough";
  EXPECT_FALSE(marks->TryNotifyWith("NoSuchMark", "Lobby", stage.canvas));
  marks->RemoveNotification({"hat"});
  stage.Frame();
  EXPECT_EQ(count(), 0u);
  EXPECT_FALSE(marks->TryNotifyWith(kNotificationMark, "Lobby", button));
}

}  // namespace
}  // namespace game::ui
