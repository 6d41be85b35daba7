#pragma once
#include "engine/async/link.hpp"
#include "engine/container/implements.hpp"
#include "game/core/api/timers.hpp"

namespace game::core {

/// What a countdown goes by.
struct TimerClock {
  std::function<DateTime()> getUtcTime;
  const Property<bool>& isSynced;
};

/// Asks its clock once a frame how much is left, so that no frame rate, jump of the clock or time away can make it end
/// early or late. The service's list has it until it finishes.
class Timer final : public Implements<ITimer>, public Link {
 public:
  Timer(TimerClock clock, const TimerModel& model, ITimerService::OnTick onTick, ITimerService::OnFinish onFinish);

  const std::string& GetKey() const { return _key; }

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
  int _tickInterval;
  std::string _key;
  TimeSpan _leftWhenPaused;
  Property<TimerStateEnum> _state;
  Property<double> _remainingSeconds;
  Subscription _onTick, _onFinish, _onFrame;
};

}  // namespace game::core
