#pragma once
#include "game/game.hpp"

namespace game::journey {

/// What the avatar can do on the map.
enum class AbilityType { None, Staff, Fairy, Butterfly, Crystal, Windhorn, Magnet };
BOOST_DESCRIBE_ENUM(AbilityType, None, Staff, Fairy, Butterfly, Crystal, Windhorn, Magnet)

}  // namespace game::journey
