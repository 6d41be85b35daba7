#include "game/ui/buttons/plain_button_announcer.hpp"

#include "engine/container/message_broker.hpp"
#include "engine/ui/button.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::ui {

PlainButtonAnnouncer::PlainButtonAnnouncer(MessageBroker& broker) {
  _onClicked = Button::AnyClicked().Subscribe([&broker](Button& button) {
    const Object& object = button.GetObject();
    if (object.Get<ActionButton>() || object.Get<ActionButtonContinuous>()) return;
    broker.Publish(MessageActionButton(object.GetName()));
  });
}

}  // namespace game::ui
