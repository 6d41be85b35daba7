#pragma once
#include <algorithm>
#include <array>

#include "engine/math/vec.hpp"

namespace engine {

/// An axis-aligned box; `min` is the lower left corner.
struct Rect {
  Vec2 min, max;

  static constexpr Rect At(Vec2 corner, Vec2 size) { return {corner, corner + size}; }
  static constexpr Rect Around(Vec2 center, Vec2 size) { return {center - size * 0.5f, center + size * 0.5f}; }

  constexpr Vec2 Size() const { return max - min; }
  constexpr float Width() const { return max.x - min.x; }
  constexpr float Height() const { return max.y - min.y; }
  constexpr Vec2 Center() const { return (min + max) * 0.5f; }
  /// The point at (0, 0) lower left to (1, 1) upper right.
  constexpr Vec2 Inner(Vec2 share) const { return min + Size() * share; }
  /// Lower left, upper left, upper right, lower right.
  constexpr std::array<Vec2, 4> Corners() const { return {min, Vec2{min.x, max.y}, max, Vec2{max.x, min.y}}; }
  constexpr bool Contains(Vec2 p) const { return p.x >= min.x && p.x <= max.x && p.y >= min.y && p.y <= max.y; }
  constexpr bool Overlaps(Rect o) const {
    return min.x <= o.max.x && o.min.x <= max.x && min.y <= o.max.y && o.min.y <= max.y;
  }
  constexpr Rect Grown(float by) const { return {min - Vec2{by, by}, max + Vec2{by, by}}; }
  constexpr Rect With(Vec2 p) const {
    return {{std::min(min.x, p.x), std::min(min.y, p.y)}, {std::max(max.x, p.x), std::max(max.y, p.y)}};
  }
  constexpr Rect With(Rect o) const { return With(o.min).With(o.max); }
  constexpr bool operator==(const Rect&) const = default;
};
BOOST_DESCRIBE_STRUCT(Rect, (), (min, max))

}  // namespace engine
