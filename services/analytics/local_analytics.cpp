#include "services/analytics/local_analytics.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"

namespace services {

LocalAnalytics::LocalAnalytics(LocalWorld& world)
    : _world(world), _document(world.GetData().GetPath("services/analytics")), _start(engine::Now().unscaled) {
  std::optional<std::string> text;
  LocalWorld::LogErrors("analytics", [&] { text = _document.Load(); });
  _isKnown = text.has_value();
  if (_isKnown && !text->empty())
    LocalWorld::LogErrors("analytics", [&] { _identity = engine::FromJson<AnalyticsIdentity>(*text); });
  if (_identity.userId.empty()) _identity.userId = engine::ToHex(engine::RandomBytes(16));
  ++_identity.launches;
  Save();
  _earnings = world.Load<Earnings>("earnings");
  if (!_earnings.installed.IsSet()) {
    _earnings.installed = world.GetUtcNow();
    world.Save("earnings", _earnings);
  }
  scope.Add(world.earned.Subscribe([this](const Earning& earning) { Note(earning); }));
  scope.Start([this] { return SaveAgainAndAgain(); });
}

LocalAnalytics::~LocalAnalytics() { Save(); }

engine::Task<void> LocalAnalytics::SaveAgainAndAgain() {
  for (;;) {
    co_await engine::DelayReal(10);
    Save();
  }
}

void LocalAnalytics::Save() {
  if (_isKnown) _document.Save(engine::WriteJson(GetIdentity()));
}

AnalyticsIdentity LocalAnalytics::GetIdentity() const {
  AnalyticsIdentity identity = _identity;
  identity.totalSeconds += engine::Now().unscaled - _start;
  return identity;
}

void LocalAnalytics::Note(Earning earning) {
  constexpr double kMonth = 30;
  const bool isPurchase = earning.source == "Purchase";
  (isPurchase ? _earnings.purchases : _earnings.ads) += earning.dollars;
  if (isPurchase) _earnings.lastPurchase = earning.name;
  earning.time = _world.GetUtcNow();
  std::erase_if(_earnings.last, [&](auto& other) { return other.time < earning.time.AddDays(-kMonth); });
  _earnings.last.push_back(std::move(earning));
  _world.Save("earnings", _earnings);
}

PlayerHistory LocalAnalytics::GetHistory() const {
  PlayerHistory history{.installed = _earnings.installed,
                        .adRevenue = _earnings.ads,
                        .purchaseRevenue = _earnings.purchases,
                        .lastPurchase = _earnings.lastPurchase};
  for (auto& earning : _earnings.last) {
    history.lastMonthRevenue += earning.dollars;
    if (earning.source == "Rewarded") history.rewardedAds.push_back(earning.name);
    if (earning.source == "Interstitial") history.interstitials.push_back(earning.name);
    if (earning.source == "Banner") history.banners.push_back(earning.name);
  }
  for (const char* library : {"Attribution", "SocialNetwork", "Analytics", "AdMediation"})
    history.versions[library + std::string("Version")] = "local";
  return history;
}

void LocalAnalytics::Track(std::string_view event, const boost::json::object& parameters) {
  _world.Record("analytics", event, parameters);
}

void LocalAnalytics::SetUserProperty(std::string_view name, std::string_view value) {
  _world.Record("analytics property", name, engine::Json(value));
}

void LocalAnalytics::StartLoading() {
  _isLoading = true;
  _stepStart = Clock::now();
}

void LocalAnalytics::TrackLoading(std::string_view step) {
  if (!_isLoading) return;
  const auto now = Clock::now();
  const std::chrono::duration<double> seconds = now - _stepStart.value_or(now);
  _world.Record("analytics loading", step, engine::Json(seconds.count()));
  _stepStart = now;
}

void LocalAnalytics::PauseLoading() { _stepStart.reset(); }

void LocalAnalytics::StopLoading() { _isLoading = false; }

}  // namespace services
