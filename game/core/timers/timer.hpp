#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/timers.hpp"

namespace game::core {

/// What a countdown goes by.
struct TimerClock {
  std::function<DateTime()> getUtcTime;
  const Property<bool>& isSynced;
};

/// Asks its clock once a frame how much is left, so that no frame rate, jump of the clock or time away can make it end
/// early or late.
class Timer final : public Implements<ITimer> {
 public:
  Timer(TimerClock clock, DateTime end, ITimerService::OnTick onTick, ITimerService::OnFinish onFinish);

  const Property<TimerStateEnum>& GetState() const override { return _state; }
  const Property<double>& GetRemainingSeconds() const override { return _remainingSeconds; }
  void Start() override;
  void Pause() override;
  void Unpause() override;

 private:
  void Run();
  void Update();
  TimeSpan GetTimeLeft() const { return _end - _clock.getUtcTime(); }
  double GetSecondsLeft() const;

  TimerClock _clock;
  DateTime _end;
  TimeSpan _leftWhenPaused;
  Property<TimerStateEnum> _state;
  Property<double> _remainingSeconds;
  Subscription _onTick, _onFinish, _onFrame;
};

}  // namespace game::core
