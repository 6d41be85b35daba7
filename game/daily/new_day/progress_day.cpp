#include "game/daily/new_day/progress_day.hpp"

namespace game::daily {

constexpr std::string_view kName = "daily_reset";

void ProgressDay::Initialization() {
  scope.Add(_timer.Register(*this));
  scope.Add(_progress.OverrideCompleted().Subscribe([this] { CatchUp(); }));
  scope.Add(_timer.GetTimerData().Bind([this](const TimerData&) { CatchUp(); }));
}

DateTime ProgressDay::GetLastDay() const {
  const auto last = _dates.TryGet(kName);
  return last ? last->ToLocal().Date() : DateTime();
}

void ProgressDay::OnRewardsTimerReset() {
  if (GetLastDay() < GetToday(_clock) || _settings.SecondsBeforeReset) Begin();
}

void ProgressDay::CatchUp() {
  const TimerData& timer = _timer.GetTimerData().Get();
  if (!timer.IsSynced) return;
  // A day may begin some hours after midnight: it is the one before that of the next reset.
  const DateTime day = (_clock.GetUtcTime() + timer.TimeLeft).ToLocal().Date().AddDays(-1);
  const auto last = _dates.TryGet(kName);
  if (!last || core::IsFromWrongClock(last->ToUtc(), _clock.GetUtcTime()))
    _dates.Set(kName, _clock.GetUtcTime());
  else if (GetLastDay() < day)
    Begin();
}

void ProgressDay::Begin() {
  for (auto* feature : _features) CallGuarded([&] { feature->OnNewDay(); });
  _dates.Set(kName, _clock.GetUtcTime());
}

}  // namespace game::daily
