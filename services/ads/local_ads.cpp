#include "services/ads/local_ads.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"

namespace services {
namespace {

/// The game goes on as it was when this goes.
struct Standstill {
  Standstill() { engine::SetTimeScale(0); }
  ~Standstill() { engine::SetTimeScale(scale); }
  double scale = engine::Now().scale;
};

}  // namespace

LocalSettings::Ad LocalAds::GetSettings(AdFormat format) {
  const auto& ads = _world.GetSettings().ads;
  switch (format) {
    case AdFormat::Rewarded:
      return ads.rewarded;
    case AdFormat::Interstitial:
      return ads.interstitial;
    case AdFormat::Banner:
      return ads.banner;
    case AdFormat::AppOpen:
      return ads.appOpen;
  }
  return {};
}

engine::Task<void> LocalAds::Start(const std::vector<AdUnit>& units) {
  _onConsent = _consent.GetAnswer().Bind([this](auto&) {
    _world.Record("ads", "advertising id",
                  engine::Json(_consent.AllowsIds() ? _world.GetSettings().device.advertisingId : ""));
  });
  for (const AdUnit& unit : units) _units.insert_or_assign(unit.id, Unit{unit.format});
  co_await engine::DelayReal(_world.GetSettings().ads.delay);
  co_await engine::Until([this] { return _world.GetSettings().ads.starts; });
  _isStarted = true;
}

void LocalAds::ShowDebugger() {
  engine::Json units = boost::json::object();
  for (auto& [id, unit] : _units) units.get_object()[id] = engine::EnumName(unit.format);
  _world.Record("ads", "debugger", units);
}

void LocalAds::Load(const std::string& unit) {
  scope.Start([this, unit] { return RunLoad(unit); });
}

engine::Task<void> LocalAds::RunLoad(std::string id) {
  Unit& unit = _units[id];
  if (std::exchange(unit.isLoading, true)) co_return;
  co_await engine::DelayReal(GetSettings(unit.format).delay);
  unit.isLoading = false;
  unit.isReady = _isStarted && _world.HasAnswer(!GetSettings(unit.format).exists);
  Tell(unit.isReady ? AdEventKind::Loaded : AdEventKind::LoadFailed, id);
}

bool LocalAds::IsReady(const std::string& unit) const {
  const auto found = _units.find(unit);
  return found != _units.end() && found->second.isReady;
}

// ---- over the whole screen

void LocalAds::Show(const std::string& unit, const std::string& placement) {
  scope.Start([this, unit, placement] { return RunShow(unit, placement); });
}

engine::Task<void> LocalAds::RunShow(std::string id, std::string placement) {
  Unit& unit = _units[id];
  const auto ad = GetSettings(unit.format);
  if (ad.answer == AdChoice::SayNothing) {
    unit.isReady = false;
    co_return;
  }
  const bool canShow = !_isShowing && std::exchange(unit.isReady, false) && ad.answer != AdChoice::FailToDisplay;
  _isShowing |= canShow;
  co_await engine::DelayReal(0);
  if (!canShow) {
    Tell(AdEventKind::DisplayFailed, id, placement);
    co_return;
  }
  Tell(AdEventKind::Displayed, id, placement);
  Tell(AdEventKind::Revenue, id, placement);
  const bool isVideo = unit.format == AdFormat::Rewarded;
  const bool isWatched = co_await Play(ad, isVideo);
  _isShowing = false;
  if (isVideo && isWatched) Tell(AdEventKind::Rewarded, id, placement);
  if (ad.answer == AdChoice::ForgetEnd) co_return;
  Tell(ad.answer == AdChoice::FailLate ? AdEventKind::DisplayFailed : AdEventKind::Hidden, id, placement);
}

/// Where nobody can show it, it only takes its time.
engine::Task<bool> LocalAds::Play(LocalSettings::Ad ad, bool isVideo) {
  const Standstill standstill;
  if (_world.adScreen) try {
      co_return (co_await _world.adScreen->Play(ad, isVideo).Quiet()).value_or(false);
    } catch (const std::exception&) {
      engine::LogException(std::current_exception(), "ad");
      co_return false;
    }
  co_await engine::DelayReal(ad.seconds);
  co_return ad.answer != AdChoice::CloseEarly;
}

// ---- the banner

void LocalAds::CreateBanner(const std::string& unit) {
  scope.Start([this, unit] { return RunBanner(unit); });
}

engine::Task<void> LocalAds::RunBanner(std::string id) {
  for (;;) {
    co_await RunLoad(id);
    if (_units[id].isReady) _bannerHeight = _world.GetSettings().ads.bannerHeight;
    DrawBanner();
    if (_isBannerShown && _bannerHeight > 0) Tell(AdEventKind::Revenue, id);
    co_await engine::DelayReal(GetSettings(AdFormat::Banner).seconds);
  }
}

void LocalAds::SetBannerShown(bool isShown) {
  _isBannerShown = isShown;
  DrawBanner();
}

void LocalAds::DrawBanner() {
  if (_world.adScreen) _world.adScreen->ShowBanner(_isBannerShown ? _bannerHeight : 0);
}

void LocalAds::Tell(AdEventKind kind, const std::string& id, const std::string& placement) {
  AdEvent event{kind, id, _units[id].format, placement};
  if (kind == AdEventKind::Displayed || kind == AdEventKind::Revenue) event.network = "village";
  if (kind == AdEventKind::Revenue) {
    event.revenue = GetSettings(event.format).revenue;
    _world.Record("ads", engine::EnumName(event.format),
                  {{"unit", id}, {"placement", placement}, {"network", event.network}, {"revenue", event.revenue}});
    _world.earned.Emit({std::string(engine::EnumName(event.format)), placement, event.revenue});
  }
  _happened.Emit(event);
}

}  // namespace services
