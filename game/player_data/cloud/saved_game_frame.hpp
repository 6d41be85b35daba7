#pragma once
#include "game/game.hpp"

namespace game::player_data {

// In the player's account the progress lies as one text object in the published format MS-NRBF.

std::string WrapSavedGame(std::string_view text);
/// Throws if the bytes are something else.
std::string UnwrapSavedGame(std::string_view bytes);

}  // namespace game::player_data
