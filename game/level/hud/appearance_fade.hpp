#pragma once
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/object.hpp"
#include "game/game.hpp"

namespace game::level {

/// Lets a part of the interface come and go softly; `<AppearanceFade way="1 0"/>` also slides it over the right edge of
/// its canvas. While it is gone it is switched off.
class AppearanceFade final : public Component {
 public:
  using Needs = Types<CanvasGroup>;
  void ShowImmediately() { Show(true, 0); }
  void HideImmediately() { Show(false, 0); }
  void AnimateShow() { Show(true, kSeconds); }
  void AnimateHide() { Show(false, kSeconds); }

 private:
  static constexpr float kSeconds = 0.25f;
  void Show(bool isShown, float seconds);
  void Slide(bool isShown, float seconds);

  Vec2 _way;
  BOOST_DESCRIBE_CLASS(AppearanceFade, (), (), (), (_way))

  Tween _tween, _slide;
  std::optional<Vec2> _place;  ///< where it is when it is shown
};

}  // namespace game::level
