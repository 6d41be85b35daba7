#include "engine/math/color.hpp"

#include <array>
#include <charconv>

namespace engine {
namespace {

struct Named {
  std::string_view name;
  std::uint32_t rgb;
};
constexpr std::array kNames{
    Named{"black", 0x000000}, Named{"white", 0xffffff},   Named{"red", 0xff0000},    Named{"green", 0x008000},
    Named{"blue", 0x0000ff},  Named{"yellow", 0xffff00},  Named{"orange", 0xffa500}, Named{"purple", 0x800080},
    Named{"cyan", 0x00ffff},  Named{"magenta", 0xff00ff}, Named{"grey", 0x808080},   Named{"silver", 0xc0c0c0},
    Named{"brown", 0xa52a2a}, Named{"lime", 0x00ff00},    Named{"navy", 0x000080},   Named{"teal", 0x008080},
};

Color FromBytes(std::uint32_t rgba) {
  auto part = [&](int shift) { return float(rgba >> shift & 255) / 255; };
  return {part(24), part(16), part(8), part(0)};
}

}  // namespace

std::optional<Color> Color::Parse(std::string_view text) {
  if (!text.starts_with('#')) {
    if (text == "clear") return Color{0, 0, 0, 0};
    for (auto& named : kNames)
      if (named.name == text) return FromBytes(named.rgb << 8 | 255);
    return std::nullopt;
  }
  text.remove_prefix(1);
  std::string digits;
  if (text.size() == 3 || text.size() == 4)
    for (char c : text) digits.append(2, c);
  else if (text.size() == 6 || text.size() == 8)
    digits = text;
  else
    return std::nullopt;
  if (digits.size() == 6) digits += "ff";
  std::uint32_t rgba = 0;
  auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), rgba, 16);
  if (error != std::errc{} || end != digits.data() + digits.size()) return std::nullopt;
  return FromBytes(rgba);
}

Color Color::From(std::string_view text) { return Parse(text).value_or(Color{1, 0, 1, 1}); }

}  // namespace engine
