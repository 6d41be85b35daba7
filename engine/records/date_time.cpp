/*
 * Does calendar and clock arithmetic on 64-bit tick counts, and turns them into text and JSON and
 * back. Dates pass through the day count of std::chrono, shifted so that day 0 is the first of
 * year 1, and sums stop at the limits where they would overflow. Parsing runs a Scanner along the
 * text from the front and succeeds only if nothing is left over. Conversions between zones ask the
 * C library for the offset at a given moment. The codecs at the end rest on the same parsing and
 * formatting.
 */
#include "engine/records/date_time.hpp"

#include <ctime>

#include "engine/records/pattern.hpp"

namespace engine {
namespace {

constexpr std::int64_t kSecond = TimeSpan::kTicksPerSecond;
constexpr std::int64_t kDay = 86400 * kSecond;
// 1969 years of 365 days and 477 leap days.
constexpr std::int64_t kDaysTo1970 = 719162;
constexpr std::int64_t kMaxTicks = 3'155'378'975'999'999'999;  // the last one of the year 9999

std::int64_t AddWithinLimits(std::int64_t a, std::int64_t b) {
  std::int64_t sum = 0;
  if (!__builtin_add_overflow(a, b, &sum)) return sum;
  // A sum can overflow only if both numbers have the same sign, so the sign of b tells which limit
  // was passed.
  return b > 0 ? TimeSpan::Max().Ticks() : TimeSpan::Min().Ticks();
}

// The division rounds towards zero, which is the right day only for ticks of zero or more; the
// constructor of DateTime keeps them so.
std::chrono::year_month_day CalendarDay(std::int64_t ticks) {
  return std::chrono::sys_days(std::chrono::days(ticks / kDay - kDaysTo1970));
}

std::int64_t TicksOf(std::chrono::year_month_day day) {
  return (std::chrono::sys_days(day).time_since_epoch().count() + kDaysTo1970) * kDay;
}

/// Seconds that the device's zone is ahead of UTC.
std::int64_t OffsetAt(std::int64_t utcSeconds) {
  std::time_t time = utcSeconds;
  std::tm parts{};
  localtime_r(&time, &parts);
  // Daylight saving is included: a zone one hour ahead in winter gives 3600 then and 7200 in
  // summer.
  return parts.tm_gmtoff;
}

/// Reads a text from its start.
class Scanner {
 public:
  explicit Scanner(std::string_view text) : _text(text) {}

  // A mismatch consumes nothing, so callers can try one alternative after another.
  bool Skip(char c) {
    if (!_text.starts_with(c)) return false;
    _text.remove_prefix(1);
    return true;
  }
  bool Skip(std::string_view word) {
    if (!_text.starts_with(word)) return false;
    _text.remove_prefix(word.size());
    return true;
  }
  // Takes digits up to the limit and leaves the rest for the next call. Without a digit it returns
  // false, with value at 0. The limit also keeps value from overflowing.
  bool Number(int& value, std::size_t mostDigits) {
    std::size_t count = 0;
    for (value = 0; count < mostDigits && count < _text.size() && IsDigit(_text[count]); ++count)
      value = value * 10 + (_text[count] - '0');
    _text.remove_prefix(count);
    return count > 0;
  }
  /// Ticks after the point; more digits than a tick has are dropped.
  std::int64_t Fraction() {
    std::int64_t ticks = 0, unit = kSecond;
    // The unit shrinks before each digit: "25" gives 2 * 1000000 + 5 * 100000 = 2500000 ticks, a
    // quarter of a second. From the eighth digit on the unit is 0, so digits are consumed but add
    // nothing.
    for (; !_text.empty() && IsDigit(_text[0]); _text.remove_prefix(1)) ticks += (_text[0] - '0') * (unit /= 10);
    return ticks;
  }
  bool IsAtEnd() const { return _text.empty(); }

 private:
  static bool IsDigit(char c) { return c >= '0' && c <= '9'; }

