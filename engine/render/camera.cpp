#include "engine/render/camera.hpp"

#include "engine/scene/component_type.hpp"

namespace engine {

COMPONENT(Camera);

void Camera::OnEnabled() { _screen->Add(*this); }
void Camera::OnDisabled() { _screen->Remove(*this); }

void Camera::SetTarget(std::shared_ptr<RenderTarget> target) {
  if (IsRunning()) _screen->Remove(*this);
  _target = std::move(target);
  if (IsRunning()) _screen->Add(*this);
}

Rect Camera::GetPixels() const {
  if (!_target) return {_part.min * _screen->GetSize(), _part.max * _screen->GetSize()};
  return {{}, {float(_target->GetTexture()->GetWidth()), float(_target->GetTexture()->GetHeight())}};
}

float Camera::GetAspect() const { return GetPixelSize().x / GetPixelSize().y; }

Rect Camera::GetView() const {
  return Rect::Around(GetTransform().GetPosition(), {2 * _size * GetAspect(), 2 * _size});
}

Affine Camera::GetWorldToPixels() const {
  Rect pixels = GetPixels();
  float scale = pixels.Height() / (2 * _size);
  return {{scale, 0}, {0, scale}, pixels.Center() - Vec2(GetTransform().GetPosition()) * scale};
}

Vec2 Camera::ScreenToWorld(Vec2 pixel) const {
  Rect pixels = GetPixels();
  Vec2 way = pixel - pixels.min;
  return GetView().Inner({way.x / pixels.Width(), way.y / pixels.Height()});
}

}  // namespace engine
