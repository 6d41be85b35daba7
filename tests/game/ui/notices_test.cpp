#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "engine/ui/text.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/notifications/notification_panel_service.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::ui {
namespace {

struct SometimesQuiet final : Implements<IQuietMoment> {
  bool IsFree() const override { return isQuiet; }
  bool IsQuiet() const override { return isQuiet; }
  Task<std::shared_ptr<void>> Wait() override {
    co_await Until([this] { return isQuiet; });
    co_return nullptr;
  }
  Task<std::shared_ptr<void>> WaitToSell(Sale) override { return Wait(); }
  std::shared_ptr<void> KeepAway() override { return nullptr; }
  bool isQuiet = true;
  Scope scope;
};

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
  SometimesQuiet quiet;
  NotificationPanelService service{broker, stage.world, windows, quiet};
  std::string opened;
  Subscription onOpened;
};

TEST_F(NoticesTest, WaitForTheirTurn) {
  Publish("one");
  Publish("");
  Publish("two");
  EXPECT_EQ(GetText(), "") << "they wait until they are switched on";
  service.SetIsEnabled(true);
  Pass(2.5);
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

struct Weather final : Implements<INotificationMessage> {
  explicit Weather(const bool& isRaining) : isRaining(&isRaining) {}
  std::string_view GetNotificationPanel() const override { return "UnlockFeatureNotificationPanelView"; }
  std::any GetPayload() const override {
    return tutorials::FeatureUnlockEvent(tutorials::FeatureType::Journey, "rain");
  }
  std::function<bool()> GetIsNews() const override {
    return [this] { return *isRaining; };
  }
  const bool* isRaining;
};

TEST_F(NoticesTest, AreDroppedIfTheyAreOldByTheirTurn) {
  service.SetIsEnabled(true);
  bool isRaining = true;
  const Weather weather(isRaining);
  broker.Publish(weather);
  Publish("one");
  broker.Publish(weather);
  Pass(2.5);
  isRaining = false;
  Pass(9);
  EXPECT_EQ(opened, "rain one ");
}

TEST_F(NoticesTest, ComeAgainIfTheyWereCutShort) {
  service.SetIsEnabled(true);
  Publish("one");
  Publish("two");
  Pass(2.5);
  service.SetIsEnabled(false);
  EXPECT_EQ(GetText(), "");
  Pass(5);
  service.SetIsEnabled(true);
  Pass(4);
  service.SetIsEnabled(false);  // now it was read
  service.SetIsEnabled(true);
  Pass(9);
  EXPECT_EQ(opened, "one one two ");
}

TEST_F(NoticesTest, ComeOnceAllPausesAreOverInWhateverOrder) {
  service.SetIsEnabled(true);
  auto first = std::make_unique<NotificationPause>(service);
  auto second = std::make_unique<NotificationPause>(service);
  Publish("one");
  first = nullptr;
  Pass(5);
  service.SetIsEnabled(false);
  service.SetIsEnabled(true);
  Pass(5);
  EXPECT_EQ(opened, "") << "another one goes on";
  second = nullptr;
  Pass(2.5);
  EXPECT_EQ(opened, "one ");
}

TEST_F(NoticesTest, CanBeSwitchedOffByWhoeverHearsOfThem) {
  service.SetIsEnabled(true);
  Subscription onNext = service.OnPanelOpened().Subscribe([this] { service.SetIsEnabled(false); });
  Publish("one");
  Pass(2.5);
  EXPECT_EQ(GetText(), "");
  onNext = {};
  service.SetIsEnabled(true);
  Pass(5);
  EXPECT_EQ(opened, "one one ");
}

class EmptyWindow final : public Window {};

TEST_F(NoticesTest, WaitForAQuietMomentAndGiveWayToWindows) {
  EmptyWindow window;
  quiet.isQuiet = false;
  service.SetIsEnabled(true);
  Publish("one");
  Pass(5);
  EXPECT_EQ(opened, "");
  quiet.isQuiet = true;
  Pass(1);
  EXPECT_EQ(opened, "one ");

  quiet.isQuiet = false;
  windows.windowOpened.Emit(window);
  Pass(1);
  EXPECT_EQ(GetText(), "");
  quiet.isQuiet = true;
  Pass(1);
  EXPECT_EQ(opened, "one one ");

  Pass(1.5);
  windows.windowOpened.Emit(window);
  Pass(5);
  EXPECT_EQ(opened, "one one ") << "it was read";
}

TEST_F(NoticesTest, GoOnAfterOneThatCannotBeMade) {
  service.SetIsEnabled(true);
  service.OpenPanel("NoSuchPanel", {});
  service.OpenPanel("UnlockFeatureNotificationPanelView", std::string("another payload"));
  Publish("one");
  Pass(2.5);
  EXPECT_EQ(opened, "one ");
}

}  // namespace
}  // namespace game::ui
