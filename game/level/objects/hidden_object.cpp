#include "game/level/objects/hidden_object.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/hud/appearance_fade.hpp"
#include "game/level/objects/goals_first.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"

namespace game::level {

COMPONENT(HiddenObject);

void HiddenObject::Initialize(LevelAllHiddenObjects& level, int indexOnMap) {
  _level = level;
  _indexOnMap = indexOnMap;
  _producer = GetObject().FindAbove<IHiddenObjectProducer>();
  auto* location = GetObject().FindAbove<IInternalLocation>();
  _isInsideLocation = location;
  // A close-up takes its circles along when it closes.
  Object& picture = location ? location->GetContentPoint() : level.GetObject();
  _mark = std::make_unique<MarkWithHintBehaviour>(*this, picture, *_circles);
}

Vec2 HiddenObject::GetPositionCenter() const {
  if (_producer) return _producer->GetPositionCenter();
  auto* collider = GetObject().Get<Collider>();
  return collider ? collider->GetWorldBounds().Center() : Vec2(GetTransform().GetPosition());
}

const data::HiddenObjectConfig& HiddenObject::GetHiddenObjectConfig() const {
  if (_config.ImageName.empty()) _config = data::HiddenObjectConfig(_imageName);
  return _config;
}

Sprite HiddenObject::GetSprite() const {
  auto* renderer = GetObject().Get<SpriteRenderer>();
  return renderer ? renderer->GetSprite() : Sprite();
}

Vec2 HiddenObject::GetSpriteLossyScale() const {
  return GetObject().transform.GetScale() * (_extraScaleFoundImage > 0 ? _extraScaleFoundImage : 1);
}

IMarkedWithHintBehaviour& HiddenObject::GetMarkedWithHintBehaviour() const {
  return _producer ? _producer->GetMarkedWithHintBehaviour() : *_mark;
}

bool HiddenObject::CanBeShownByCompassOrClassic() const {
  return !_isInsideLocation && !_isFound && !_isMoving && (GetObject().IsActive() || _producer);
}

void HiddenObject::AnimateShow() {
  if (auto* appearance = GetObject().Get<AppearanceAnim>()) return appearance->AnimateShow();
  ShowImmediately();
  Vec2 size = GetTransform().GetLocalScale();
  GetTransform().SetLocalScale(0);
  Scale(*this, size, 0.4f).Ease(Ease::OutBack);
}

void HiddenObject::SetClickable(bool isClickable) {
  _isClickable = isClickable;
  for (auto* collider : GetObject().FindAll<Collider>()) collider->SetEnabled(isClickable);
}

void HiddenObject::SetMoving(bool isMoving) {
  _isMoving = isMoving;
  GetObject().GetOrAdd<GoalsFirst>().SetEnabled(isMoving);
}

void HiddenObject::OnClick(PointerEvent& event) {
  if (!_isClickable) return;
  // A quick tap was meant for what it flies out of.
  if (_isMoving) return GetObject().GetParent()->FindAbove<IClickHandler>()->OnClick(event);
  ForceFind();
  _tapped.Emit();
}

void HiddenObject::ForceFind() {
  if (_isFound || !_level->CanFind(*this)) return;
  _isFound = true;
  _found.Emit(*this);
  _level->OnHiddenObjectClicked(*this);
}

void HiddenObject::FindWithMagnet() {
  _isFoundWithMagnet = true;
  ForceFind();
}

void HiddenObject::DeactivateAndSetFound() {
  _isFound = true;
  if (auto* custom = GetObject().Get<IHiddenObjectCustomDisappearBehaviour>(); custom && !_isFoundWithMagnet) {
    SetClickable(false);
    custom->Disappear();
  } else {
    GetObject().SetActive(false);
  }
  auto& mark = GetMarkedWithHintBehaviour();
  if (mark.IsMarkedWithHint()) mark.HideMark();
}

}  // namespace game::level
