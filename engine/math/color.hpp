#pragma once
#include <boost/describe.hpp>
#include <optional>
#include <string_view>

namespace engine {

/// Straight (not premultiplied) red, green, blue and alpha from 0 to 1.
struct Color {
  float r = 1, g = 1, b = 1, a = 1;

  constexpr Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
  constexpr Color operator*(const Color& o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
  constexpr bool operator==(const Color&) const = default;

  /// "#" with 3, 4, 6 or 8 digits, or a colour's name.
  static std::optional<Color> Parse(std::string_view text);
  /// The same, magenta where the text is no colour.
  static Color From(std::string_view text);
};
BOOST_DESCRIBE_STRUCT(Color, (), (r, g, b, a))

constexpr Color Lerp(const Color& a, const Color& b, float t) {
  return {a.r + (b.r - a.r) * t, a.g + (b.g - a.g) * t, a.b + (b.b - a.b) * t, a.a + (b.a - a.a) * t};
}

}  // namespace engine
