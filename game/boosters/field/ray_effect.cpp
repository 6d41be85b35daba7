#include "game/boosters/field/ray_effect.hpp"

#include "engine/scene/component_type.hpp"

namespace game::boosters {

COMPONENT(RayEffect);

void RayEffect::Setup(const level::IHiddenObject& thing) {
  constexpr float kMargin = 1.7f;
  Transform& shape = _picture->GetTransform();
  _picture->SetSprite(thing.GetSprite());
  shape.SetPosition(thing.GetTransform().GetPosition());
  shape.SetRotation(thing.GetTransform().GetRotation());
  const Vec2 scale = thing.GetTransform().GetScale();
  shape.SetLocalScale({scale.x, scale.y, 1});
  const Rect box = _picture->GetWorldBounds();
  _glow->GetTransform().SetPosition(box.Center());
  _glow->SetSize(box.Size() * kMargin + Vec2{0.6f, 0.6f});
  scope.Add(thing.Found().Subscribe([this](auto&) { GetObject().Destroy(); }));
}

void RayEffect::SetupAt(const level::ITransformPoint& place) {
  constexpr float kSize = 4;
  _glow->GetTransform().SetPosition(place.GetPositionCenter());
  _glow->SetSize({kSize, kSize});
}

}  // namespace game::boosters
