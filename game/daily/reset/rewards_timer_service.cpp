#include "game/daily/reset/rewards_timer_service.hpp"

#include "engine/files/preferences.hpp"
#include "engine/log/logger.hpp"

namespace game::daily {
namespace {

constexpr std::string_view kKey = "games.zelmor.rewards_timer";
const Logger kLogger("RewardsTimerService");

struct RewardsResetTimeModel {
  DateTime ResetTime;
  BOOST_DESCRIBE_CLASS(RewardsResetTimeModel, (), (ResetTime), (), ())
};

}  // namespace

DateTime GetResetTime(DateTime now, int hoursAfterMidnight) {
  const DateTime reset = now.Date().AddDays(1).AddHours(hoursAfterMidnight);
  return reset > now ? reset : reset.AddDays(std::floor((now - reset).TotalDays()) + 1);
}

void RewardsTimerService::Initialization() {
  _onSynced = _time.IsSynced().Bind([this](bool isSynced) {
    if (isSynced && !_timer) CountDown();
  });
}

Subscription RewardsTimerService::Register(IRewardsTimeResetter& resetter) {
  return _reset.Subscribe([this, &resetter] {
    if (_called.insert(&resetter).second) resetter.OnRewardsTimerReset();
  });
}

void RewardsTimerService::CountDown() {
  DateTime end = _preferences.GetRecord<RewardsResetTimeModel>(kKey).ResetTime;
  if (const DateTime next = GetNextResetTime(); !end.IsSet() || core::IsFromWrongClock(end, next))
    SaveResetTime(end = next);

  _onTimer.Clear();
  _timer = _timers.Create({.Time = end, .IsServerTimeBased = true}, {}, [this] {
    _called.clear();
    _reset.Emit();
    const DateTime next = GetNextResetTime();
    SaveResetTime(next);
    kLogger.Debug("Rewards timer reset at {0}, new time is {1}", _time.GetServerTime(), next);
    CountDown();
  });
  const auto tell = [this, end, &timer = *_timer](auto) {
    const bool isSynced = timer.GetState().Get() != core::TimerStateEnum::Syncing;
    // The clock has gone back: it was wrong before, or the player is in another time zone.
    if (isSynced && end > GetNextResetTime()) return CountDown();
    _timerData.Set({isSynced ? TimeSpan::FromSeconds(timer.GetRemainingSeconds().Get()) : TimeSpan(), isSynced});
  };
  _onTimer.Add(_timer->GetRemainingSeconds().Bind(tell));
  _onTimer.Add(_timer->GetState().Changed().Subscribe(tell));
  _timer->Start();
}

DateTime RewardsTimerService::GetNextResetTime() const {
  if (_build.SecondsBeforeReset) return _time.GetServerTime().AddSeconds(std::max(*_build.SecondsBeforeReset, 1));
  return GetResetTime(_time.GetServerTime(), _settings.GetModel().HoursAfterMidnight);
}

// With it is saved what begins anew.
void RewardsTimerService::SaveResetTime(DateTime resetTime) {
  _preferences.SetRecord(kKey, RewardsResetTimeModel(resetTime));
  _saving.RequestSave();
}

}  // namespace game::daily