  std::string_view _text;
};

/// "14:05", "14:05:09", "14:05:09.25" or "2:05:09 PM".
bool ScanTimeOfDay(Scanner& scanner, std::int64_t& ticks) {
  int hour = 0, minute = 0, second = 0;
  if (!scanner.Number(hour, 2) || !scanner.Skip(':') || !scanner.Number(minute, 2)) return false;
  // Seconds may be missing, but a second colon must have digits after it.
  if (scanner.Skip(':') && !scanner.Number(second, 2)) return false;
  ticks = scanner.Skip('.') ? scanner.Fraction() : 0;
  bool isMorning = scanner.Skip(" AM");
  if (isMorning || scanner.Skip(" PM")) {
    if (hour < 1 || hour > 12) return false;
    // 12 AM becomes 0, 12 PM stays 12 and 2 PM becomes 14.
    hour = hour % 12 + (isMorning ? 0 : 12);
  }
  ticks += ((hour * 60 + minute) * 60 + second) * kSecond;
  // The ranges are checked after ticks is set, so ticks means nothing when this returns false.
  return hour < 24 && minute < 60 && second < 60;
}

bool ScanDate(Scanner& scanner, std::int64_t& ticks) {
  int first = 0, second = 0, third = 0;
  if (!scanner.Number(first, 4)) return false;
  // The separator decides the order of the parts: year-month-day, month/day/year or
  // day.month.year. "15.03.2024" gives first 15 as the day and third 2024 as the year. The same
  // separator must follow the second number.
  char separator = scanner.Skip('-') ? '-' : scanner.Skip('/') ? '/' : scanner.Skip('.') ? '.' : 0;
  if (!separator || !scanner.Number(second, 2) || !scanner.Skip(separator) || !scanner.Number(third, 4)) return false;
  int year = separator == '-' ? first : third;
  int month = separator == '/' ? first : second;
  int day = separator == '-' ? third : separator == '/' ? second : first;
  std::chrono::year_month_day date{std::chrono::year(year), std::chrono::month(unsigned(month)),
                                   std::chrono::day(unsigned(day))};
  // ok() refuses days such as 30 February.
  if (!date.ok() || year < 1) return false;
  ticks = TicksOf(date);
  return true;
}

}  // namespace

// ---- TimeSpan

TimeSpan TimeSpan::FromSeconds(double seconds) {
  double ticks = std::nearbyint(seconds * double(kSecond));
  // NaN fails both comparisons below and must not reach the cast, so it is caught first.
  // Infinities end at the limits.
  if (std::isnan(ticks)) return {};
  // 2^63 is one past the largest tick count, which a double cannot hold exactly, hence >= here.
  // -2^63 is itself a valid count, hence < below.
  if (ticks >= 0x1p63) return Max();
  if (ticks < -0x1p63) return Min();
  return TimeSpan(std::int64_t(ticks));
}

TimeSpan TimeSpan::operator+(TimeSpan other) const { return TimeSpan(AddWithinLimits(_ticks, other._ticks)); }

std::optional<TimeSpan> TimeSpan::Parse(std::string_view text) {
  Scanner scanner(text);
  bool isNegative = scanner.Skip('-');
  std::array<int, 4> parts{};
  std::size_t count = 0;
  bool hasDays = false;
  do {
    // A fifth number fails. Seven digits a part keep the total within 64 bits: 9999999 days are
    // about 8.64e18 ticks, and the limit is about 9.22e18.
    if (count == parts.size() || !scanner.Number(parts[count++], 7)) return std::nullopt;
    // Only after the first number does a point mean days; later it starts the fraction.
    if (count == 1 && scanner.Skip('.')) hasDays = scanner.Number(parts[count++], 2);
  } while (scanner.Skip(':'));
  if (count < 2 || (hasDays && count < 3)) return std::nullopt;
  // "1.02:03" has the parts 1, 2 and 3. The added zero for seconds selects the constructor with
  // days, where three parts would count as hours, minutes and seconds.
  if (hasDays && count == 3) parts[count++] = 0;
  std::int64_t fraction = scanner.Skip('.') ? scanner.Fraction() : 0;
  if (!scanner.IsAtEnd()) return std::nullopt;
  // Parts are not held to a range: "36:00" is a day and a half.
  TimeSpan span = count == 4   ? TimeSpan(parts[0], parts[1], parts[2], parts[3])
                  : count == 3 ? TimeSpan(parts[0], parts[1], parts[2])
                               : TimeSpan(parts[0], parts[1], 0);
  span = span + TimeSpan(fraction);
  // The sign comes last, so that it covers the fraction too.
  return isNegative ? -span : span;
}

std::string TimeSpan::ToString(std::string_view pattern) const {
  if (!pattern.empty())
    return FillDatePattern(pattern, {.day = std::abs(Days()),
                                     .hour = std::abs(Hours()),
                                     .minute = std::abs(Minutes()),
                                     .second = std::abs(Seconds()),
                                     .ticks = int(std::abs(_ticks % kSecond))});
  // The sign is written once and each part made positive by itself, since the smallest tick count
  // has no positive counterpart. Minus 90 seconds gives "-00:01:30".
  std::string text = _ticks < 0 ? "-" : "";
  if (Days()) text += fmt::format("{}.", std::abs(Days()));
  text += fmt::format("{:02}:{:02}:{:02}", std::abs(Hours()), std::abs(Minutes()), std::abs(Seconds()));
  // Seven digits keep the zeros in front: 500000 ticks are ".0500000".
  if (auto fraction = _ticks % kSecond) text += fmt::format(".{:07}", std::abs(fraction));
  return text;
}

// ---- DateTime

DateTime::DateTime(std::int64_t ticks, DateTimeKind kind)
    : _ticks(std::clamp<std::int64_t>(ticks, 0, kMaxTicks)), _kind(IsSet() ? kind : DateTimeKind::Unspecified) {}

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second, DateTimeKind kind) {
  std::chrono::year_month_day date{std::chrono::year(year), std::chrono::month(unsigned(month)),
                                   std::chrono::day(unsigned(day))};
  // The members' defaults already mean "not set", so returning is enough.
  if (!date.ok() || year < 1 || year > 9999) return;
  *this = DateTime(TicksOf(date), kind) + TimeSpan(hour, minute, second);
}

