#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::daily {

/// Begins anew with each day what lies on the device. What belongs to the progress is an `IDailyRenewal`.
struct IRewardsTimeResetter {
  virtual ~IRewardsTimeResetter() = default;
  virtual void OnRewardsTimerReset() = 0;
};

struct TimerData {
  TimeSpan TimeLeft;
  bool IsSynced = false;

  bool operator==(const TimerData&) const = default;
};

/// The one moment at which a day of the game begins.
struct IRewardsTimerService {
  virtual ~IRewardsTimerService() = default;
  /// How long it is until then.
  virtual const Property<TimerData>& GetTimerData() const = 0;
  /// As long as the subscription lasts. Who registers twice is called once.
  virtual Subscription Register(IRewardsTimeResetter& resetter) = 0;
};

}  // namespace game::daily
