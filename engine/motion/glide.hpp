#pragma once
#include "engine/math/vec.hpp"

namespace engine {

// How something moves that the player drags and flings, in units of canvases. `wayBack` leads from where it is to the
// nearest place where it may rest.

/// One frame on its own: it slows down, and springs back from beyond its ends.
void Glide(Vec2& position, Vec2& velocity, Vec2 wayBack, float seconds);

/// How far it follows a finger that pulls it beyond its end: less and less, and never as far as `room`.
Vec2 GiveWay(Vec2 distance, Vec2 room);

}  // namespace engine
