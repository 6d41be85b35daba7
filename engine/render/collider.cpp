#include "engine/render/collider.hpp"

#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"

namespace engine {

COMPONENT(BoxCollider);
COMPONENT(PaintCollider);

Sorting Collider::GetSorting() const {
  auto* renderer = GetObject().Get<SpriteRenderer>();
  return renderer ? renderer->GetSorting() : Drawable::GetSorting();
}

Rect BoxCollider::GetLocalBounds() const {
  auto* renderer = size == Vec2{} ? GetObject().Get<SpriteRenderer>() : nullptr;
  Rect box = renderer ? renderer->GetLocalBounds() : Rect::Around({}, size);
  return {box.min + offset, box.max + offset};
}

bool BoxCollider::Hits(Vec2 worldPoint, float) const {
  auto toLocal = GetTransform().GetWorld().Inverse();
  return toLocal && GetLocalBounds().Contains((*toLocal)(worldPoint));
}

Rect BoxCollider::GetWorldBounds() const { return GetTransform().GetWorld().Bounds(GetLocalBounds()); }

bool PaintCollider::Hits(Vec2 worldPoint, float tolerance) const {
  auto* renderer = GetObject().Get<SpriteRenderer>();
  if (!renderer || !renderer->GetSprite() || !renderer->GetWorldBounds().Grown(tolerance).Contains(worldPoint))
    return false;
  const Affine& place = GetTransform().GetWorld();
  auto toLocal = place.Inverse();
  if (!toLocal) return false;
  const Sprite& sprite = renderer->GetSprite();
  Rect box = renderer->GetLocalBounds();
  Vec2 pixels{sprite.GetSize().x / box.Width(), sprite.GetSize().y / box.Height()};
  float scale = std::sqrt(std::abs(place.Determinant()) / (pixels.x * pixels.y));
  return sprite.HasPaint(((*toLocal)(worldPoint)-box.min) * pixels, tolerance / scale);
}

Rect PaintCollider::GetWorldBounds() const {
  auto* renderer = GetObject().Get<SpriteRenderer>();
  return renderer ? renderer->GetWorldBounds() : Rect{GetTransform().GetPosition(), GetTransform().GetPosition()};
}

}  // namespace engine
