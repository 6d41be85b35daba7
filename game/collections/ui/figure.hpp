#pragma once
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::collections {

/// Puts the figure of a collection into the object, in place of the one before; nothing for an unknown one.
void ShowFigure(std::string_view avatarId, Object& parent);

}  // namespace game::collections
