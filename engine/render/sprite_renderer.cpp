/*
 * Draws a sprite in its object's world transform and reports the box it covers there; a size of
 * zero on both axes stands for the sprite's own size.
 */
#include "engine/render/sprite_renderer.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"

namespace engine {

COMPONENT(SpriteRenderer);
COMPONENT(SpriteMask);
COMPONENT(SortingGroup);

void SpriteRenderer::Draw(Painter& painter) {
  if (!_sprite) return;
  const Affine& place = GetTransform().GetWorld();
  if (_size == Vec2{})
    painter.Draw(_sprite, place, _color);
  else
    painter.Draw(_sprite, place, GetLocalBounds(), {.color = _color, .borderScale = 1 / kPixelsPerUnit});
}

Vec2 SpriteRenderer::GetSize() const { return GetLocalBounds().Size(); }

Rect SpriteRenderer::GetLocalBounds() const {
  if (!_sprite) return {};
  if (_size == Vec2{}) return _sprite.GetBounds();
  // Size (4, 2) with pivot (0.5, 0.5) starts the box at (-2, -1), so the pivot lands on the
  // origin.
  return Rect::At(-(_size * _sprite.GetPivot()), _size);
}

Rect SpriteRenderer::GetWorldBounds() const { return GetTransform().GetWorld().Bounds(GetLocalBounds()); }

}  // namespace engine
