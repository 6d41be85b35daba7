#include "game/data/remote/version.hpp"

#include <charconv>

namespace game::data {

std::optional<Version> ParseVersion(std::string_view text) {
  Version version{-1, -1, -1, -1};
  const char *next = text.data(), *const end = next + text.size();
  for (std::size_t i = 0; i < version.size(); ++i) {
    const auto [stop, error] = std::from_chars(next, end, version[i]);
    if (error != std::errc{} || version[i] < 0) return std::nullopt;
    if (stop == end) return i > 0 ? std::optional(version) : std::nullopt;
    if (*stop != '.') return std::nullopt;
    next = stop + 1;
  }
  return std::nullopt;
}

}  // namespace game::data
