#pragma once
#include "engine/math/vec.hpp"
#include "game/game.hpp"

namespace game::ui {

/// A point of a rectangle.
enum class PivotType {
  TopLeft,
  TopRight,
  Center,
  BottomLeft,
  BottomRight,
  TopCenter,
  BottomCenter,
  CenterLeft,
  CenterRight
};
BOOST_DESCRIBE_ENUM(PivotType, TopLeft, TopRight, Center, BottomLeft, BottomRight, TopCenter, BottomCenter, CenterLeft,
                    CenterRight)

/// From the rectangle's middle to the point, in halves of its size.
constexpr Vec2 GetSide(PivotType pivot) {
  constexpr Vec2 kSides[]{{-1, 1}, {1, 1}, {0, 0}, {-1, -1}, {1, -1}, {0, 1}, {0, -1}, {-1, 0}, {1, 0}};
  return kSides[std::size_t(pivot)];
}

}  // namespace game::ui
