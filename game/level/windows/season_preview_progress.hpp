#pragma once
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/ui/image.hpp"
#include "game/game.hpp"

namespace game::ui {
struct IUITooltip;
}

namespace game::level {

/// A season's picture that is grey until it is filled with colour. A lock lies on it until the season is open.
class SeasonPreviewProgress final : public Component {
 public:
  void Inject(ui::IUITooltip& tooltip) { _tooltip = &tooltip; }

  void SetupImmediately(Sprite grey, Sprite colored, float progress);
  void AnimateFill(Sprite grey, Sprite colored, float progress, float previousProgress);
  /// The lock gives way to the button that leads home. Returns the last step.
  Tween AnimateUnlock();
  void HideLockImmediately();
  /// Says what that button is for.
  void PlaySeasonUnlockedTooltip();

 private:
  Ref<Image> _greyImage, _coloredImage;
  Ref<CanvasGroup> _lock, _home;
  BOOST_DESCRIBE_CLASS(SeasonPreviewProgress, (), (), (), (_greyImage, _coloredImage, _lock, _home))

  ui::IUITooltip* _tooltip = nullptr;
};

}  // namespace game::level
