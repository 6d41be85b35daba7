#include "game/journey/map/map_gates.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/journey/api/goals.hpp"

namespace game::journey {

COMPONENT(MapGates);

constexpr float kOpenSeconds = 1.1f;
/// What is still seen of a wing that stands open, as a share of its width.
constexpr float kOpenWidth = 0.26f;
constexpr Vec2 kDoors{3.3f, 3};

void MapGates::Show(bool isOpen) {
  _isOpen = isOpen;
  for (auto& wing : {_left, _right}) wing->transform.SetLocalScale({isOpen ? kOpenWidth : 1, 1, 1});
  const auto* counter = GetWorld().Find<IKeysIconProvider>();
  const auto& keys = counter ? counter->GetShownCount() : _keys->GetCurrentValue();
  activeScope.Add(keys.Bind([this](int count) { ShowKeys(count); }));
}

void MapGates::ShowKeys(int count) {
  const int target = _keys->GetCurrentRegionTarget();
  if (count < _shownKeys) return;  // they are spent here: the doors are about to open
  _shownKeys = count;
  _plate->SetActive(!_isOpen && target > 0);
  _count->SetText(fmt::format("{}/{}", count, target));
}

Task<> MapGates::Open() {
  _isOpen = true;
  _rattle.Finish();
  if (_plate->IsActive()) Scale(*_plate, 0, 0.25f).Ease(Ease::InBack);
  Scale(*_left, {kOpenWidth, 1}, kOpenSeconds).Ease(Ease::InOutCubic);
  co_await Scale(*_right, {kOpenWidth, 1}, kOpenSeconds).Ease(Ease::InOutCubic);
}

Rect MapGates::GetTapBox() const {
  return Rect::At(Vec2(GetTransform().GetPosition()) - Vec2{kDoors.x / 2, 0}, _isOpen ? Vec2{} : kDoors);
}

void MapGates::OnTap() {
  if (!_isOpen) _tapped.Emit();
}

void MapGates::Rattle() {
  _rattle.Finish();
  _rattle = PunchPosition(GetObject(), {0.12f, 0}, 0.4f, 10);
}

Vec2 MapGates::GetTop() const { return Vec2(GetTransform().GetPosition()) + Vec2{0, 4.6f}; }

}  // namespace game::journey
