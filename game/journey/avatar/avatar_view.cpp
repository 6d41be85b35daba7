#include "game/journey/avatar/avatar_view.hpp"

#include "engine/async/time.hpp"
#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/journey/api/map.hpp"

namespace game::journey {

COMPONENT(AvatarView);

/// In units of the world each second.
constexpr float kWalkSpeed = 1;
constexpr Vec2 kMiddle{0, 1.1f};
constexpr double kNameSeconds = 0.3;

void AvatarView::OnCreated() {
  _character = GetObject().Get<characters::ICharacterView>();
  // All its layers fade as one picture.
  for (auto& component : GetObject().GetComponents())
    if (auto* drawable = dynamic_cast<Drawable*>(component.get())) drawable->SetMaterial(_material);
}

void AvatarView::OnUpdate() {
  auto& group = GetObject().Need<SortingGroup>();
  if (const int order = GetUprightOrder(GetPosition().y); group.GetSorting().order != order) group.SetOrder(order);
}

void AvatarView::StandAt(Vec2 position) {
  GetTransform().SetPosition({position, GetTransform().GetPosition().z});
  OnUpdate();
}

void AvatarView::LookAt(Vec2 position) {
  const float side = position.x < GetPosition().x ? -1 : 1;
  GetTransform().SetLocalScale({side, 1, 1});
  // What it says stays readable.
  auto& name = dynamic_cast<Component&>(*_name).GetTransform();
  const float size = name.GetLocalScale().y;
  name.SetLocalScale({side * size, size, 1});
}

Tween AvatarView::FadeTo(float alpha, float seconds) {
  return Counter(*this, _material->GetTint(), alpha, seconds,
                 [material = _material](float tint) { material->Set(Material::kTint, tint); })
      .Ease(Ease::Linear);
}

Task<> AvatarView::TeleportTo(Vec2 position, Vec2 lookAt, float vanishSeconds, float appearSeconds) {
  struct Guard {
    ~Guard() {
      fade.Kill();
      material->Set(Material::kTint, 1);
    }
    std::shared_ptr<Material> material;
    Tween fade;
  } guard{_material, {}};

  if (position != GetPosition()) {
    if (vanishSeconds > 0) {
      guard.fade = FadeTo(0, vanishSeconds);
      co_await guard.fade;
    }
    StandAt(position);
    if (appearSeconds > 0) {
      Puff();
      _material->Set(Material::kTint, 0);
      guard.fade = FadeTo(1, appearSeconds);
    }
  }
  LookAt(lookAt);
  co_await guard.fade;
}

Task<> AvatarView::Walk(std::vector<Vec2> points, std::size_t start) {
  struct Guard {
    ~Guard() {
      if (!view) return;
      view->_name->PlayHide();
      view->_character->Play(characters::CharacterClip::Idle);
    }
    Ref<AvatarView> view;
  } guard{*this};

  StandAt(points.at(start));
  // A word isn't told letter by letter.
  TokenSource told;
  told.CancelAfter(kNameSeconds);
  const Task<> telling = _name->PlayAppear(told.GetToken());
  if (points.size() < 2) co_await Until([] { return false; });
  _character->Play(characters::CharacterClip::Walk);
  for (bool goesBack = false;;) {
    if (start == 0) goesBack = false;
    if (start + 1 == points.size()) goesBack = true;
    start = goesBack ? start - 1 : start + 1;
    const Vec2 goal = points[start];
    LookAt(goal);
    for (;;) {
      co_await NextFrame();
      const Vec2 way = goal - GetPosition();
      const float step = kWalkSpeed * float(Now().frame);
      if (way.Length() <= step) break;
      StandAt(GetPosition() + way.Normalized() * step);
    }
    StandAt(goal);
  }
}

void AvatarView::ChangeClothes() {
  _character->Restore();
  Puff();
}

void AvatarView::Puff() {
  Object& cloud = GetWorld().templates.Instantiate("CloudPS1", GetObject());
  cloud.transform.SetLocalPosition(kMiddle);
  cloud.DestroyAfter(2);
}

}  // namespace game::journey
