#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace engine {
class MessageBroker;
}

namespace game::ui {

/// Publishes the player's clicks on buttons that have no action of their own, so that every button is heard.
class PlainButtonAnnouncer final {
 public:
  explicit PlainButtonAnnouncer(MessageBroker& broker);

 private:
  Subscription _onClicked;
};

}  // namespace game::ui
