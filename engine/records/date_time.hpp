#pragma once
#include <compare>

#include "engine/records/codec.hpp"

namespace engine {

/// A length of time in ticks of 100 ns. Arithmetic stops at the limits.
class TimeSpan {
 public:
  static constexpr std::int64_t kTicksPerSecond = 10'000'000;

  constexpr TimeSpan() = default;
  constexpr explicit TimeSpan(std::int64_t ticks) : _ticks(ticks) {}
  constexpr TimeSpan(int hours, int minutes, int seconds) : TimeSpan(0, hours, minutes, seconds) {}
  constexpr TimeSpan(int days, int hours, int minutes, int seconds, int milliseconds = 0)
      : _ticks((((days * 24LL + hours) * 60 + minutes) * 60 + seconds) * kTicksPerSecond + milliseconds * 10'000LL) {}

  static TimeSpan FromDays(double days) { return FromSeconds(days * 86400); }
  static TimeSpan FromHours(double hours) { return FromSeconds(hours * 3600); }
  static TimeSpan FromMinutes(double minutes) { return FromSeconds(minutes * 60); }
  static TimeSpan FromSeconds(double seconds);
  static constexpr TimeSpan Max() { return TimeSpan(std::numeric_limits<std::int64_t>::max()); }
  static constexpr TimeSpan Min() { return TimeSpan(std::numeric_limits<std::int64_t>::min()); }

  constexpr std::int64_t Ticks() const { return _ticks; }

  // The parts, all negative for a negative length; whole days towards zero.
  constexpr int Days() const { return int(_ticks / (86400 * kTicksPerSecond)); }
  constexpr int Hours() const { return int(_ticks / (3600 * kTicksPerSecond) % 24); }
  constexpr int Minutes() const { return int(_ticks / (60 * kTicksPerSecond) % 60); }
  constexpr int Seconds() const { return int(_ticks / kTicksPerSecond % 60); }

  // The whole in one unit.
  constexpr double TotalDays() const { return TotalSeconds() / 86400; }
  constexpr double TotalHours() const { return TotalSeconds() / 3600; }
  constexpr double TotalSeconds() const { return double(_ticks) / kTicksPerSecond; }

  TimeSpan operator+(TimeSpan other) const;
  TimeSpan operator-(TimeSpan other) const { return *this + -other; }
  constexpr TimeSpan operator-() const { return _ticks == Min()._ticks ? Max() : TimeSpan(-_ticks); }
  TimeSpan operator*(double factor) const { return FromSeconds(TotalSeconds() * factor); }
  constexpr auto operator<=>(const TimeSpan&) const = default;

  /// "DD:HH:MM:SS", "HH:MM:SS" or "D.HH:MM:SS", the seconds also with a fraction.
  static std::optional<TimeSpan> Parse(std::string_view text);
  /// "[D.]HH:MM:SS[.fraction]", or by a pattern such as "hh\:mm\:ss".
  std::string ToString(std::string_view pattern = {}) const;

 private:
  std::int64_t _ticks = 0;
};

enum class DateTimeKind { Unspecified, Utc, Local };

/// A date and time of day in ticks of 100 ns from year 1 to 9999. The first one means "not set". Arithmetic stops at
/// the limits. A local and a UTC time are compared as moments; an unspecified one counts as one of the other's kind.
class DateTime {
 public:
  constexpr DateTime() = default;
  explicit DateTime(std::int64_t ticks, DateTimeKind kind = DateTimeKind::Unspecified);
  DateTime(int year, int month, int day, DateTimeKind kind = DateTimeKind::Unspecified)
      : DateTime(year, month, day, 0, 0, 0, kind) {}
  /// Parts that no calendar has give "not set".
  DateTime(int year, int month, int day, int hour, int minute, int second,
           DateTimeKind kind = DateTimeKind::Unspecified);

  static DateTime Max() { return DateTime(std::numeric_limits<std::int64_t>::max()); }
  /// Whole seconds since 1970, without a conversion between zones.
  static DateTime FromUnixSeconds(std::int64_t seconds, DateTimeKind kind = DateTimeKind::Utc);
  std::int64_t ToUnixSeconds() const;

