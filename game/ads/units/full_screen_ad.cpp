#include "game/ads/units/full_screen_ad.hpp"

namespace game::ads {

using Kind = services::AdEventKind;

namespace {

/// Seconds until the next attempt. Where there are several units, all of them have been tried.
double GetPause(int failures, bool hasSeveralUnits) {
  if (hasSeveralUnits) return failures == 1 ? 4 : failures == 2 ? 10 : 20;
  return std::exp2(std::min(failures, 6));
}

}  // namespace

FullScreenAd::FullScreenAd(services::IAds& ads, services::AdFormat format, std::vector<std::string> units)
    : _ads(ads), _format(format), _units(std::move(units)) {
  _listening = ads.Happened().Subscribe([this](const services::AdEvent& event) {
    if (event.unit == _units[_current]) OnEvent(event.kind);
  });
}

std::vector<services::AdUnit> FullScreenAd::GetUnits() const {
  std::vector<services::AdUnit> units;
  for (auto& id : _units) units.push_back({id, _format});
  return units;
}

void FullScreenAd::KeepReady() {
  if (!_isLoading && !_isShowing && !IsReady()) Load();
}

void FullScreenAd::Load() {
  _retry = {};
  _isLoading = true;
  _ads.Load(_units[_current]);
}

void FullScreenAd::OnEvent(Kind kind) {
  if (kind == Kind::Displayed) _displayed.Emit();
  if (kind == Kind::LoadFailed) OnLoadFailed();
  if (kind == Kind::Loaded) {
    _isLoading = false;
    if (_current + 1 == _units.size()) _failures = 0;
  }
  if (kind == Kind::Hidden || kind == Kind::DisplayFailed) {
    _isShowing = false;
    _current = 0;
    Load();
  }
}

void FullScreenAd::OnLoadFailed() {
  _isLoading = false;
  if (++_current < _units.size()) return Load();
  _current = 0;
  _retry = After(GetPause(++_failures, _units.size() > 1), [this] { Load(); });
  _missing.Emit();
}

Task<AdOutcome> FullScreenAd::Show(std::string placement) {
  if (_isShowing || !IsReady()) co_return AdOutcome::NotShown;
  _isShowing = true;
  const std::string unit = _units[_current];
  bool isDisplayed = false, isWatched = false;
  Completion<> ended;
  const auto listening = _ads.Happened().Subscribe([&](const services::AdEvent& event) {
    if (event.unit != unit) return;
    isDisplayed |= event.kind == Kind::Displayed;
    isWatched |= event.kind == Kind::Rewarded;
    if (event.kind == Kind::Hidden || event.kind == Kind::DisplayFailed) ended.Set();
  });
  _ads.Show(unit, placement);
  co_await ended.GetTask();
  co_return isWatched ? AdOutcome::Watched : isDisplayed ? AdOutcome::Closed : AdOutcome::NotShown;
}

}  // namespace game::ads
