#pragma once

namespace engine {

/// The parts of a date or a length of time that a pattern can name.
struct DateParts {
  int year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0;
  int ticks = 0;  ///< of 100 ns, within the second
};

/// Fills "yyyy-MM-dd HH:mm:ss"; a backslash takes the next character as it is.
std::string FillDatePattern(std::string_view pattern, const DateParts& parts);

/// "D2", "F2", or a picture such as "00", "0.0", "#" and "##.###".
std::string FillNumberPattern(std::string_view pattern, double value);

}  // namespace engine
