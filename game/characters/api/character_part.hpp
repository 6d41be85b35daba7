#pragma once
#include "game/game.hpp"

namespace game::characters {

/// What can be changed about a character.
enum class CharacterPart { None, Face, Costume, Item };
BOOST_DESCRIBE_ENUM(CharacterPart, None, Face, Costume, Item)

}  // namespace game::characters
