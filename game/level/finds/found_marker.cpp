#include "game/level/finds/found_marker.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(FoundMarker);

constexpr float kEdge = 16;  // between a name and the edge of the screen

void FoundMarker::Setup(const HiddenObjectProgressDTO& data, Vec2 origin) {
  _origin = origin;
  _nameItem->SetLocalizationKey(data.HiddenObjectConfig.ImageName);
  _count->SetText(data.Progress.GetTextProgress());
  _count->GetObject().SetActive(data.Progress.Target > 1);
  LayOut(*_plate);
  GetTransform().SetLocalScale(0);
  Sequence(*this).Append(Scale(*this, 1, 0.15f).Ease(Ease::OutBack)).Interval(0.45f).Append(Scale(*this, 0, 0.1f));
  GetObject().DestroyAfter(0.7f);
  OnLateUpdate();
}

void FoundMarker::OnLateUpdate() {
  auto* camera = _screen->GetMainCamera();
  if (!camera) return;
  Vec2 position = _screen->GetPositionAt(camera->WorldToScreen(_origin), GetObject());
  // All of it can be read until its place leaves the screen, and takes it along.
  float edge = _screen->GetCanvasSize().x / 2, room = edge - kEdge - _plate->transform.GetSize().x / 2;
  float beyond = position.x - std::clamp(position.x, -edge, edge);
  GetTransform().SetPosition({std::clamp(position.x, -room, room) + beyond, position.y});
}

}  // namespace game::level
