#pragma once
#include "game/game.hpp"

namespace engine {
class Container;
}

namespace game::devtools {

class Developers;

/// Shifts the game's clocks by days, hours, minutes and seconds.
void BindClocksPage(Container& container, Developers& developers);

}  // namespace game::devtools
