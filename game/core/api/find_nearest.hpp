#pragma once
#include <span>

#include "game/game.hpp"

namespace engine {
class Transform;
}

namespace game::core {

/// The candidate next to the target, in the plane. Among those within the tolerance, the last one wins. Null when there
/// is none.
Transform* FindNearestOrCloseTo(const Transform& target, std::span<Transform* const> candidates, float tolerance = 2);

}  // namespace game::core
