#include "game/player_data/cloud/saved_game_frame.hpp"

namespace game::player_data {
namespace {

using namespace std::literals;

/// Header with version 1.0, then the beginning of text object 1.
constexpr std::string_view kStart = "\0\1\0\0\0\xff\xff\xff\xff\1\0\0\0\0\0\0\0\6\1\0\0\0"sv;
constexpr char kEnd = '\x0b';

}  // namespace

std::string WrapSavedGame(std::string_view text) {
  std::string bytes(kStart);
  std::size_t length = text.size();
  for (; length >= 0x80; length >>= 7) bytes += char(length | 0x80);
  bytes += char(length);
  bytes += text;
  return bytes + kEnd;
}

std::string UnwrapSavedGame(std::string_view bytes) {
  if (bytes.starts_with(kStart) && bytes.ends_with(kEnd)) {
    const std::string_view rest = bytes.substr(kStart.size(), bytes.size() - kStart.size() - 1);
    std::uint64_t length = 0;
    for (std::size_t i = 0; i < rest.size() && i < 5; ++i) {
      length |= std::uint64_t(rest[i] & 0x7f) << (7 * i);
      if (rest[i] & 0x80) continue;
      if (rest.size() - i - 1 != length) break;
      return std::string(rest.substr(i + 1));
    }
  }
  throw std::runtime_error("These bytes are no saved game");
}

}  // namespace game::player_data
