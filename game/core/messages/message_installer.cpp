#include "engine/container/message_broker.hpp"
#include "game/core/installers.hpp"
#include "game/core/messages/heartbeat_message_manager.hpp"

namespace game::core {

void MessageInstaller::Install(Container& container) {
  container.Bind<MessageBroker>().Self();
  container.Bind<HeartbeatMessageManager>().Interfaces();
}

}  // namespace game::core
