#pragma once
#include "engine/render/drawable.hpp"

namespace engine {

/// Makes an object of the world touchable. It lies where the object's sprite lies, just above it.
class Collider : public Drawable {
 public:
  Sorting GetSorting() const override;
  bool Overlaps(const Collider& other) const { return GetWorldBounds().Overlaps(other.GetWorldBounds()); }

 private:
  BOOST_DESCRIBE_CLASS(Collider, (Drawable), (), (), ())
};

/// A touchable box around the object's place; one without a size takes that of the object's sprite.
class BoxCollider final : public Collider {
 public:
  bool Hits(Vec2 worldPoint, float tolerance) const override;
  Rect GetWorldBounds() const override;

  Vec2 offset, size;

 private:
  Rect GetLocalBounds() const;
  BOOST_DESCRIBE_CLASS(BoxCollider, (Collider), (offset, size), (), ())
};

/// Touchable where the object's sprite has paint. A near miss counts too, as does a gap in something hollow, unless
/// somebody else's paint is hit.
class PaintCollider final : public Collider {
 public:
  bool Hits(Vec2 worldPoint, float tolerance) const override;
  Rect GetWorldBounds() const override;
  BOOST_DESCRIBE_CLASS(PaintCollider, (Collider), (), (), ())
};

}  // namespace engine
