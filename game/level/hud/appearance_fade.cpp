#include "game/level/hud/appearance_fade.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(AppearanceFade);

void AppearanceFade::Show(bool isShown, float seconds) {
  _tween.Kill();
  auto& group = GetObject().Need<CanvasGroup>();
  group.SetBlocksTouches(isShown);
  if (isShown) GetObject().SetActive(true);
  if (seconds > 0) {
    _tween = Fade(group, isShown, seconds).OnComplete([this, isShown] { GetObject().SetActive(isShown); });
  } else {
    group.SetAlpha(isShown);
    GetObject().SetActive(isShown);
  }
}

}  // namespace game::level
