#include "game/ads/units/full_screen_ad.hpp"

namespace game::ads {

using Kind = services::AdEventKind;

namespace {

/// Game time stands still while an ad covers the game. Once it has gone on for so long, there is none, or none any
/// more.
constexpr double kMostSeconds = 5;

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
  if (kind == Kind::Displayed) {
    _outcome = AdOutcome::Closed;
    _displayed.Emit();
  }
  if (kind == Kind::Rewarded) _outcome = AdOutcome::Watched;
  if (kind == Kind::LoadFailed) OnLoadFailed();
  if (kind == Kind::Loaded) {
    _isLoading = false;
    if (_current + 1 == _units.size()) _failures = 0;
  }
  if (kind == Kind::Hidden || kind == Kind::DisplayFailed) End();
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
  _outcome = AdOutcome::NotShown;
  _patience = After(kMostSeconds, [this] { End(); });
  const Task<AdOutcome> ended = Next(_ended);
  _ads.Show(_units[_current], placement);
  co_return co_await ended;
}

void FullScreenAd::End() {
  if (!std::exchange(_isShowing, false)) return;
  _patience = {};
  _current = 0;
  _ended.Emit(_outcome);
  Load();
}

}  // namespace game::ads
