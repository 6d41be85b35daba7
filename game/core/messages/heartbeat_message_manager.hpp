#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "game/game.hpp"

namespace engine {
class Application;
class MessageBroker;
}  // namespace engine

namespace game::core {

/// Publishes a message each second, five seconds and minute, counted from the start or the player's last return.
class HeartbeatMessageManager final : public Implements<engine::IInitializable> {
 public:
  HeartbeatMessageManager(MessageBroker& broker, Application& application)
      : _broker(broker), _application(application) {}
  void Initialize() override;

 private:
  void Begin();
  void Beat();

  MessageBroker& _broker;
  Application& _application;
  int _seconds = 0;
  Subscription _beat, _onFocus;
};

}  // namespace game::core
