#pragma once
#include "engine/container/container.hpp"
#include "game/game.hpp"

namespace game::tutorials {

/// For developers: forgets what was taught, and begins any lesson of the level or the home screen that is open.
void BindLessonsPage(Container& container);

}  // namespace game::tutorials
