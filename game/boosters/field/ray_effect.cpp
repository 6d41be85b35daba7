#include "game/boosters/field/ray_effect.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace game::boosters {

COMPONENT(RayEffect);

void RayEffect::Setup(const level::IHiddenObject& thing) {
  constexpr float kMargin = 1.7f;
  const Object& object = dynamic_cast<const Component&>(thing).GetObject();
  const auto* own = object.Get<SpriteRenderer>();
  auto parts = object.FindAll<SpriteRenderer>();
  // Copies lie one on the other as they are made: a shadow comes first.
  std::ranges::stable_sort(parts, {}, &SpriteRenderer::GetSorting);
  std::optional<Rect> box;
  for (auto* part : parts) {
    const bool isCover = own && part->GetSorting() > own->GetSorting();  // such as grass
    if (isCover || !part->GetSprite() || part->GetColor().a == 0) continue;
    const Rect picture = Show(*part).GetWorldBounds();
    box = box ? box->With(picture) : picture;
  }
  if (box) {
    _glow->GetTransform().SetPosition(box->Center());
    _glow->SetSize(box->Size() * kMargin + Vec2{0.6f, 0.6f});
  }
  scope.Add(thing.Found().Subscribe([this](auto&) { GetObject().Destroy(); }));
}

const SpriteRenderer& RayEffect::Show(const SpriteRenderer& part) {
  auto& picture = GetWorld().templates.Copy(_picture->GetObject(), GetObject()).Need<SpriteRenderer>();
  const Transform& place = part.GetTransform();
  picture.SetSprite(part.GetSprite());
  picture.GetTransform().SetPosition(place.GetPosition());
  picture.GetTransform().SetRotation(place.GetRotation());
  const Vec2 scale = place.GetScale();
  picture.GetTransform().SetLocalScale({scale.x, scale.y, 1});
  return picture;
}

void RayEffect::SetupAt(const level::ITransformPoint& place) {
  constexpr float kSize = 4;
  _glow->GetTransform().SetPosition(place.GetPositionCenter());
  _glow->SetSize({kSize, kSize});
}

}  // namespace game::boosters
