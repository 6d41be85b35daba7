#include "game/ui/windows/delayed_ui_button.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace game::ui {

COMPONENT(DelayedUIButton);

void DelayedUIButton::ShowAfter(float seconds) {
  SetUsable(seconds <= 0);
  _delay = seconds > 0 ? After(seconds, [this] { SetUsable(true); }) : Subscription();
}

void DelayedUIButton::SetUsable(bool isUsable) {
  _label->SetActive(isUsable);
  _waiting->SetActive(!isUsable);
  GetObject().Need<Button>().SetInteractable(isUsable);
}

}  // namespace game::ui
