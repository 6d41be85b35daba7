#include "engine/records/date_time.hpp"

#include <gtest/gtest.h>

#include "engine/records/json.hpp"
#include "tests/support/time_zone.hpp"

namespace engine {
namespace {

class DateTimeTest : public testing::Test {
  const TimeZone _zone{TimeZone::kBerlin};
};

TEST_F(DateTimeTest, ReadsEveryForm) {
  struct {
    std::string_view text, iso;
  } cases[] = {
      {"2024-03-15T14:05:09", "2024-03-15T14:05:09"},
      {"2024-03-15T14:05:09.1234567Z", "2024-03-15T14:05:09.1234567Z"},
      {"2024-03-15T14:05:09.500Z", "2024-03-15T14:05:09.5Z"},
      {"2024-07-15T14:05:09+05:30", "2024-07-15T10:35:09+02:00"},
      {"2024-03-15", "2024-03-15T00:00:00"},
      {"03/15/2024 14:05:09", "2024-03-15T14:05:09"},
      {"3/5/2024 2:05:09 PM", "2024-03-05T14:05:09"},
      {"3/5/2024 12:05:09 AM", "2024-03-05T00:05:09"},
      {"15.03.2024", "2024-03-15T00:00:00"},
  };
  for (auto& test : cases) {
    auto date = DateTime::Parse(test.text);
    ASSERT_TRUE(date) << test.text;
    EXPECT_EQ(date->ToIso(), test.iso);
  }
  for (auto text : {"", "soon", "2024-02-30", "2024-03-15T25:00:00", "13/13/2024", "2024-03-15T14:05:09 or so", "1/2"})
    EXPECT_FALSE(DateTime::Parse(text)) << text;
}

TEST_F(DateTimeTest, ConvertsBetweenZonesAroundAClockChange) {
  // At 1:00 UTC the local clocks jump from 2:00 to 3:00.
  DateTime before(2024, 3, 31, 0, 59, 59, DateTimeKind::Utc);
  EXPECT_EQ(before.ToLocal().ToIso(), "2024-03-31T01:59:59+01:00");
  EXPECT_EQ((before + TimeSpan(0, 0, 1)).ToLocal().ToIso(), "2024-03-31T03:00:00+02:00");
  for (int minutes = -180; minutes <= 180; minutes += 30) {
    DateTime utc = before.AddMinutes(minutes);
    EXPECT_EQ(utc.ToLocal().ToUtc(), utc);
  }
}

TEST_F(DateTimeTest, TimesThatTheClocksSkipAreThoseAfterTheChange) {
  EXPECT_EQ(DateTime(2024, 3, 31, 2, 30, 0).ToUtc().ToLocal().ToIso(), "2024-03-31T03:30:00+02:00");
  const TimeZone zone(TimeZone::kSantiago);
  EXPECT_EQ(DateTime(2024, 9, 8).ToUtc().ToLocal().ToIso(), "2024-09-08T01:00:00-03:00");
}

TEST_F(DateTimeTest, StopsAtItsLimits) {
  EXPECT_EQ(DateTime::Max() + TimeSpan(1), DateTime::Max());
  EXPECT_EQ(DateTime::Max() + TimeSpan::Max(), DateTime::Max());
  EXPECT_FALSE((DateTime(1, 1, 2) - TimeSpan(2, 0, 0, 0)).IsSet());
  EXPECT_EQ(DateTime::Max().ToIso(), "9999-12-31T23:59:59.9999999");
  EXPECT_EQ(TimeSpan::Max() + TimeSpan::Max(), TimeSpan::Max());
  EXPECT_EQ(-TimeSpan::Min(), TimeSpan::Max());
  EXPECT_FALSE(DateTime().ToLocal().IsSet());
}

TEST_F(DateTimeTest, CountsDaysAndSeconds) {
  DateTime date(2024, 12, 31, 23, 0, 0, DateTimeKind::Utc);
  EXPECT_EQ(date.DayOfYear(), 366);
  EXPECT_EQ(date.DayOfWeek(), 2);
  EXPECT_EQ(date.AddMonths(-10).ToString("dd.MM.yyyy"), "29.02.2024");
  EXPECT_EQ(DateTime::FromUnixSeconds(1700000000).ToIso(), "2023-11-14T22:13:20Z");
  EXPECT_EQ(DateTime::FromUnixSeconds(1700000000).ToUnixSeconds(), 1700000000);
  EXPECT_EQ((date - date.AddHours(47)).Days(), -1);
}

TEST_F(DateTimeTest, LengthsOfTimeHaveTheirForms) {
  struct {
    std::string_view text;
    TimeSpan span;
    std::string_view written;
  } cases[] = {{"02:03:04:05", TimeSpan(2, 3, 4, 5), "2.03:04:05"},
               {"03:04:05", TimeSpan(3, 4, 5), "03:04:05"},
               {"2.03:04:05.5", TimeSpan(2, 3, 4, 5, 500), "2.03:04:05.5000000"},
               {"-00:00:10", TimeSpan(0, 0, -10), "-00:00:10"}};
  for (auto& test : cases) {
    EXPECT_EQ(TimeSpan::Parse(test.text), test.span) << test.text;
    EXPECT_EQ(test.span.ToString(), test.written);
  }
  for (auto text : {"", "5", "a:b", "1:2:3:4:5", "1:2 ", "99999999:00:00:00"})
    EXPECT_FALSE(TimeSpan::Parse(text)) << text;
}

TEST_F(DateTimeTest, TextThatIsNoDateIsNotSet) {
  EXPECT_FALSE(FromJson<DateTime>(R"("tomorrow")").IsSet());
  EXPECT_EQ(WriteJson(FromJson<DateTime>(R"("2024-03-15T14:05:09Z")")), R"("2024-03-15T14:05:09Z")");
  EXPECT_EQ(WriteJson(DateTime()), R"("0001-01-01T00:00:00")");
}

TEST_F(DateTimeTest, ComparesMomentsOfDifferentZones) {
  const DateTime utc(2024, 7, 15, 12, 0, 0, DateTimeKind::Utc), local = utc.ToLocal();
  EXPECT_EQ(local, utc);
  EXPECT_EQ((local - utc).Ticks(), 0);
  EXPECT_LT(local, utc.AddSeconds(1));
  EXPECT_LT(DateTime(), local) << "not set is before everything";
}

}  // namespace
}  // namespace engine
