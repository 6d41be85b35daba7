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

Vec2 Camera::GetPixelSize() const {
  if (!_target) return _screen->GetSize();
  return {float(_target->GetTexture()->GetWidth()), float(_target->GetTexture()->GetHeight())};
}

float Camera::GetAspect() const { return GetPixelSize().x / GetPixelSize().y; }

Rect Camera::GetView() const {
  return Rect::Around(GetTransform().GetPosition(), {2 * _size * GetAspect(), 2 * _size});
}

Affine Camera::GetWorldToPixels() const {
  Vec2 pixels = GetPixelSize();
  float scale = pixels.y / (2 * _size);
  return {{scale, 0}, {0, scale}, pixels / 2 - Vec2(GetTransform().GetPosition()) * scale};
}

Vec2 Camera::ScreenToWorld(Vec2 pixel) const {
  Vec2 pixels = GetPixelSize();
  return GetView().Inner({pixel.x / pixels.x, pixel.y / pixels.y});
}

Vec2 Camera::WorldToView(Vec2 world) const {
  Rect view = GetView();
  return {(world.x - view.min.x) / view.Width(), (world.y - view.min.y) / view.Height()};
}

}  // namespace engine
