#pragma once
#include <set>

#include "engine/container/implements.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/timers.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/player_data/api/user_data.hpp"

namespace engine {
class Preferences;
}

namespace game::daily {

struct RewardsTimerRemoteModel {
  static constexpr std::string_view kKey = "rewards_timer";
  std::string Version = "0.0.1";
  int HoursAfterMidnight = 0;
  BOOST_DESCRIBE_CLASS(RewardsTimerRemoteModel, (), (Version, HoursAfterMidnight), (), ())
};

/// That many hours after the next midnight, and always after `now`. All in local time.
DateTime GetResetTime(DateTime now, int hoursAfterMidnight);

/// Counts down to the next day by the trusted clock. However long the player was away, one reset makes up for it.
class RewardsTimerService final
    : public Implements<IRewardsTimerService, core::IInitializable<core::PreloaderInitializeState>> {
 public:
  RewardsTimerService(Preferences& preferences, core::IServerTimeProvider& time, core::ITimerService& timers,
                      player_data::ISaveTriggerProvider& saving,
                      data::IRemoteModelProvider<RewardsTimerRemoteModel>& settings, const core::BuildSettings& build)
      : _preferences(preferences), _time(time), _timers(timers), _saving(saving), _settings(settings), _build(build) {}

  const Property<TimerData>& GetTimerData() const override { return _timerData; }
  Subscription Register(IRewardsTimeResetter& resetter) override;
  void Initialization() override;

 private:
  void CountDown();
  DateTime GetNextResetTime() const;
  void SaveResetTime(DateTime resetTime);

  Preferences& _preferences;
  core::IServerTimeProvider& _time;
  core::ITimerService& _timers;
  player_data::ISaveTriggerProvider& _saving;
  data::IRemoteModelProvider<RewardsTimerRemoteModel>& _settings;
  const core::BuildSettings& _build;
  Property<TimerData> _timerData;
  Signal<> _reset;
  /// By the reset that runs.
  std::set<IRewardsTimeResetter*> _called;
  std::unique_ptr<core::ITimer> _timer;
  Subscription _onSynced;
  Bag _onTimer;
};

}  // namespace game::daily
