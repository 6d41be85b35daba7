#include "game/ui/windows/window_animations.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"

namespace game::ui {
namespace {

constexpr float kSmall = 0.05f;

/// Grows a little too large and settles.
Tween Pop(Object& window) {
  window.transform.SetLocalScale(kSmall);
  return Sequence(window)
      .Append(Scale(window, 1.04f, 0.28f).Ease(Ease::OutCubic))
      .Append(Scale(window, 1, 0.22f).Ease(Ease::InOutSine));
}

}  // namespace

float GetOpenDuration(AnimationId animation) {
  switch (animation) {
    case AnimationId::FadeAndScale:
      return 0.5f;
    case AnimationId::Fade:
      return 0.45f;
    case AnimationId::TranslateFromLeft:
      return 0.35f;
    case AnimationId::None:
      break;
  }
  return 0;
}

float GetCloseDuration(AnimationId animation) {
  switch (animation) {
    case AnimationId::FadeAndScale:
    case AnimationId::TranslateFromLeft:
      return 0.25f;
    case AnimationId::Fade:
      return 0.3f;
    case AnimationId::None:
      break;
  }
  return 0;
}

Tween AnimateOpening(Object& window, AnimationId animation) {
  if (animation == AnimationId::None) return {};
  float seconds = GetOpenDuration(animation);
  if (animation == AnimationId::TranslateFromLeft) {
    window.transform.SetAnchoredPosition({-window.transform.GetSize().x, 0});
    return MoveX(window, 0, seconds, Space::Anchored);
  }
  auto& group = window.GetOrAdd<CanvasGroup>();
  group.SetAlpha(0);
  Tween fade = Fade(group, 1, seconds).Ease(Ease::OutExpo);
  return animation == AnimationId::Fade ? fade : Pop(window);
}

Tween AnimateClosing(Object& window, AnimationId animation) {
  if (animation == AnimationId::None) return {};
  KillTweens(window);
  if (animation == AnimationId::TranslateFromLeft)
    return MoveX(window, window.transform.GetSize().x, 0.35f, Space::Anchored).Ease(Ease::InExpo);
  float seconds = GetCloseDuration(animation);
  if (animation == AnimationId::FadeAndScale) Scale(window, kSmall, seconds).Ease(Ease::InExpo);
  return Fade(window.GetOrAdd<CanvasGroup>(), 0, seconds).Ease(Ease::InExpo);
}

}  // namespace game::ui
