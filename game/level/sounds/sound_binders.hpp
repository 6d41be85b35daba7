#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/messages.hpp"
#include "game/level/api/messages.hpp"
#include "game/platform/api/audio.hpp"

// Turn messages into sounds.
namespace game::level {

/// The sounds of a level's course: its music, finds, its end.
class GameStateMessageSoundBinder final
    : public MessageReceiver<MessageEpisodeStartedSound, MessageItemFoundSound, MessageEpisodeCompletedSound> {
 public:
  GameStateMessageSoundBinder(MessageBroker& broker, platform::IAudioEvents& audio)
      : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const MessageEpisodeStartedSound& message) override;
  void OnReceive(const MessageItemFoundSound& message) override;
  void OnReceive(const MessageEpisodeCompletedSound& message) override;

  platform::IAudioEvents& _audio;
};

/// The sounds of moments that have a name, and of buttons.
class GameMessageSoundBinder final : public MessageReceiver<core::IMessagePlacement, core::IMessageActionButton> {
 public:
  GameMessageSoundBinder(MessageBroker& broker, platform::IAudioEvents& audio)
      : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const core::IMessagePlacement& message) override;
  void OnReceive(const core::IMessageActionButton& message) override;

  platform::IAudioEvents& _audio;
};

/// The sounds of things that bring their own.
class InteractableMessageSoundBinder final : public MessageReceiver<platform::MessageLegacyInteractionSound> {
 public:
  InteractableMessageSoundBinder(MessageBroker& broker, platform::IAudioEvents& audio)
      : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const platform::MessageLegacyInteractionSound& message) override;

  platform::IAudioEvents& _audio;
};

}  // namespace game::level
