#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace engine {
struct ILocalizationProvider;
}

namespace game::core {

enum class TimerStateEnum { None, Running, Paused, Finished, Syncing };

/// A countdown in whole seconds. It lasts as long as its owner keeps it, and runs once it is started.
struct ITimer {
  virtual ~ITimer() = default;
  /// `Syncing` while its clock can't be trusted.
  virtual const Property<TimerStateEnum>& GetState() const = 0;
  /// Rounded up: 0 only when the end has come.
  virtual const Property<double>& GetRemainingSeconds() const = 0;
  virtual void Start() = 0;
  virtual void Pause() = 0;
  /// Goes on with what was left.
  virtual void Unpause() = 0;
};

/// When a countdown ends.
struct TimerModel {
  DateTime Time;
  /// By the trusted clock instead of the device's.
  bool IsServerTimeBased = false;
  int TickIntervalSeconds = 1;
  /// By which others find it.
  std::string Key = "AnonymousKey";
};

/// Makes countdowns. One ends when its clock has reached the end, never before.
struct ITimerService {
  using OnTick = std::function<void(double remainingSeconds)>;
  using OnFinish = std::function<void()>;

  virtual ~ITimerService() = default;
  /// `onTick` is called at once and then at each interval.
  virtual std::unique_ptr<ITimer> Create(const TimerModel& model, OnTick onTick = {}, OnFinish onFinish = {}) = 0;
  /// The same, but one by the trusted clock waits until that can be trusted, or the token fires.
  virtual Task<std::unique_ptr<ITimer>> CreateSynced(TimerModel model, OnTick onTick = {}, OnFinish onFinish = {},
                                                     Token token = {}) = 0;
  /// By the device's clock, from now on.
  virtual std::unique_ptr<ITimer> Create(double secondsDuration, OnTick onTick = {}, OnFinish onFinish = {}) = 0;
  /// The oldest one with this key that hasn't finished; null when there is none.
  virtual ITimer* TryGetTimer(std::string_view key) const = 0;
  /// Does that one run?
  bool IsActive(std::string_view key) const {
    const ITimer* timer = TryGetTimer(key);
    return timer && timer->GetState().Get() == TimerStateEnum::Running;
  }
};

/// "2D 5H", "5H 7M", "4M 9S" or "00:07", with the player's own signs for the units.
std::string TimeLeftString(TimeSpan duration, const ILocalizationProvider& texts);

/// "1D 01H 01M 01S": the first `count` of the units, where only the seconds may be 0. Nothing for no time.
std::string AdaptiveTimerFormat(unsigned seconds, int count);

/// "02:07", as a clock shows minutes and seconds.
std::string ToClock(int seconds);

/// What stands in place of a countdown while its clock can't be trusted.
std::string NoConnectionText(const ILocalizationProvider& texts);

/// Calls `onTick` with the countdown as text at each change, `onSyncing` with what stands in its place.
Bag ObserveTicksAsGenericFormated(const ITimer& timer, const ILocalizationProvider& texts,
                                  std::function<void(const std::string&)> onTick,
                                  std::function<void(const std::string&)> onSyncing);

}  // namespace game::core
