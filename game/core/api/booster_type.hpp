#pragma once
#include "game/game.hpp"

namespace game::boosters {

/// The helpers that the player can use in a level.
enum class BoosterType { Search, Compass, Magnet, Magic, Lantern, SuperCompass, Ufo, ExtraMagic, Pepper };
BOOST_DESCRIBE_ENUM(BoosterType, Search, Compass, Magnet, Magic, Lantern, SuperCompass, Ufo, ExtraMagic, Pepper)

}  // namespace game::boosters
