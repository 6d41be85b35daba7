#include "game/ads/banner/banner.hpp"

#include "game/level/api/level_mediator.hpp"
#include "game/ui/api/window.hpp"

namespace game::ads {

constexpr auto kUnit = "banner";

std::vector<services::AdUnit> Banner::GetUnits() { return {{kUnit, services::AdFormat::Banner}}; }

void Banner::OnAdsStarted() { _ads.CreateBanner(kUnit); }

void Banner::Initialization() {
  _hasAds = !_noAds.GetNoAds();
  _subscriptions.Add(_noAds.Changed().Subscribe([this] { _hasAds = !_noAds.GetNoAds(); }));
  _subscriptions.Add(_windows.WindowOpened().Subscribe(
      [this](ui::BaseWindow& window) { _isBehindWindow |= _rules.HidesBanner(window.GetObject().GetName()); }));
}

void Banner::Tick() {
  if (!_input.GetTouches().empty()) return;
  const float height = _hasAds ? _ads.GetBannerHeight() : 0;
  if (const bool isShown = height > 0 && !IsHidden(); std::exchange(_isShown, isShown) != isShown)
    isShown ? _ads.ShowBanner() : _ads.HideBanner();
  MakeRoom(height);
}

bool Banner::IsHidden() {
  if (_windows.AllClosedAndNotOpening()) _isBehindWindow = false;
  auto* level = _levels.FindMediator();
  return _isBehindWindow || _loader.IsActive() || _tutorials.IsTutorialActive() ||
         (level && level->IsInternalLocationOpened());
}

void Banner::MakeRoom(float pixels) {
  const Vec2 size = _screen.GetSize();
  if (pixels == _room && (pixels <= 0 || size == _size)) return;
  _room = pixels, _size = size;
  _screen.SetSafeArea(pixels > 0 ? std::optional(Rect{{0, pixels}, size}) : std::nullopt);
}

}  // namespace game::ads
