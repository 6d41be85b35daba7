#pragma once
#include "game/game.hpp"

namespace game::currencies {

/// Helpers outside of levels: one charges collections, the other shortens the waiting for quests.
enum class MetaBoosterType { Charger, Stopwatch };
BOOST_DESCRIBE_ENUM(MetaBoosterType, Charger, Stopwatch)

}  // namespace game::currencies
