#include "game/boosters/bar/boosters_group.hpp"

#include "engine/scene/component_type.hpp"

namespace game::boosters {

COMPONENT(BoostersGroup);

void BoostersGroup::OnCreated() {
  for (auto* button : GetObject().FindAll<BoosterButton>(Search::All)) _buttons.emplace_back(button);
}

BoosterButton* BoostersGroup::FindActivated() const {
  const auto button = std::ranges::find_if(_buttons, [](auto& button) { return button->IsActivated(); });
  return button == _buttons.end() ? nullptr : button->Get();
}

bool BoostersGroup::IsPaused() const {
  return _windows->GetTopmostWindow() || _waitingScreen->IsOpen() || _level->IsInternalLocationOpened();
}

bool BoostersGroup::CompassIsActiveAndNoInnerLocationOpened() const {
  const auto* activated = FindActivated();
  return activated && activated->GetType() == BoosterType::Compass && !_level->IsInternalLocationOpened();
}

Object* BoostersGroup::FindButtonOf(BoosterType booster) const {
  const auto button = std::ranges::find_if(_buttons, [&](auto& some) { return some->GetType() == booster; });
  return button == _buttons.end() ? nullptr : &(*button)->GetObject();
}

void BoostersGroup::OnLevelStarted() {
  _isPanelOpened = false;
  for (auto& button : _buttons) button->Deactivate();
  Refresh();
}

void BoostersGroup::OnLevelComplete() {
  if (auto* activated = FindActivated()) {
    activated->Deactivate();
    _level->OnBoosterTimeFinished(activated->GetType());
  }
}

void BoostersGroup::OnUpdate() {
  if (_level && _level->HasLevel()) Refresh();
}

void BoostersGroup::Refresh() {
  const bool isInCloseUp = _level->IsInternalLocationOpened();
  bool hasExtra = false, canUseWands = true;
  for (auto& button : _buttons) {
    button->GetBooster().SetPaused(IsPaused());
    button->GetObject().SetActive(button->IsWanted());
    if (button->GetObject().IsBelow(*_extra)) hasExtra |= button->IsWanted();
    if (button->GetObject().IsBelow(*_wands)) canUseWands &= button->GetBooster().CanBeUsed() && !button->IsExecuting();
  }
  _field->SetActive(!isInCloseUp);
  _extra->SetActive(!isInCloseUp && hasExtra);
  _wands->SetActive(isInCloseUp && !_isPanelOpened && canUseWands);
}

}  // namespace game::boosters
