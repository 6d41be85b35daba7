#pragma once
#include "engine/render/wrappers.hpp"
#include "engine/ui/image.hpp"
#include "game/game.hpp"

namespace game::level {

/// A season's picture that is grey until it is filled with colour. A lock lies on it until the season is open.
class SeasonPreviewProgress final : public Component {
 public:
  void SetupImmediately(Sprite grey, Sprite colored, float progress);
  void AnimateFill(Sprite grey, Sprite colored, float progress, float previousProgress);
  void AnimateUnlock();
  void HideLockImmediately();

 private:
  Ref<Image> _greyImage, _coloredImage;
  Ref<CanvasGroup> _lock, _home;
  BOOST_DESCRIBE_CLASS(SeasonPreviewProgress, (), (), (), (_greyImage, _coloredImage, _lock, _home))
};

}  // namespace game::level
