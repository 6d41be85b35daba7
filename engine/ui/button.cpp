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
  _squeeze.Kill();
  auto squeeze = [this](float share) { Squeeze(share); };
  if (IsRunning())
    _squeeze = isPressed ? Counter(*this, _share, 0.93f, 0.06f, squeeze)
                         : Counter(*this, _share, 1.0f, 0.3f, squeeze).Ease(Ease::OutBack);
  // Before it springs back, a finger on its edge has to be on it once more, or there would be no click.
  if (!isPressed) Squeeze(1);
}

void Button::Squeeze(float share) {
  Vec3 scale = GetTransform().GetLocalScale();
  if (scale != _squeezedScale) _restScale = scale;  // something else has scaled it
  _share = share;
  _squeezedScale = {_restScale.x * share, _restScale.y * share, _restScale.z};
  GetTransform().SetLocalScale(_squeezedScale);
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
