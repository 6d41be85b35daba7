#pragma once
#include "engine/records/date_time.hpp"
#include "engine/records/json.hpp"

namespace engine {

/// A value to be put into a text.
class FormatValue {
 public:
  template <std::integral T>
  FormatValue(T value) : _value(std::int64_t(value)) {}
  FormatValue(bool value) : _value(std::string(value ? "True" : "False")) {}
  FormatValue(float value) : _value(value) {}
  FormatValue(double value) : _value(value) {}
  FormatValue(const char* text) : _value(std::string(text)) {}
  FormatValue(std::string_view text) : _value(std::string(text)) {}
  FormatValue(std::string text) : _value(std::move(text)) {}
  FormatValue(DateTime date) : _value(date) {}
  FormatValue(TimeSpan span) : _value(span) {}
  template <DescribedEnum T>
  FormatValue(T value) : _value(detail::KeyText(value)) {}
  template <Record T>
  FormatValue(const T& record) : _value(WriteJson(record)) {}

  /// Numbers by "D2", "F2" or a picture such as "0.0" or "##.###"; dates and times by their patterns.
  std::string ToString(std::string_view format = {}) const;
  bool operator==(const FormatValue&) const = default;

 private:
  std::variant<std::int64_t, float, double, std::string, DateTime, TimeSpan> _value;
};

/// Gives the value of a placeholder, or none: then it stays in the text.
using FormatLookup = std::function<std::optional<FormatValue>(std::string_view name)>;

/// Fills "{0}", "{0:D2}", "{Name}" and "{@Record}"; "{{" is a brace.
std::string FormatWith(std::string_view pattern, const FormatLookup& lookup);
/// Numbers are positions. Names take the values in the order in which they first appear, and each "{}" the next one.
std::string Format(std::string_view pattern, std::span<const FormatValue> values);

template <class... T>
std::string Format(std::string_view pattern, const T&... values) {
  return Format(pattern, std::span<const FormatValue>(std::array<FormatValue, sizeof...(T)>{FormatValue(values)...}));
}

}  // namespace engine
