#include "services/ads/local_ads.hpp"

#include "engine/async/waits.hpp"

namespace services {

engine::Task<void> LocalAds::Start(const std::vector<AdUnit>& units) {
  for (const AdUnit& unit : units) _units.insert_or_assign(unit.id, Unit{unit.format});
  co_await engine::DelayReal(_world.GetSettings().ads.delay);
  co_await engine::Until([this] { return _world.GetSettings().ads.starts; });
  _isStarted = true;
}

void LocalAds::Load(const std::string& unit) {
  scope.Start([this, unit] { return RunLoad(unit); });
}

engine::Task<void> LocalAds::RunLoad(std::string id) {
  Unit& unit = _units[id];
  if (std::exchange(unit.isLoading, true)) co_return;
  co_await engine::DelayReal(_world.GetSettings().ads.delay);
  unit.isLoading = false;
  unit.isReady = _isStarted && _world.HasAnswer(!_world.GetSettings().ads.hasAds);
  Tell(unit.isReady ? AdEventKind::Loaded : AdEventKind::LoadFailed, id);
}

bool LocalAds::IsReady(const std::string& unit) const {
  const auto found = _units.find(unit);
  return found != _units.end() && found->second.isReady;
}

void LocalAds::Show(const std::string& unit, const std::string& placement) {
  scope.Start([this, unit, placement] { return RunShow(unit, placement); });
}

engine::Task<void> LocalAds::RunShow(std::string id, std::string placement) {
  Unit& unit = _units[id];
  const bool wasReady = std::exchange(unit.isReady, false);
  const auto settings = _world.GetSettings().ads;
  co_await engine::DelayReal(0);
  if (!wasReady || settings.answer == AdChoice::FailToDisplay) {
    Tell(AdEventKind::DisplayFailed, id, placement);
    co_return;
  }
  Tell(AdEventKind::Displayed, id, placement);
  Tell(AdEventKind::Revenue, id, placement);
  co_await engine::DelayReal(settings.seconds);
  const bool isRewarded = unit.format == AdFormat::Rewarded && settings.answer == AdChoice::Watch;
  if (isRewarded) Tell(AdEventKind::Rewarded, id, placement);
  Tell(AdEventKind::Hidden, id, placement);
}

void LocalAds::Tell(AdEventKind kind, const std::string& id, const std::string& placement) {
  AdEvent event{kind, id, _units[id].format, placement};
  if (kind == AdEventKind::Revenue) {
    event.network = "local";
    event.revenue = _world.GetSettings().ads.revenue;
  }
  _happened.Emit(event);
}

engine::Task<std::optional<std::string>> LocalAds::RequestBid(std::string) {
  co_await engine::DelayReal(0);
  co_return std::nullopt;
}

}  // namespace services
