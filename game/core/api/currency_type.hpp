#pragma once
#include "game/game.hpp"

namespace game::currencies {

/// What the player pays with.
enum class CurrencyType { Coin, Vararoz, Star, WofToken, Energy };
BOOST_DESCRIBE_ENUM(CurrencyType, Coin, Vararoz, Star, WofToken, Energy)

}  // namespace game::currencies
