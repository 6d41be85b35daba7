#include "game/lobby/navigation/alert_mark.hpp"

#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::lobby {

COMPONENT(UINavigationButtonAlertView);

void UINavigationButtonAlertView::OnEnabled() {
  _image->GetTransform().SetAnchoredPosition({});
  Scale(*_image, 1, 0.3f).Ease(Ease::OutBack).In(activeScope);
  activeScope.Add(Every(1, 3, [this] { Bounce(); }));
}

void UINavigationButtonAlertView::Bounce() {
  MoveY(*_image, 30, 0.35f, Space::Anchored).Loops(2, Loop::BackAndForth).In(activeScope);
}

}  // namespace game::lobby
