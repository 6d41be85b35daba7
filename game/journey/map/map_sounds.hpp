#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/messages.hpp"
#include "game/journey/api/journey.hpp"
#include "game/platform/api/audio.hpp"

namespace game::journey {

/// The sounds of the map. It lives in the journey's scene.
class JourneyMessageSoundBinder final : public MessageReceiver<core::IMessagePlacement, MessageJourneyItemFound> {
 public:
  JourneyMessageSoundBinder(MessageBroker& broker, platform::IAudioEvents& audio)
      : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const core::IMessagePlacement& message) override;
  void OnReceive(const MessageJourneyItemFound&) override { _audio.PlayOneShot("right_tap"); }

  platform::IAudioEvents& _audio;
};

}  // namespace game::journey
