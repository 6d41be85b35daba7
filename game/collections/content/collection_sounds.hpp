#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/platform/api/audio.hpp"

namespace game::collections {

/// Turns the moments of collections into sounds.
class CollectionMessageSoundBinder final : public MessageReceiver<core::IMessagePlacement> {
 public:
  CollectionMessageSoundBinder(MessageBroker& broker, platform::IAudioEvents& audio)
      : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const core::IMessagePlacement& message) override {
    namespace placements = core::placements;
    static constexpr std::pair<std::string_view, std::string_view> kSounds[]{
        {placements::kCollectionRewardWindowOpened, "collection_charged"},
        {placements::kCollectionCompleteEffect, "collection_complete"},
        {placements::kCollectionItemAddEffect, "collection_item_add"},
        {placements::kCollectionUseStar, "collection_use_star"},
    };
    const std::string placement = message.GetPlacement();
    for (auto& [name, clip] : kSounds)
      if (name == placement) _audio.PlayOneShot(clip);
  }

  platform::IAudioEvents& _audio;
};

}  // namespace game::collections
