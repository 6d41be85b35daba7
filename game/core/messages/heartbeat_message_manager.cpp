#include "game/core/messages/heartbeat_message_manager.hpp"

#include "engine/async/timers.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/loop/application.hpp"
#include "game/core/api/messages.hpp"

namespace game::core {

void HeartbeatMessageManager::Initialize() {
  Begin();
  _onFocus = _application.focusChanged.Subscribe([this](bool hasFocus) {
    if (hasFocus) Begin();
  });
}

void HeartbeatMessageManager::Begin() {
  _seconds = 0;
  _beat = Every(1, 1, [this] { Beat(); });
}

void HeartbeatMessageManager::Beat() {
  ++_seconds;
  _broker.Publish(MessageLocal1SecTick());
  if (_seconds % 60 == 0) _broker.Publish(MessageLocal1MinTick());
  if (_seconds % 5 == 0) _broker.Publish(MessageLocal5SecTick());
}

}  // namespace game::core
