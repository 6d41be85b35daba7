#include "engine/render/canvas.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"

namespace engine {

COMPONENT(Canvas);
COMPONENT(SafeArea);

void Canvas::OnEnabled() {
  Fit();
  activeScope.Add(_screen->changed.Subscribe([this] { Fit(); }));
}

void Canvas::SetMode(CanvasMode mode) {
  _mode = mode;
  Fit();
}

void Canvas::SetCamera(Camera* camera) {
  _camera = camera;
  Fit();
}

const Canvas& Canvas::GetRoot() const { return *GetObject().FindTopmost<Canvas>(); }

Camera* Canvas::GetCamera() const {
  const Canvas& root = GetRoot();
  if (root._mode != CanvasMode::Camera) return nullptr;
  return root._camera ? root._camera.Get() : _screen->GetMainCamera();
}

Vec2 Canvas::GetPixelSize() const {
  Camera* camera = GetCamera();
  return camera ? camera->GetPixelSize() : _screen->GetSize();
}

std::optional<Affine> Canvas::GetToPixels() const {
  if (GetMode() == CanvasMode::World) return std::nullopt;
  return Screen::CanvasToPixels(GetPixelSize());
}

void Canvas::Fit() {
  if (_mode == CanvasMode::World || &GetRoot() != this) return;
  Transform& transform = GetTransform();
  transform.MakeRect();
  transform.SetAnchors({});
  transform.SetPivot({0.5f, 0.5f});
  transform.SetSizeDelta(Screen::GetCanvasSize(GetPixelSize()));
  transform.SetPosition({});
}

void SafeArea::OnEnabled() {
  Fit();
  activeScope.Add(_screen->changed.Subscribe([this] { Fit(); }));
}

void SafeArea::Fit() {
  Vec2 size = _screen->GetSize();
  Rect area = _screen->GetSafeArea();
  Transform& transform = GetTransform();
  transform.MakeRect();
  transform.SetAnchors({{area.min.x / size.x, area.min.y / size.y}, {area.max.x / size.x, area.max.y / size.y}});
  transform.SetOffsets({}, {});
}

}  // namespace engine
