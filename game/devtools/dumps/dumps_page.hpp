#pragma once
#include "game/game.hpp"

namespace engine {
class Container;
}

namespace game::devtools {

class Developers;

/// The saves that are kept, and the way back to them.
void BindDumpsPage(Container& container, Developers& developers);

}  // namespace game::devtools
