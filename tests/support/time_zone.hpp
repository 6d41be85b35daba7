#pragma once
#include <cstdlib>
#include <ctime>

/// Puts the device into another time zone while it lives.
class TimeZone {
 public:
  static constexpr const char* kBerlin = "CET-1CEST,M3.5.0,M10.5.0/3";         ///< whose clocks change
  static constexpr const char* kSantiago = "<-04>4<-03>,M9.1.6/24,M4.1.6/24";  ///< whose clocks change at midnight

  explicit TimeZone(const char* zone) { Set(zone); }
  ~TimeZone() { Set("UTC0"); }
  TimeZone(const TimeZone&) = delete;
  TimeZone& operator=(const TimeZone&) = delete;

 private:
  static void Set(const char* zone) {
    setenv("TZ", zone, 1);
    tzset();
  }
};
