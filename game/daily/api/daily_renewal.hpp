#pragma once
#include "game/core/api/clocks.hpp"

namespace game::daily {

/// The day on the player's calendar. Once saved, it is the same day in all time zones.
inline DateTime GetToday(const core::IServerTimeProvider& clock) {
  return clock.GetServerTime().Date().WithKind(DateTimeKind::Unspecified);
}

/// Begins anew with each day of the player's progress.
struct IDailyRenewal {
  virtual ~IDailyRenewal() = default;
  /// The progress is saved after it.
  virtual void OnNewDay() = 0;
};

}  // namespace game::daily
