#pragma once
#include "engine/draw/sprite.hpp"
#include "game/game.hpp"

namespace game::collections {

/// The coloured medal of a season.
Sprite GetBadgeSprite(std::string_view seasonId);
/// What lies behind the reward of its collection. Seasons from the eighth on share those of the first ones.
Sprite GetRewardBackground(std::string_view seasonId);

}  // namespace game::collections