DateTime DateTime::FromUnixSeconds(std::int64_t seconds, DateTimeKind kind) {
  // Clamped before the multiplication, which could overflow otherwise. The upper bound lies past
  // the year 9999, but the sum still fits 64 bits and the constructor cuts it to kMaxTicks.
  seconds = std::clamp<std::int64_t>(seconds, -kDaysTo1970 * 86400, kMaxTicks / kSecond);
  return DateTime(kDaysTo1970 * kDay + seconds * kSecond, kind);
}

std::int64_t DateTime::ToUnixSeconds() const { return _ticks / kSecond - kDaysTo1970 * 86400; }

DateTime DateTime::ToLocal() const {
  if (_kind == DateTimeKind::Local || !IsSet()) return *this;
  return (*this + TimeSpan(OffsetAt(ToUnixSeconds()) * kSecond)).WithKind(DateTimeKind::Local);
}

DateTime DateTime::ToUtc() const {
  if (_kind == DateTimeKind::Utc || !IsSet()) return *this;
  // The offset is that of the moment itself, which the first guess misses near a change of the clocks.
  const std::int64_t local = ToUnixSeconds();
  // The offset belongs to a UTC moment, while only the local time is known. Take a zone going from
  // two hours ahead to one at 01:00 UTC: for local 01:30 the first guess is one hour, but at 00:30
  // UTC it is still two, which is right.
  std::int64_t offset = OffsetAt(local - OffsetAt(local));
  // Where the clocks skip this time, the smaller offset leads past the change.
  offset = std::min(offset, OffsetAt(local - offset));
  // Going from one hour to two at 01:00 UTC skips local 02:30. The smaller offset, one hour, gives
  // 01:30 UTC, which reads as 03:30 after the change.
  return (*this - TimeSpan(offset * kSecond)).WithKind(DateTimeKind::Utc);
}

int DateTime::Year() const { return int(CalendarDay(_ticks).year()); }
int DateTime::Month() const { return int(unsigned(CalendarDay(_ticks).month())); }
int DateTime::Day() const { return int(unsigned(CalendarDay(_ticks).day())); }
int DateTime::DayOfYear() const { return int((_ticks - DateTime(Year(), 1, 1)._ticks) / kDay) + 1; }
// Day 0, the first of year 1, is a Monday, so adding 1 puts Sunday at 0.
int DateTime::DayOfWeek() const { return int((_ticks / kDay + 1) % 7); }

// A sum before year 1 is raised to zero ticks by the constructor and so becomes "not set".
DateTime DateTime::operator+(TimeSpan span) const { return DateTime(AddWithinLimits(_ticks, span.Ticks()), _kind); }

