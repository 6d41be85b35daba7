/*
 * Offers the token and the messages as signals, fed by one task that `Start` sets going in
 * `scope`.
 */
#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/push/push_messages.hpp"

namespace services {

/// Receives a message whenever the settings file names another one.
class LocalPushMessages final : public engine::Implements<IPushMessages> {
 public:
  explicit LocalPushMessages(LocalWorld& world) : _world(world) {}

  // Meant for one call: each starts a `Listen` of its own, with its own token and messages.
  void Start() override;
  const engine::Signal<std::string>& TokenReceived() const override { return _tokenReceived; }
  const engine::Signal<PushMessage>& MessageReceived() const override { return _messageReceived; }

 private:
  engine::Task<void> Listen();

  LocalWorld& _world;
  engine::Signal<std::string> _tokenReceived;
  engine::Signal<PushMessage> _messageReceived;

 public:
  // Last, so it is destroyed before the signals that `Listen` emits.
  engine::Scope scope;
};

}  // namespace services
