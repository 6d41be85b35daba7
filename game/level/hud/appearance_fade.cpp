#include "game/level/hud/appearance_fade.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(AppearanceFade);

void AppearanceFade::Show(bool isShown, float seconds) {
  _tween.Kill();
  auto& group = GetObject().Need<CanvasGroup>();
  group.SetBlocksTouches(isShown);
  if (isShown) GetObject().SetActive(true);
  if (_way != Vec2()) Slide(isShown, seconds);
  if (seconds > 0) {
    _tween = Fade(group, isShown, seconds).OnComplete([this, isShown] { GetObject().SetActive(isShown); });
  } else {
    group.SetAlpha(isShown);
    GetObject().SetActive(isShown);
  }
}

void AppearanceFade::Slide(bool isShown, float seconds) {
  _slide.Kill();
  auto& transform = GetTransform();
  if (!_place) _place = transform.GetAnchoredPosition();
  const auto* canvas = GetObject().FindAbove<Canvas>();
  const Vec2 room = canvas ? canvas->GetTransform().GetRect().Size() / 2 : Vec2();
  const Vec2 to = *_place + (isShown ? Vec2() : _way * (room + transform.GetRect().Size()));
  if (seconds > 0)
    _slide = Move(*this, to, seconds, Space::Anchored);
  else
    transform.SetAnchoredPosition(to);
}

}  // namespace game::level
