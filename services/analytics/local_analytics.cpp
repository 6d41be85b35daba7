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
