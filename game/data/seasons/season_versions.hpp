#pragma once
#include "game/game.hpp"

namespace game::data {

/// The name of the second version, where there is one.
std::string DecorateNameWithVersion(std::string assetKey);

}  // namespace game::data
