#include "game/level/hud/hud_facade.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(HudFacade);

void HudFacade::Inject(Screen& screen, Optional<ads::IBannerService> banner) {
  _screen = &screen;
  _banner = banner;
}

void HudFacade::OnEnabled() {
  if (!_banner) return;
  MakeRoomForBanner(_banner->GetBannerDefaultPixelsHeight());
  activeScope.Add(
      _banner->BannerLoaded().Subscribe([this] { MakeRoomForBanner(_banner->GetCurrentBannerPixelsHeight()); }));
}

// ---- what it covers

float HudFacade::GetTopHudPanelWithUnsafeAreaHeightPercentage() const {
  return 1 - _screen->GetPoint(*_goalsPanel, {0, 0}).y / _screen->GetSize().y;
}

float HudFacade::GetBottomHudPanelWithUnsafeAreaHeightPercentage() const {
  return _screen->GetPoint(*_tasksPanel, {0, 1}).y / _screen->GetSize().y;
}

// ---- the banner

void HudFacade::MakeRoomForBanner(float pixels) {
  float height = pixels * Screen::kCanvasReference.y / _screen->GetSize().y;
  auto& panel = _bannerPanel->transform;
  if (panel.GetSize().y < height) panel.SetHeight(height);
}

void HudFacade::HideBannerPanel(bool immediately) {
  MoveBannerPanel(-_bannerPanel->transform.GetSize().y, immediately);
}

void HudFacade::MoveBannerPanel(float y, bool immediately) {
  _tween.Kill();
  if (immediately)
    _bannerPanel->transform.SetAnchoredPosition({0, y});
  else
    _tween = MoveY(*_bannerPanel, y, 0.25f, Space::Anchored);
}

}  // namespace game::level
