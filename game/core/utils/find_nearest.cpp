#include "game/core/api/find_nearest.hpp"

#include "engine/scene/transform.hpp"

namespace game::core {

Transform* FindNearestOrCloseTo(const Transform& target, std::span<Transform* const> candidates, float tolerance) {
  Transform* nearest = nullptr;
  float best = std::numeric_limits<float>::max();
  for (Transform* candidate : candidates) {
    const float distance = (Vec2(candidate->GetPosition()) - Vec2(target.GetPosition())).Length();
    if (distance > tolerance && distance >= best) continue;
    nearest = candidate;
    best = distance;
  }
  return nearest;
}

}  // namespace game::core
