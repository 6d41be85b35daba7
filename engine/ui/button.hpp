#pragma once
#include "engine/input/pointer.hpp"
#include "engine/motion/tween.hpp"
#include "engine/ui/image.hpp"

namespace engine {

/// What a button's picture does while it is pressed.
enum class PressLook { None, Tint, Sprite };
BOOST_DESCRIBE_ENUM(PressLook, None, Tint, Sprite)

/// Something to press. It gives way a little under the finger and springs back.
class Button final : public Extends<Component, IPressHandler, IReleaseHandler, IClickHandler> {
 public:
  void OnCreated() override { ShowState(); }
  void OnDisabled() override;
  void OnPress(PointerEvent& event) override;
  void OnRelease(PointerEvent& event) override;
  void OnClick(PointerEvent& event) override;

  /// Tells its listeners in the order in which they came.
  const Signal<>& Clicked() const { return *_clicked; }
  void RemoveAllListeners() { _clicked = std::make_unique<Signal<>>(); }
  /// A click by code: all listeners run, whether it is interactable or not.
  void Click();
  /// Every click of the player on any button, before its listeners hear of it. Sounds hang on it.
  static Signal<Button&>& AnyClicked();

  /// Its own flag and those of the canvas groups above it.
  bool IsInteractable() const;
  void SetInteractable(bool isInteractable);

  /// The picture that changes its look; the one on its own object unless another is set.
  Image* GetPicture() const;
  void SetPicture(Image* picture);

 private:
  void SetPressed(bool isPressed);
  /// To a share of the size that it has without a finger.
  void Squeeze(float share);
  void ShowState();

  bool _interactable = true, _squeezes = true;
  PressLook _look = PressLook::Tint;
  Ref<Image> _picture;
  Sprite _pressedSprite, _disabledSprite;
  Color _pressedColor{0.86f, 0.86f, 0.86f, 1}, _disabledColor{0.62f, 0.62f, 0.62f, 1};
  BOOST_DESCRIBE_CLASS(Button, (), (), (),
                       (_interactable, _squeezes, _look, _picture, _pressedSprite, _disabledSprite, _pressedColor,
                        _disabledColor))

  std::unique_ptr<Signal<>> _clicked = std::make_unique<Signal<>>();
  bool _isPressed = false;
  Tween _squeeze;
  float _share = 1;
  Vec3 _restScale, _squeezedScale;
};

}  // namespace engine
