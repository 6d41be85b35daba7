#include "engine/ui/toggle.hpp"

#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {

COMPONENT(Toggle);
COMPONENT(ToggleGroup);

void Toggle::OnCreated() {
  SetGroup(_group.Get());
  Show();
}

void Toggle::OnClick(PointerEvent&) {
  if (!_interactable || !CanvasGroup::IsInteractable(GetObject())) return;
  _clicked.Emit();
  SetOn(!_isOn);
}

void Toggle::SetOn(bool isOn) { Change(isOn, true); }
void Toggle::SetOnSilently(bool isOn) { Change(isOn, false); }

void Toggle::Change(bool isOn, bool tell) {
  if (isOn == _isOn || (!isOn && _group && !_group->AllowsOff(*this))) return;
  _isOn = isOn;
  Show();
  if (isOn && _group)
    for (auto& other : std::vector(_group->_toggles))
      if (other && other != this) other->Change(false, tell);
  if (tell) _changed.Emit(isOn);
}

void Toggle::SetGroup(ToggleGroup* group) {
  if (_group) std::erase(_group->_toggles, Ref(*this));
  _group = group;
  if (group) group->_toggles.emplace_back(*this);
}

void Toggle::Show() {
  if (_on) _on->SetActive(_isOn);
  if (_off) _off->SetActive(!_isOn);
}

Toggle* ToggleGroup::GetOn() const {
  for (auto& toggle : _toggles)
    if (toggle && toggle->IsOn()) return toggle.Get();
  return nullptr;
}

bool ToggleGroup::AllowsOff(const Toggle& toggle) const {
  return _allowsNone ||
         std::ranges::any_of(_toggles, [&](auto& other) { return other && other != &toggle && other->IsOn(); });
}

}  // namespace engine
