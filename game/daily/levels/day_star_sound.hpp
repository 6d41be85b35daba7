#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/platform/api/audio.hpp"

namespace game::daily {

/// A day has got a star on the list of daily levels, and maybe its last one.
struct DayStarCollectMessage final : Implements<core::IMessagePlacement> {
  explicit DayStarCollectMessage(bool allStarCollected) : AllStarCollected(allStarCollected) {}
  std::string GetPlacement() const override { return std::string(core::placements::kDailyDayStarCollected); }
  bool AllStarCollected;
};

/// A whole day sounds richer than a star.
class DayStarSound final : public MessageReceiver<DayStarCollectMessage> {
 public:
  DayStarSound(MessageBroker& broker, platform::IAudioEvents& audio) : MessageReceiver(broker), _audio(audio) {}

 private:
  void OnReceive(const DayStarCollectMessage& message) override {
    _audio.PlayOneShot(message.AllStarCollected ? "daily_all_day_stars_collected" : "daily_day_star_collected");
  }

  platform::IAudioEvents& _audio;
};

}  // namespace game::daily
