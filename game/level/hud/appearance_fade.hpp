#pragma once
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::level {

/// Lets something come and go softly. While it is gone it is switched off.
class AppearanceAnim : public Component {
 public:
  void ShowImmediately() { Show(true, 0); }
  void HideImmediately() { Show(false, 0); }
  /// Nobody is called back if something else is asked for meanwhile.
  void AnimateShow(std::function<void()> onComplete = {}) { Show(true, kSeconds, std::move(onComplete)); }
  void AnimateHide(std::function<void()> onComplete = {}) { Show(false, kSeconds, std::move(onComplete)); }
  bool IsShown() const { return GetObject().IsActive() && GetAlpha() > 0; }

 protected:
  virtual void Show(bool isShown, float seconds, std::function<void()> onComplete = {});
  virtual float GetAlpha() const = 0;
  virtual void SetAlpha(float alpha) = 0;

 private:
  static constexpr float kSeconds = 0.25f;
  Tween _tween;
};

/// A part of the interface; `<AppearanceFade way="1"/>` also slides it over the right edge of its canvas.
class AppearanceFade final : public AppearanceAnim {
 public:
  using Needs = Types<CanvasGroup>;

 private:
  void Show(bool isShown, float seconds, std::function<void()> onComplete) override;
  void Slide(bool isShown, float seconds);
  float GetAlpha() const override { return GetObject().Need<CanvasGroup>().GetAlpha(); }
  void SetAlpha(float alpha) override { GetObject().Need<CanvasGroup>().SetAlpha(alpha); }

  float _way = 0;
  BOOST_DESCRIBE_CLASS(AppearanceFade, (), (), (), (_way))

  Tween _slide;
  std::optional<float> _place;  ///< where it is when it is shown
};

/// All sprites on and below its object. An item in a level that has it appears like this.
class AppearanceFadeSpriteRenderers final : public AppearanceAnim {
 private:
  float GetAlpha() const override;
  void SetAlpha(float alpha) override;
};

/// Dims a part of the interface that can't be used now.
class ViewLocker final : public Component {
 public:
  using Needs = Types<CanvasGroup>;
  void LockView() { SetLocked(true); }
  void Unlock() { SetLocked(false); }
  bool IsLocked() const { return _isLocked; }

 private:
  void SetLocked(bool isLocked);

  float _fadeValue = 0.3f;
  BOOST_DESCRIBE_CLASS(ViewLocker, (), (), (), (_fadeValue))

  bool _isLocked = false;
};

}  // namespace game::level
