#pragma once
#include "game/game.hpp"

namespace engine {
class Container;
}

namespace game::platform {

/// The name of a moment, and what is heard then.
using MomentSounds = std::vector<std::pair<std::string_view, std::string_view>>;

/// The installer of the feature that the moments belong to calls this.
void BindSounds(Container& container, MomentSounds sounds);

}  // namespace game::platform
