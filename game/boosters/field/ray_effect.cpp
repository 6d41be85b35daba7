#include "game/boosters/field/ray_effect.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace game::boosters {

COMPONENT(RayEffect);

void RayEffect::Setup(const level::IHiddenObject& thing) {
  const Object& object = dynamic_cast<const Component&>(thing).GetObject();
  const auto* own = object.Get<SpriteRenderer>();
  auto parts = object.FindAll<SpriteRenderer>();
  // Copies lie one on the other as they are made: a shadow comes first.
  std::ranges::stable_sort(parts, {}, &SpriteRenderer::GetSorting);
  for (auto* part : parts) {
    const bool isCover = own && part->GetSorting() > own->GetSorting();  // such as grass
    if (isCover || !part->GetSprite() || part->GetColor().a == 0) continue;
    auto& picture = GetWorld().templates.Copy(_picture->GetObject(), GetObject()).Need<SpriteRenderer>();
    picture.SetSprite(part->GetSprite());
    _lit.emplace_back(*part, picture);
  }
  Follow();
  scope.Add(thing.Found().Subscribe([this](auto&) { GetObject().Destroy(); }));
}

void RayEffect::Follow() {
  constexpr float kMargin = 1.7f;
  std::optional<Rect> box;
  for (auto& [part, picture] : _lit) {
    if (!part) continue;
    const Transform& place = part->GetTransform();
    picture->GetTransform().SetPosition(place.GetPosition());
    picture->GetTransform().SetRotation(place.GetRotation());
    const Vec2 scale = place.GetScale();
    picture->GetTransform().SetLocalScale({scale.x, scale.y, 1});
    const Rect bounds = picture->GetWorldBounds();
    box = box ? box->With(bounds) : bounds;
  }
  if (!box) return;
  _glow->GetTransform().SetPosition(box->Center());
  _glow->SetSize(box->Size() * kMargin + Vec2{0.6f, 0.6f});
}

void RayEffect::SetupAt(const level::ITransformPoint& place) {
  constexpr float kSize = 4;
  _glow->GetTransform().SetPosition(place.GetPositionCenter());
  _glow->SetSize({kSize, kSize});
}

}  // namespace game::boosters
