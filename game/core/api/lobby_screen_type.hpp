#pragma once
#include "game/game.hpp"

namespace game::lobby {

/// The screens that the lobby's footer leads to.
enum class LobbyScreenType { None, Locked, Home, Shop, Collections, Journey, Daily, Events };
BOOST_DESCRIBE_ENUM(LobbyScreenType, None, Locked, Home, Shop, Collections, Journey, Daily, Events)

}  // namespace game::lobby
