#pragma once
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::collections {

/// Puts the portrait of a collection's friend into the object, in place of the one before.
void ShowPortrait(std::string_view avatarId, Object& parent);

}  // namespace game::collections
