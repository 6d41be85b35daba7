#pragma once
#include "engine/container/implements.hpp"
#include "engine/render/drawable.hpp"

namespace engine {

/// Fades everything below its object as one picture, and decides whether it answers to touches.
class CanvasGroup final : public Extends<Wrapper, ITouchFilter> {
 public:
  bool Open(Painter& painter) override;
  void Close(Painter& painter) override;
  bool TakesTouch(Vec2) const override { return _blocksTouches; }

  float GetAlpha() const { return _alpha; }
  /// 0 hides it, but doesn't stop touches.
  void SetAlpha(float alpha) { _alpha = alpha; }
  /// Whether controls below it can be used; they still stop touches for what lies behind them.
  bool IsInteractable() const { return _interactable; }
  void SetInteractable(bool isInteractable) { _interactable = isInteractable; }
  void SetBlocksTouches(bool blocks) { _blocksTouches = blocks; }

  /// All groups on and above the object agree.
  static bool IsInteractable(const Object& object);

 private:
  float _alpha = 1;
  bool _isFading = false;
  bool _interactable = true, _blocksTouches = true;
  BOOST_DESCRIBE_CLASS(CanvasGroup, (), (), (), (_alpha, _interactable, _blocksTouches))
};

/// Shows everything below its object only inside its rectangle, and lets touches outside it through.
class ClipMask final : public Extends<Wrapper, ITouchFilter> {
 public:
  bool Open(Painter& painter) override;
  void Close(Painter& painter) override;
  bool TakesTouch(Vec2 worldPoint) const override;
};

/// Cuts a hole into everything on and below its object: its rectangle, or a sprite's shape stretched to it. Touches
/// don't fall through.
class HoleMask final : public Wrapper {
 public:
  bool Open(Painter& painter) override;
  void Close(Painter& painter) override;

  void SetSprite(Sprite sprite) { _sprite = std::move(sprite); }

 private:
  Sprite _sprite;
  BOOST_DESCRIBE_CLASS(HoleMask, (), (), (), (_sprite))
};

}  // namespace engine
