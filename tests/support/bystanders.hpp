#pragma once
#include "engine/container/container.hpp"
#include "game/game.hpp"

namespace game {

/// For stages with a part of the game: the services that it always finds around it, in forms that do nothing. Comes
/// first, so that whatever the test binds itself takes their place.
void BindBystanders(Container& container);

/// For classes that a test makes by hand.
struct Bystanders : Container {
  Bystanders() { BindBystanders(*this); }
};

}  // namespace game
