#pragma once
#include "game/game.hpp"

namespace game::lobby {

/// The screens that the lobby's footer leads to.
enum class LobbyScreenType { None, Locked, Home, Shop, Collections, Journey, Daily, Events };
BOOST_DESCRIBE_ENUM(LobbyScreenType, None, Locked, Home, Shop, Collections, Journey, Daily, Events)

/// The lists on the home tab.
enum class HomeScreenType { Classic, Premium, Daily, None };
BOOST_DESCRIBE_ENUM(HomeScreenType, Classic, Premium, Daily, None)

}  // namespace game::lobby
