#pragma once
#include <optional>

#include "engine/math/rect.hpp"

namespace engine {

/// Maps points of the plane: p -> x * p.x + y * p.y + origin.
struct Affine {
  Vec2 x{1, 0}, y{0, 1}, origin;

  static Affine Make(Vec2 origin, float degrees, Vec2 scale) {
    float c = std::cos(Radians(degrees)), s = std::sin(Radians(degrees));
    return {{c * scale.x, s * scale.x}, {-s * scale.y, c * scale.y}, origin};
  }

  constexpr Vec2 operator()(Vec2 p) const { return x * p.x + y * p.y + origin; }
  constexpr Vec2 Direction(Vec2 d) const { return x * d.x + y * d.y; }
  /// First `inner`, then this.
  constexpr Affine operator*(const Affine& inner) const {
    return {Direction(inner.x), Direction(inner.y), (*this)(inner.origin)};
  }
  constexpr float Determinant() const { return x.Cross(y); }
  /// None where everything was squashed to a line or a point.
  constexpr std::optional<Affine> Inverse() const {
    float d = Determinant();
    if (d * d < 1e-24f) return std::nullopt;
    Affine r{{y.y / d, -x.y / d}, {-y.x / d, x.x / d}, {}};
    r.origin = -r.Direction(origin);
    return r;
  }
  /// The smallest upright box around the mapped one.
  constexpr Rect Bounds(const Rect& r) const {
    Vec2 first = (*this)(r.min);
    Rect box{first, first};
    for (Vec2 corner : r.Corners()) box = box.With((*this)(corner));
    return box;
  }
  constexpr bool operator==(const Affine&) const = default;
};

}  // namespace engine
