#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::core {

/// The trusted clock, which decides about rewards and limits.
struct IServerTimeProvider {
  virtual ~IServerTimeProvider() = default;
  /// Without the jumps that local time makes twice a year: for lengths of time.
  virtual DateTime GetUtcTime() const = 0;
  /// In local time: for days, and for what the player sees.
  DateTime GetServerTime() const { return GetUtcTime().ToLocal(); }
  virtual const Property<bool>& IsSynced() const = 0;
  /// A single wrong answer of the server must end nothing for good. So whatever has an end waits for a time that is
  /// certain, and so does the beginning of what was paid for.
  virtual const Property<bool>& IsCertain() const = 0;
  /// One attempt, successful or not.
  virtual Task<> ForceSync(Token token = {}) = 0;
};

/// Can dates be decided by this clock? Gives it a few seconds to get in step.
Task<bool> HasServerTime(const IServerTimeProvider& clock);

/// Clocks that differ by less are in step.
constexpr double kMaxSyncDifferenceSeconds = 1200;

/// What lies further ahead than it ever can was saved by a wrong clock.
inline bool IsFromWrongClock(DateTime saved, DateTime latest) {
  return saved > latest.AddSeconds(kMaxSyncDifferenceSeconds);
}

/// The device's clock, which the developer menu can shift.
struct ILocalTimeProvider {
  virtual ~ILocalTimeProvider() = default;
  virtual DateTime GetUtcTime() const = 0;
  DateTime GetLocalTime() const { return GetUtcTime().ToLocal(); }
};

/// How long it is until midnight by the trusted clock.
struct IServerTimeCountdown {
  virtual ~IServerTimeCountdown() = default;
  virtual std::optional<TimeSpan> TryGetUntilTomorrow() const = 0;
  /// The longest time there is while nobody can know.
  TimeSpan UntilTomorrow() const { return TryGetUntilTomorrow().value_or(TimeSpan::Max()); }
};

/// How long the player has been in the game, all runs together.
struct IGameTimeService {
  virtual ~IGameTimeService() = default;
  virtual double GetSecondsPassedInGame() const = 0;
};

/// How often the application was started, this time included.
struct ISessionCountProvider {
  virtual ~ISessionCountProvider() = default;
  virtual int GetSessionCount() const = 0;
};

}  // namespace game::core
