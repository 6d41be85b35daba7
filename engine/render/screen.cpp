#include "engine/render/screen.hpp"

#include "engine/render/canvas.hpp"

namespace engine {

Screen::Screen(Vec2 size) : _size(size) {}

void Screen::SetSize(Vec2 size) {
  if (size == _size) return;
  _size = size;
  changed.Emit();
}

void Screen::SetSafeArea(std::optional<Rect> area) {
  _safeArea = area;
  changed.Emit();
}

Vec2 Screen::GetCanvasSize(Vec2 pixels) {
  return pixels / std::max(pixels.x / kCanvasReference.x, pixels.y / kCanvasReference.y);
}

Affine Screen::CanvasToPixels(Vec2 pixels) {
  float scale = pixels.y / GetCanvasSize(pixels).y;
  return {{scale, 0}, {0, scale}, pixels / 2};
}

void Screen::Add(Camera& camera) {
  auto rank = [](const Camera* c) { return std::pair(c->GetTarget() == nullptr, c->GetDepth()); };
  _cameras.insert(std::ranges::upper_bound(_cameras, rank(&camera), {}, rank), &camera);
}

void Screen::Remove(Camera& camera) { std::erase(_cameras, &camera); }

Camera* Screen::GetMainCamera() const {
  auto found = std::ranges::find(_cameras, kMainCameraTag, [](Camera* c) { return c->GetObject().GetTag(); });
  return found == _cameras.end() ? nullptr : *found;
}

const Camera* Screen::FindCamera(Vec2 place) const {
  const Camera* nearest = nullptr;
  float distance = INFINITY;
  for (const Camera* camera : _cameras) {
    float d = (Vec2(camera->GetTransform().GetPosition()) - place).SquaredLength();
    if (camera->GetTarget() || d >= distance) continue;
    nearest = camera;
    distance = d;
  }
  return nearest;
}

Affine Screen::ToPixels(const Object& object) const {
  if (auto* canvas = object.FindAbove<Canvas>())
    if (auto toPixels = canvas->GetToPixels()) return *toPixels;
  const Camera* camera = FindCamera(object.transform.GetPosition());
  return camera ? camera->GetWorldToPixels() : CanvasToPixels(_size);
}

Vec2 Screen::GetPoint(const Object& object) const { return ToPixels(object)(object.transform.GetPosition()); }

Vec2 Screen::GetPoint(const Object& object, Vec2 share) const {
  return ToPixels(object)(object.transform.ToWorld(object.transform.GetRect().Inner(share)));
}

Vec2 Screen::GetPositionAt(Vec2 point, const Object& object) const {
  auto fromPixels = ToPixels(object).Inverse();
  return fromPixels ? (*fromPixels)(point) : Vec2{};
}

}  // namespace engine
