#include "services/configuration/local_configuration.hpp"

#include "engine/async/waits.hpp"

namespace services {

LocalConfiguration::LocalConfiguration(LocalWorld& world)
    : _world(world), _active(world.Load<Values>("configuration")) {
  _fetched = _active;
}

engine::Task<void> LocalConfiguration::Fetch(double minimumAgeSeconds) {
  const auto settings = _world.GetSettings().configuration;
  co_await engine::DelayReal(settings.delay);
  const engine::DateTime now = _world.GetUtcNow();
  const bool isFresh = _status == FetchStatus::Success && (now - _fetchTime).TotalSeconds() < minimumAgeSeconds;
  if (isFresh) co_return;
  _fetchTime = now;
  _status = _world.HasAnswer(settings.fails) ? FetchStatus::Success : FetchStatus::Failure;
  if (_status == FetchStatus::Success) _fetched = settings.values;
}

engine::Task<bool> LocalConfiguration::Activate() {
  co_await engine::DelayReal(0);
  if (_active == _fetched) co_return false;
  _active = _fetched;
  _world.Save("configuration", _active);
  co_return true;
}

std::string LocalConfiguration::GetText(std::string_view key) const {
  const auto active = _active.find(key);
  const engine::Json* value = active == _active.end() ? _defaults.if_contains(key) : &active->second;
  if (!value) return {};
  return value->is_string() ? std::string(value->get_string()) : engine::WriteJson(*value);
}

std::optional<double> LocalConfiguration::GetNumber(std::string_view key) const {
  try {
    return engine::FromJson<double>(GetText(key));
  } catch (const std::exception&) {
    return {};
  }
}

}  // namespace services
