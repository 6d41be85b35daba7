#include "game/level/windows/season_preview_progress.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::level {

COMPONENT(SeasonPreviewProgress);

void SeasonPreviewProgress::SetupImmediately(Sprite grey, Sprite colored, float progress) {
  _greyImage->SetSprite(std::move(grey));
  _coloredImage->SetSprite(std::move(colored));
  _coloredImage->SetFill(progress);
  _home->SetAlpha(0);
  _home->SetBlocksTouches(false);
}

void SeasonPreviewProgress::AnimateFill(Sprite grey, Sprite colored, float progress, float previousProgress) {
  SetupImmediately(std::move(grey), std::move(colored), previousProgress);
  Animate(*_coloredImage, &Image::GetFill, &Image::SetFill, progress, 0.6f).Delay(0.5f);
}

Tween SeasonPreviewProgress::AnimateUnlock() {
  _home->SetBlocksTouches(true);
  Fade(*_lock, 0, 0.75f).Delay(0.5f);
  return Fade(*_home, 1, 0.75f).Delay(1);
}

void SeasonPreviewProgress::HideLockImmediately() {
  _lock->SetAlpha(0);
  _home->SetAlpha(1);
  _home->SetBlocksTouches(true);
}

void SeasonPreviewProgress::PlaySeasonUnlockedTooltip() {
  ui::TooltipModel model;
  model.Canvas = *GetObject().FindAbove<Canvas>();
  model.Parent = _coloredImage->GetObject();
  // Over the picture: above it stands what is to be read.
  model.Position = _home->GetTransform().ToWorld({110, -150});
  model.PivotType = ui::PivotType::TopRight;
  model.Content.Key.Key = "tut_home";
  model.Content.FontSize = 56;
  model.Content.Width = 620;
  _tooltip->Show(std::move(model));
}

}  // namespace game::level
