#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::core {

enum class TimerStateEnum { None, Started, Running, Paused, Finished, Syncing };

/// A countdown that lasts as long as its owner keeps it. It runs once it is started.
struct ITimer {
  virtual ~ITimer() = default;
  /// `Syncing` while its clock can't be trusted.
  virtual const Property<TimerStateEnum>& GetState() const = 0;
  virtual const Property<double>& GetRemainingSeconds() const = 0;
  virtual void Start() = 0;
  virtual void Pause() = 0;
  virtual void Unpause() = 0;
};

/// When a countdown ends, and how it ticks.
struct TimerModel {
  DateTime Time;
  bool IsServerTimeBased = false;
  float TickIntervalSeconds = 1;
  /// Ticks count from its own start, not together with those of other timers.
  bool IsSoloTick = false;
};

/// Makes countdowns.
struct ITimerService {
  using OnTick = std::function<void(double remainingSeconds)>;
  using OnFinish = std::function<void()>;

  virtual ~ITimerService() = default;
  /// `onTick` is called at once and then with each tick.
  virtual std::unique_ptr<ITimer> Create(const TimerModel& model, OnTick onTick = {}, OnFinish onFinish = {}) = 0;
  /// By local time, from now on.
  virtual std::unique_ptr<ITimer> Create(double secondsDuration, OnTick onTick = {}, OnFinish onFinish = {}) = 0;
};

/// "2D 5H", "5H 7M", "4M 9S" or "00:07".
std::string TimeLeftString(TimeSpan duration);

/// Calls `onTick` with the countdown as text at each change, `onSyncing` with a note while its clock can't be trusted.
Bag ObserveTicksAsGenericFormated(const ITimer& timer, std::function<void(const std::string&)> onTick,
                                  std::function<void(const std::string&)> onSyncing);

}  // namespace game::core
