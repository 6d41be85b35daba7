#pragma once
#include "engine/motion/tweens.hpp"

namespace game::level {

/// Something that was inside of something else flies in an arc to the place that it has, and grows to its size.
inline Tween JumpOut(Object& object, Vec2 from) {
  constexpr float kSeconds = 0.5f, kHeight = 2;
  Transform& transform = object.transform;
  const Vec2 place = transform.GetLocalPosition(), size = transform.GetLocalScale();
  transform.SetPosition(from);
  transform.SetLocalScale(Vec3(size * 0.3f));
  Scale(object, size, kSeconds);
  return Jump(object, place, kHeight * size.y, 1, kSeconds, Space::Local);  // a close-up may be opening
}

}  // namespace game::level
