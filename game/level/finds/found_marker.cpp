#include "game/level/finds/found_marker.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(FoundMarker);

constexpr float kHalfWidth = 225;

void FoundMarker::Setup(const HiddenObjectProgressDTO& data, Vec2 origin) {
  _origin = origin;
  _nameItem->SetLocalizationKey(data.HiddenObjectConfig.ImageName);
  _count->SetText(data.Progress.GetTextProgress());
  GetTransform().SetLocalScale(0);
  Sequence(*this)
      .Append(Scale(*this, 1, 0.25f).Ease(Ease::OutBack))
      .Interval(1.5f)
      .Append(Scale(*this, 0, 0.2f).Ease(Ease::InBack));
  GetObject().DestroyAfter(2);
  OnLateUpdate();
}

void FoundMarker::OnLateUpdate() {
  auto* camera = _screen->GetMainCamera();
  if (!camera) return;
  Vec2 position = _screen->GetPositionAt(camera->WorldToScreen(_origin), GetObject());
  // All of it can be read until its place leaves the screen, and takes it along.
  float edge = _screen->GetCanvasSize().x / 2, room = edge - kHalfWidth;
  float beyond = position.x - std::clamp(position.x, -edge, edge);
  GetTransform().SetPosition({std::clamp(position.x, -room, room) + beyond, position.y});
}

}  // namespace game::level
