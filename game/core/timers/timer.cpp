#include "game/core/timers/timer.hpp"

#include "engine/async/timers.hpp"

namespace game::core {

Timer::Timer(TimerClock clock, const TimerModel& model, ITimerService::OnTick onTick, ITimerService::OnFinish onFinish)
    : _clock(std::move(clock)),
      _end(model.Time.ToUtc()),
      _tickInterval(model.TickIntervalSeconds),
      _key(model.Key),
      _remainingSeconds(GetSecondsLeft()) {
  if (onTick) _onTick = _remainingSeconds.Bind(std::move(onTick));
  if (!onFinish) return;
  _onFinish = _state.Changed().Subscribe([onFinish = std::move(onFinish)](TimerStateEnum state) {
    if (state == TimerStateEnum::Finished) onFinish();
  });
}

// Whoever hears of a change may destroy this timer, so each of these tells it last.

void Timer::Start() {
  if (_state.Get() == TimerStateEnum::None) Run();
}

void Timer::Pause() {
  if (_state.Get() != TimerStateEnum::Running) return;
  _leftWhenPaused = GetTimeLeft();
  _onFrame = {};
  _state.Set(TimerStateEnum::Paused);
}

void Timer::Unpause() {
  if (_state.Get() != TimerStateEnum::Paused) return;
  _end = _clock.getUtcTime() + _leftWhenPaused;
  Run();
}

void Timer::Run() {
  _onFrame = EveryFrame().Subscribe([this] { Update(); });
  _state.Set(TimerStateEnum::Running);
}

void Timer::Update() {
  const auto state = _clock.isSynced.Get() ? TimerStateEnum::Running : TimerStateEnum::Syncing;
  if (state != _state.Get()) return _state.Set(state);
  if (state == TimerStateEnum::Syncing) return;
  const double left = GetSecondsLeft(), passed = std::abs(left - _remainingSeconds.Get());
  if (passed > 0 && (passed >= _tickInterval || left == 0)) return _remainingSeconds.Set(left);
  if (left > 0) return;
  _onFrame = {};
  Unlink();
  _state.Set(TimerStateEnum::Finished);
}

double Timer::GetSecondsLeft() const { return std::max(0.0, std::ceil(GetTimeLeft().TotalSeconds())); }

}  // namespace game::core
