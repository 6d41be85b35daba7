#pragma once
#include "engine/container/container.hpp"
#include "engine/motion/tween.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/ads/api/ads.hpp"
#include "game/level/api/hud.hpp"

namespace game::level {

/// The level's HUD: a panel at each end of the screen, and at the very bottom room for a banner, which lifts its panel.
class HudFacade final : public Extends<Component, IHudFacade> {
 public:
  void Inject(Screen& screen, Optional<ads::IBannerService> banner);
  void OnEnabled() override;

  Object& GetSafeArea() const override { return *_safeArea; }
  Object& GetValuablesAreaTransform() const override { return *_valuablesArea; }
  Object& GetTimerAreaTransform() const override { return *_goalsPanel; }
  float GetTopHudPanelWithUnsafeAreaHeightPercentage() const override;
  float GetBottomHudPanelWithUnsafeAreaHeightPercentage() const override;

  void ShowBannerPanel(bool immediately) override { MoveBannerPanel(0, immediately); }
  void HideBannerPanel(bool immediately) override;

 private:
  void MoveBannerPanel(float y, bool immediately);
  /// It only ever grows.
  void MakeRoomForBanner(float pixels);

  Ref<Object> _safeArea, _goalsPanel, _tasksPanel, _bannerPanel, _valuablesArea;
  BOOST_DESCRIBE_CLASS(HudFacade, (), (), (), (_safeArea, _goalsPanel, _tasksPanel, _bannerPanel, _valuablesArea))

  Screen* _screen = nullptr;
  Optional<ads::IBannerService> _banner;
  Tween _tween;
};

}  // namespace game::level
