#include "services/configuration/local_configuration.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/disk.hpp"

namespace services {
namespace {

struct FirstStart {
  engine::DateTime Date;
  BOOST_DESCRIBE_CLASS(FirstStart, (), (Date), (), ())
};

}  // namespace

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

engine::DateTime LocalConfiguration::GetFirstStart() const {
  const auto known = _world.Load<FirstStart>("first_start");
  auto first = known;
  const bool hasAccount = _world.GetSettings().savedGames.signsIn;
  const auto ofAccount = _world.GetAccountFolder() / "first_start.json";
  _world.LogErrors(ofAccount.string(), [&] {
    const auto text = hasAccount ? engine::Disk::Real().Read(ofAccount) : std::nullopt;
    if (text) engine::ReadJson(first, *text);
    if (!first.Date.IsSet())
      first.Date = _world.GetUtcNow().ToLocal().Date().WithKind(engine::DateTimeKind::Unspecified);
    if (hasAccount && !text) engine::Disk::Real().Replace(ofAccount, engine::WriteJson(first));
  });
  if (first.Date != known.Date) _world.Save("first_start", first);
  return first.Date;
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
