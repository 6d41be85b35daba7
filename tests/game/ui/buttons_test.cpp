#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/buttons/plain_button_announcer.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace game::ui {
namespace {

int executions = 0;

class ButtonOfTest final : public ActionButton {
  void Execute() override { ++executions; }
};
COMPONENT(ButtonOfTest);

TEST(ActionButton, EveryClickIsPublishedOnceBeforeItActs) {
  executions = 0;
  UiStage stage;
  MessageBroker broker;
  PlainButtonAnnouncer announcer(broker);
  stage.project.BindInstance(broker).Self();
  std::string heard;
  auto subscription = broker.Receive<core::IMessageActionButton>().Subscribe(
      [&](const core::IMessageActionButton& message) { heard += message.GetPlacement() + std::to_string(executions); });

  Object& object = stage.Build(R"(<object>
    <use template="CloseButton" name="plain" at="-200 0"/>
    <use template="CloseButton" name="acting" at="200 0"><ButtonOfTest/></use></object>)");
  stage.Frame();
  stage.Tap(*object.FindChild("plain"));
  stage.Tap(*object.FindChild("acting"));
  EXPECT_EQ(heard, "plain0ButtonOfTest0");
  EXPECT_EQ(executions, 1);
}

}  // namespace
}  // namespace game::ui
