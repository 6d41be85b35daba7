#include "game/level/hud/appearance_fade.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(AppearanceFade);
COMPONENT(AppearanceFadeSpriteRenderers);
COMPONENT(ViewLocker);

void AppearanceAnim::Show(bool isShown, float seconds, std::function<void()> onComplete) {
  _tween.Kill();
  if (isShown && !GetObject().IsActive()) {
    SetAlpha(0);
    GetObject().SetActive(true);
  }
  if (seconds <= 0) {
    SetAlpha(isShown);
    GetObject().SetActive(isShown);
    return;
  }
  _tween = Counter(*this, GetAlpha(), float(isShown), seconds, [this](float alpha) {
             SetAlpha(alpha);
           }).OnComplete([this, isShown, onComplete] {
    if (!isShown) GetObject().SetActive(false);
    if (onComplete) onComplete();
  });
}

void AppearanceFade::Show(bool isShown, float seconds, std::function<void()> onComplete) {
  AppearanceAnim::Show(isShown, seconds, std::move(onComplete));
  GetObject().Need<CanvasGroup>().SetBlocksTouches(isShown);
  if (_way != Vec2()) Slide(isShown, seconds);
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

float AppearanceFadeSpriteRenderers::GetAlpha() const {
  auto* first = GetObject().Find<SpriteRenderer>(Search::All);
  return first ? first->GetAlpha() : 0;
}

void AppearanceFadeSpriteRenderers::SetAlpha(float alpha) {
  for (auto* picture : GetObject().FindAll<SpriteRenderer>(Search::All)) picture->SetAlpha(alpha);
}

void ViewLocker::SetLocked(bool isLocked) {
  _isLocked = isLocked;
  auto& group = GetObject().Need<CanvasGroup>();
  group.SetAlpha(isLocked ? _fadeValue : 1);
  group.SetBlocksTouches(!isLocked);
}

}  // namespace game::level
