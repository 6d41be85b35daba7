#include <gtest/gtest.h>

#include "engine/ui/text.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/notifications/notification_panel_service.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::ui {
namespace {

struct NoticesTest : testing::Test {
  NoticesTest() {
    stage.world.templates.AddFolder("content/templates/notifications");
    stage.project.BindInstance(stage.texts).Interfaces();
    service.Initialize();
    onOpened = service.OnPanelOpened().Subscribe([this] { opened += GetText() + " "; });
  }
  void Publish(std::string text) {
    broker.Publish(tutorials::FeatureUnlockEvent(tutorials::FeatureType::Journey, text));
  }
  std::string GetText() {
    auto* panel = stage.world.FindByName("panels");
    return panel && panel->GetChildCount() ? panel->Find<Text>()->GetText() : "";
  }
  void Pass(double seconds) {
    for (double passed = 0; passed < seconds; passed += 0.05) stage.Frame(0.05);
  }

  UiStage stage;
  MessageBroker broker;
  NotedWindows windows;
  tutorials::TutorialEvents lessons;
  NotificationPanelService service{broker, stage.world, windows, lessons};
  std::string opened;
  Subscription onOpened;
};

TEST_F(NoticesTest, WaitForTheirTurn) {
  Publish("one");
  Publish("");
  Publish("two");
  EXPECT_EQ(GetText(), "") << "they wait until they are switched on";
  service.SetIsEnabled(true);
  Pass(1);
  EXPECT_EQ(opened, "one ");
  Pass(4);
  EXPECT_EQ(opened, "one two ");
  Publish("three");
  service.CloseCurrentPanel(false);
  Pass(1);
  EXPECT_EQ(opened, "one two three ");
  Pass(4);
  EXPECT_EQ(GetText(), "");
}

TEST_F(NoticesTest, LetALessonComeToItsEnd) {
  service.SetIsEnabled(true);
  {
    const tutorials::TutorialEvents::Guard lesson(lessons);
    Publish("one");
    Pass(5);
    EXPECT_EQ(opened, "");
  }
  Pass(1);
  EXPECT_EQ(opened, "one ");
}

TEST_F(NoticesTest, ComeAgainIfTheyWereCutShort) {
  service.SetIsEnabled(true);
  Publish("one");
  Publish("two");
  Pass(3);
  service.SetIsEnabled(false);
  EXPECT_EQ(GetText(), "");
  Pass(5);
  service.SetIsEnabled(true);
  Pass(3.6);
  service.SetIsEnabled(false);  // "two" is leaving, and was read
  service.SetIsEnabled(true);
  Pass(9);
  EXPECT_EQ(opened, "one two one ");
}

TEST_F(NoticesTest, CanBeSwitchedOffByWhoeverHearsOfThem) {
  service.SetIsEnabled(true);
  Subscription onNext = service.OnPanelOpened().Subscribe([this] { service.SetIsEnabled(false); });
  Publish("one");
  Pass(1);
  EXPECT_EQ(GetText(), "");
  onNext = {};
  service.SetIsEnabled(true);
  Pass(5);
  EXPECT_EQ(opened, "one one ");
}

class EmptyWindow final : public Window {};

TEST_F(NoticesTest, LeaveWindowsAloneAtHome) {
  DataFolder(stage.folder.GetPath() / "scenes").Write("Lobby.xml", R"(<object name="Lobby"/>)");
  stage.world.templates.AddFolder(stage.folder.GetPath() / "scenes");
  const Task<> loading = stage.world.Load("Lobby");
  Pass(0.5);
  EmptyWindow window;
  windows.areClosed = false;
  service.SetIsEnabled(true);
  Publish("one");
  Pass(1);
  EXPECT_EQ(opened, "");
  windows.areClosed = true;
  Pass(1);
  EXPECT_EQ(opened, "one ");

  windows.areClosed = false;
  windows.windowOpened.Emit(window);
  Pass(1);
  EXPECT_EQ(GetText(), "");
  windows.areClosed = true;
  Pass(1);
  EXPECT_EQ(opened, "one one ");
}

TEST_F(NoticesTest, GoOnAfterOneThatCannotBeMade) {
  service.SetIsEnabled(true);
  service.OpenPanel("NoSuchPanel", {});
  service.OpenPanel("UnlockFeatureNotificationPanelView", std::string("another payload"));
  Publish("one");
  Pass(1);
  EXPECT_EQ(opened, "one ");
}

}  // namespace
}  // namespace game::ui
