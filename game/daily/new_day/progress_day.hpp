#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/initialization.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::daily {

/// Begins each day of the progress once, whichever device it is on. The daily reset belongs to the device: the progress
/// of another one may have had it already, or not yet. So the progress keeps the date too.
class ProgressDay final
    : public Implements<IRewardsTimeResetter, core::IInitializable<core::PostPreloaderInitializeState>> {
 public:
  ProgressDay(IRewardsTimerService& timer, player_data::IUserDateTimeProvider& dates,
              const core::IServerTimeProvider& clock, player_data::IUserDataContainerBinder& progress,
              const core::BuildSettings& settings, All<IDailyRenewal> features)
      : _timer(timer),
        _dates(dates),
        _clock(clock),
        _progress(progress),
        _settings(settings),
        _features(std::move(features)) {}

  void Initialization() override;
  void OnRewardsTimerReset() override;

 private:
  /// Not set before the first day. In the present time zone.
  DateTime GetLastDay() const;
  void CatchUp();
  void Begin();

  IRewardsTimerService& _timer;
  player_data::IUserDateTimeProvider& _dates;
  const core::IServerTimeProvider& _clock;
  player_data::IUserDataContainerBinder& _progress;
  const core::BuildSettings& _settings;
  All<IDailyRenewal> _features;

 public:
  Scope scope;
};

}  // namespace game::daily
