#pragma once
#include "game/game.hpp"

namespace game::data {

/// Two to four numbers, as in "1.0.2". A missing one is less than 0.
using Version = std::array<int, 4>;

/// Nothing, which is less than every version, for any other text.
std::optional<Version> ParseVersion(std::string_view text);

}  // namespace game::data
