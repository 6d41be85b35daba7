#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace game::platform {

/// The seasons of which the player wants to hear when they come out. Kept on the device.
struct ISeasonReleaseHooks {
  virtual ~ISeasonReleaseHooks() = default;
  virtual bool HasNotificationHook(std::string_view seasonId) const = 0;
  virtual const Signal<>& HooksChanged() const = 0;
};

/// Says when a season comes out, and lets the player ask to be told.
struct UIWindowSeasonReleaseNotification {
  static constexpr std::string_view kName = "UIWindowSeasonReleaseNotification";
  struct Payload {
    std::string SeasonID, SeasonNameLocalizationKey;
  };
};

}  // namespace game::platform
