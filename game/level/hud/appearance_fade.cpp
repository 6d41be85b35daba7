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
  if (_way != 0) Slide(isShown, seconds);
}

void AppearanceFade::Slide(bool isShown, float seconds) {
  _slide.Kill();
  auto& transform = GetTransform();
  if (!_place) _place = transform.GetAnchoredPosition().x;
  const auto* canvas = GetObject().FindAbove<Canvas>();
  const float room = canvas ? canvas->GetTransform().GetSize().x / 2 : 0;
  _slide = MoveX(*this, *_place + (isShown ? 0 : _way * (room + transform.GetSize().x)), seconds, Space::Anchored);
  if (seconds <= 0) _slide.Finish();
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
