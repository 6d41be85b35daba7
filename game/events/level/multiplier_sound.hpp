#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/platform/api/audio.hpp"

namespace game::events {

/// Finds that follow each other have led to a higher cell of the multiplier.
struct MessageEventMultiplierValueIncreased final : Implements<core::IMessagePlacement> {
  explicit MessageEventMultiplierValueIncreased(int cell) : Param(cell) {}
  std::string GetPlacement() const override { return std::string(core::placements::kEventMultiplierValue); }
  int Param;
};

/// Each cell has a sound of its own.
class MultiplierSound final : public MessageReceiver<MessageEventMultiplierValueIncreased> {
 public:
  MultiplierSound(MessageBroker& broker, platform::IAudioEvents& audio) : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const MessageEventMultiplierValueIncreased& message) override {
    _audio.PlayOneShot(fmt::format("combo{}", message.Param));
  }

  platform::IAudioEvents& _audio;
};

}  // namespace game::events
