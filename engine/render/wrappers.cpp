/*
 * Brackets drawing with painter state: what Open() pushes, a group or a clip, Close() pops, and an
 * Open() that answers false has pushed nothing.
 */
#include "engine/render/wrappers.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"

namespace engine {

COMPONENT(CanvasGroup);
COMPONENT(ClipMask);
COMPONENT(HoleMask);

bool CanvasGroup::Open(Painter& painter) {
  if (_alpha <= 0) return false;
  // Kept for Close(), so that a change of alpha in between can't unbalance the painter's stack.
  _isFading = _alpha < 1;
  if (_isFading) painter.PushGroup(_alpha);
  return true;
}

void CanvasGroup::Close(Painter& painter) {
  if (_isFading) painter.PopGroup();
}

bool CanvasGroup::IsInteractable(const Object& object) {
  return !object.Bubble<CanvasGroup>([](CanvasGroup& group) { return group.IsRunning() && !group._interactable; });
}

bool ClipMask::Open(Painter& painter) {
  painter.PushClip(GetTransform().GetWorld(), GetTransform().GetRect());
  return true;
}

void ClipMask::Close(Painter& painter) { painter.PopClip(); }

bool ClipMask::TakesTouch(Vec2 worldPoint) const {
  // Where the transform has no inverse, as at a scale of zero, no touch is taken.
  auto toLocal = GetTransform().GetWorld().Inverse();
  return toLocal && GetTransform().GetRect().Contains((*toLocal)(worldPoint));
}

bool HoleMask::Open(Painter& painter) {
  if (!_sprite) _sprite = Sprite::Missing("rectangle");  // only its shape matters
  painter.PushGroup();
  return true;
}

void HoleMask::Close(Painter& painter) {
  // Must stand between the content and PopGroup(): the shape drawn next acts on the group that
  // Open() pushed.
  painter.MaskGroup(false);
  painter.Draw(_sprite, GetTransform().GetWorld(), GetTransform().GetRect(), {.borderScale = 1});
  painter.PopGroup();
}

}  // namespace engine
