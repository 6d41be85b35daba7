#include "game/tutorials/first_level/lesson_view.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace game::tutorials {

COMPONENT(LessonView);

void LessonView::Show(std::string text) {
  auto& group = GetObject().Need<CanvasGroup>();
  if (!GetObject().IsActive()) group.SetAlpha(0);
  GetObject().SetActive(true);
  KillTweens(*this);
  Fade(group, 1, 0.4f);
  _text->SetLocalizationKey(std::move(text));
  _bubble->SetActive(true);
  _bubble->transform.SetLocalScale(0);
  Scale(*_bubble, 1, 0.3f).Ease(Ease::OutBack);
}

void LessonView::Hide() {
  KillTweens(*this);
  Fade(GetObject().Need<CanvasGroup>(), 0, 0.25f).OnComplete([this] { GetObject().SetActive(false); });
}

}  // namespace game::tutorials
