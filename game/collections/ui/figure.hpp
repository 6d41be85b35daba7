#pragma once
#include "engine/scene/object.hpp"
#include "game/characters/api/character_view.hpp"

namespace game::collections {

/// Puts the figure of a collection into the object, in place of the one before.
void ShowFigure(std::string_view avatarId, Object& parent, characters::CharacterFrame frame);

}  // namespace game::collections