DateTime DateTime::AddMonths(int months) const {
  auto day = CalendarDay(_ticks);
  auto moved = day + std::chrono::months(months);
  // 31 January plus one month is 31 February, which does not exist, so the last day of February is
  // taken.
  if (!moved.ok()) moved = moved.year() / moved.month() / std::chrono::last;
  return DateTime(TicksOf(moved) + _ticks % kDay, _kind);
}

std::optional<DateTime> DateTime::Parse(std::string_view text) {
  Scanner scanner(text);
  std::int64_t day = 0, time = 0;
  if (!ScanDate(scanner, day)) return std::nullopt;
  // The time may be missing, but after a "T" or a space it must follow.
  if ((scanner.Skip('T') || scanner.Skip(' ')) && !ScanTimeOfDay(scanner, time)) return std::nullopt;
  DateTime date(day + time);
  if (scanner.Skip('Z')) date = date.WithKind(DateTimeKind::Utc);
  bool isAhead = scanner.Skip('+');
  // "+02:00", "+0200" and "+02" all work. A time ahead of UTC has its offset subtracted:
  // 14:00+02:00 is 12:00 UTC, then converted to the device's zone.
  if (isAhead || scanner.Skip('-')) {
    int hours = 0, minutes = 0;
    if (!scanner.Number(hours, 2)) return std::nullopt;
    scanner.Skip(':');
    scanner.Number(minutes, 2);
    TimeSpan offset(hours, minutes, 0);
    date = (isAhead ? date - offset : date + offset).WithKind(DateTimeKind::Utc).ToLocal();
  }
  return scanner.IsAtEnd() ? std::optional(date) : std::nullopt;
}

std::string DateTime::ToIso() const {
  std::string text = ToString("yyyy-MM-ddTHH:mm:ss");
  if (auto fraction = _ticks % kSecond) {
    text += fmt::format(".{:07}", fraction);
    // 5000000 ticks become ".5000000" and then ".5". The fraction is not zero here, so trimming
    // stops before the point.
    text.resize(text.find_last_not_of('0') + 1);
  }
  if (_kind == DateTimeKind::Utc) text += 'Z';
  if (_kind == DateTimeKind::Local) {
    // The distance from the UTC time in minutes: 330 gives "+05:30".
    std::int64_t offset = (_ticks - ToUtc()._ticks) / kSecond / 60;
    text += fmt::format("{}{:02}:{:02}", offset < 0 ? '-' : '+', std::abs(offset) / 60, std::abs(offset) % 60);
  }
  return text;
}

std::string DateTime::ToString(std::string_view pattern) const {
  return FillDatePattern(pattern, {.year = Year(),
                                   .month = Month(),
                                   .day = Day(),
                                   .hour = Hour(),
                                   .minute = Minute(),
                                   .second = Second(),
                                   .ticks = int(_ticks % kSecond)});
}

// ---- JSON

void Codec<TimeSpan>::Read(TimeSpan& value, const Json& json) {
  // Anything but a string is read as a number of seconds. A string that does not parse gives a
  // zero length.
  if (!json.is_string())
    value = TimeSpan::FromSeconds(detail::ReadReal(json));
  else if (!SetText(value, {json.get_string().data(), json.get_string().size()}))
    value = {};
}

void Codec<TimeSpan>::Write(TimeSpan value, std::string& out) { detail::WriteText(value.ToString(), out); }

// On failure value stays as it was, so Read has to reset it itself.
bool Codec<TimeSpan>::SetText(TimeSpan& value, std::string_view text) {
  auto span = TimeSpan::Parse(text);
  if (span) value = *span;
  return span.has_value();
}

void Codec<DateTime>::Read(DateTime& value, const Json& json) {
  // Whole numbers are Unix seconds in UTC. Other kinds of JSON, fractional numbers among them,
  // give "not set" unless they are strings that parse.
  if (json.is_int64())
    value = DateTime::FromUnixSeconds(json.get_int64());
  else if (!json.is_string() || !SetText(value, {json.get_string().data(), json.get_string().size()}))
    value = {};
}

void Codec<DateTime>::Write(DateTime value, std::string& out) { detail::WriteText(value.ToIso(), out); }

bool Codec<DateTime>::SetText(DateTime& value, std::string_view text) {
  auto date = DateTime::Parse(text);
  if (date) value = *date;
  return date.has_value();
}

}  // namespace engine