  bool IsSet() const { return _ticks != 0; }
  std::int64_t Ticks() const { return _ticks; }
  DateTimeKind Kind() const { return _kind; }
  DateTime WithKind(DateTimeKind kind) const { return DateTime(_ticks, kind); }
  /// Converted with the device's time zone; an unspecified time counts as one of the other kind. Where the clocks go
  /// forward, a time that they skip is the same time after the change: a day without midnight begins at 1:00.
  DateTime ToLocal() const;
  DateTime ToUtc() const;

  int Year() const;
  int Month() const;
  int Day() const;
  int DayOfYear() const;
  /// 0 is Sunday.
  int DayOfWeek() const;
  int Hour() const { return TimeOfDay().Hours(); }
  int Minute() const { return TimeOfDay().Minutes(); }
  int Second() const { return TimeOfDay().Seconds(); }
  TimeSpan TimeOfDay() const { return TimeSpan(_ticks % kTicksPerDay); }
  /// Midnight of its day.
  DateTime Date() const { return DateTime(_ticks - _ticks % kTicksPerDay, _kind); }

  DateTime operator+(TimeSpan span) const;
  DateTime operator-(TimeSpan span) const { return *this + -span; }
  TimeSpan operator-(DateTime other) const { return TimeSpan(_ticks - other.TicksAs(_kind)); }
  DateTime AddDays(double days) const { return *this + TimeSpan::FromDays(days); }
  DateTime AddHours(double hours) const { return *this + TimeSpan::FromHours(hours); }
  DateTime AddMinutes(double minutes) const { return *this + TimeSpan::FromMinutes(minutes); }
  DateTime AddSeconds(double seconds) const { return *this + TimeSpan::FromSeconds(seconds); }
  /// The same day of another month, or that month's last.
  DateTime AddMonths(int months) const;

  auto operator<=>(const DateTime& other) const { return _ticks <=> other.TicksAs(_kind); }
  bool operator==(const DateTime& other) const { return _ticks == other.TicksAs(_kind); }
  /// For maps whose keys are of one kind.
  friend std::size_t hash_value(const DateTime& date) { return std::hash<std::int64_t>()(date._ticks); }

  /// ISO 8601 (an offset gives local time), "03/15/2024 14:05:09", "3/15/2024 2:05:09 PM" or "15.03.2024".
  static std::optional<DateTime> Parse(std::string_view text);
  /// "2024-03-15T14:05:09.5", followed by "Z" for UTC, the offset for local and nothing for unspecified time.
  std::string ToIso() const;
  /// By a pattern of yyyy, MM, dd, HH, hh, mm, ss, fff and tt, where a single letter drops the leading zero.
  std::string ToString(std::string_view pattern = "MM/dd/yyyy HH:mm:ss") const;

 private:
  static constexpr std::int64_t kTicksPerDay = 86400 * TimeSpan::kTicksPerSecond;

  /// "Not set" is the same in all zones.
  std::int64_t TicksAs(DateTimeKind kind) const {
    if (kind == _kind || !IsSet() || kind == DateTimeKind::Unspecified || _kind == DateTimeKind::Unspecified)
      return _ticks;
    return kind == DateTimeKind::Utc ? ToUtc()._ticks : ToLocal()._ticks;
  }

  std::int64_t _ticks = 0;
  DateTimeKind _kind = DateTimeKind::Unspecified;
};

template <>
struct Codec<TimeSpan> {
  static void Read(TimeSpan& value, const Json& json);
  static void Write(TimeSpan value, std::string& out);
  static bool SetText(TimeSpan& value, std::string_view text);
};

/// Text that is no date gives "not set".
template <>
struct Codec<DateTime> {
  static void Read(DateTime& value, const Json& json);
  static void Write(DateTime value, std::string& out);
  static bool SetText(DateTime& value, std::string_view text);
};

}  // namespace engine
