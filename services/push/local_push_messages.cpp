/*
 * Plays the push server: emits a random token, then looks at the settings once a second and emits
 * a message when the text has changed.
 */
#include "services/push/local_push_messages.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"

namespace services {

void LocalPushMessages::Start() {
  scope.Start([this] { return Listen(); });
}

engine::Task<void> LocalPushMessages::Listen() {
  co_await engine::DelayReal(0);
  _tokenReceived.Emit(engine::ToHex(engine::RandomBytes(16)));
  for (std::string last;;) {
    const std::string text = _world.GetSettings().push.message;
    if (!text.empty() && text != last) _messageReceived.Emit({"local", {{"text", text}}});
    // Remembers empty texts too, so clearing the message for a while lets the same text arrive
    // again.
    last = text;
    co_await engine::DelayReal(1);
  }
}

}  // namespace services
