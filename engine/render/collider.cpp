#include "engine/render/collider.hpp"

#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"

namespace engine {

/// How far the middle of a gap may be from the paint around it, in fingertips.
constexpr float kGap = 4;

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

/// Whether there is paint to both sides of a point: so it is between the rungs of a ladder.
static bool IsInGap(const Sprite& sprite, Vec2 pixel, float reach) {
  const float step = reach / 12;
  const auto meetsPaint = [&](Vec2 way) {
    for (float distance = step; distance <= reach; distance += step)
      if (sprite.HasPaint(pixel + way * distance, step / 2)) return true;
    return false;
  };
  return std::ranges::any_of(std::array{Vec2{1, 0}, Vec2{0, 1}, Vec2{0.7f, 0.7f}, Vec2{0.7f, -0.7f}},
                             [&](Vec2 way) { return meetsPaint(way) && meetsPaint(-way); });
}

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
  const Vec2 pixel = ((*toLocal)(worldPoint)-box.min) * pixels;
  const float radius = tolerance / scale;
  return sprite.HasPaint(pixel, radius) || (radius > 0 && IsInGap(sprite, pixel, kGap * radius));
}

Rect PaintCollider::GetWorldBounds() const {
  auto* renderer = GetObject().Get<SpriteRenderer>();
  return renderer ? renderer->GetWorldBounds() : Rect{GetTransform().GetPosition(), GetTransform().GetPosition()};
}

}  // namespace engine
