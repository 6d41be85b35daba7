#include "engine/ui/button.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {

COMPONENT(Button);

Signal<Button&>& Button::AnyClicked() {
  static Signal<Button&> clicked;
  return clicked;
}

void Button::OnDisabled() { SetPressed(false); }

void Button::OnPress(PointerEvent&) {
  if (IsInteractable()) SetPressed(true);
}

void Button::OnRelease(PointerEvent&) { SetPressed(false); }

void Button::OnClick(PointerEvent&) {
  if (!IsInteractable()) return;
  AnyClicked().Emit(*this);
  Click();
}

void Button::Click() { _clicked->Emit(); }

bool Button::IsInteractable() const { return _interactable && CanvasGroup::IsInteractable(GetObject()); }

void Button::SetInteractable(bool isInteractable) {
  _interactable = isInteractable;
  ShowState();
}

void Button::SetPressLook(PressLook look) {
  _look = look;
  ShowState();
}

Image* Button::GetPicture() const { return _picture ? _picture.Get() : GetObject().Get<Image>(); }

void Button::SetPicture(Image* picture) {
  if (auto* old = GetPicture()) old->SetStateLook({});
  _picture = picture;
  ShowState();
}

void Button::SetPressed(bool isPressed) {
  if (std::exchange(_isPressed, isPressed) == isPressed) return;
  ShowState();
  if (!_squeezes) return;
  if (isPressed && _squeeze.IsOver()) _restScale = GetTransform().GetLocalScale();
  _squeeze.Kill();
  if (!IsRunning())
    GetTransform().SetLocalScale(_restScale);
  else if (isPressed)
    _squeeze = Scale(*this, Vec2(_restScale) * 0.93f, 0.06f);
  else
    _squeeze = Scale(*this, _restScale, 0.3f).Ease(Ease::OutBack);
}

void Button::ShowState() {
  Image* picture = GetPicture();
  if (!picture) return;
  if (!_interactable)
    _disabledSprite ? picture->SetStateLook({}, _disabledSprite) : picture->SetStateLook(_disabledColor);
  else if (_isPressed && _look == PressLook::Tint)
    picture->SetStateLook(_pressedColor);
  else if (_isPressed && _look == PressLook::Sprite)
    picture->SetStateLook({}, _pressedSprite);
  else
    picture->SetStateLook({});
}

}  // namespace engine
