/*
 * Sets a bar's fill at once or by a tween; the per cent are read back from the fill, so both agree
 * at each step.
 */
#include "engine/ui/progress_bar.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {

COMPONENT(ProgressBar);

void ProgressBar::SetProgress(float progress, float seconds) {
  _change.Finish();
  auto show = [this] {
    if (_text) _text->SetText(fmt::format("{}%", int(_fill->GetFill() * 100)));
  };
  if (seconds > 0) {
    _change = Animate(*_fill, &Image::GetFill, &Image::SetFill, progress, seconds).OnUpdate(show).In(scope);
  } else {
    _fill->SetFill(progress);
    show();
  }
}

void ProgressBar::SetCount(int current, int target) {
  // Killed, not finished: a later step would write per cent over the count.
  _change.Kill();
  _fill->SetFill(target > 0 ? float(current) / float(target) : 1);
  if (_text) _text->SetText(fmt::format("{}/{}", current, target));
}

}  // namespace engine
