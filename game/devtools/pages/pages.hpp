#pragma once
#include "game/game.hpp"

namespace engine {
class Container;
}

namespace game::devtools {

class Developers;

// The pages of no feature in particular.

/// The amounts of everything that the player owns in numbers.
void BindValuablesPage(Container& container);
/// Shifts the game's clocks by days, hours, minutes and seconds.
void BindClocksPage(Container& container, Developers& developers);
/// The saves that are kept, and the way back to them.
void BindDumpsPage(Container& container, Developers& developers);
/// Remote models and tables, to be copied.
void BindRemotePages(Container& container);
/// Windows, rewards, and the end of the level.
void BindTestPages(Container& container);
/// What the game would have sent.
void BindSentPage(Container& container);

}  // namespace game::devtools
