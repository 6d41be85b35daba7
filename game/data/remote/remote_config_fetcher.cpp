#include "game/data/remote/remote_config_fetcher.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/preferences.hpp"
#include "services/configuration/remote_configuration.hpp"

namespace game::data {
namespace {

/// Seconds until the game goes on without an answer.
constexpr double kPatience = 6;

constexpr std::string_view kMonetisation = "sw_p_rvboost", kFreeBoosters = "sw_p_freeboost", kUnlock = "sw_p_unlock",
                           kVersion = "sw_remote_version";
constexpr std::string_view kMonetisationDefault = "location", kFreeBoostersDefault = "boost";

}  // namespace

std::string RemoteConfigFetcher::GetRemoteValueRVMonetization() const {
  const std::string text = _preferences.GetText(kMonetisation);
  return text.empty() ? std::string(kMonetisationDefault) : text;
}

std::string RemoteConfigFetcher::GetRemoteFreeBoosters() const {
  const std::string text = _preferences.GetText(kFreeBoosters);
  return text.empty() ? std::string(kFreeBoostersDefault) : text;
}

Task<> RemoteConfigFetcher::FetchAsync() {
  try {
    _configuration.SetDefaults(
        {{kMonetisation, kMonetisationDefault}, {kFreeBoosters, kFreeBoostersDefault}, {kVersion, 1}});
    _fetch = FetchAndActivate();
    co_await FirstOf(_fetch, DelayReal(kPatience)).Quiet();
  } catch (const std::exception&) {
    LogException(std::current_exception(), "RemoteConfigFetcher");
  }
  if (!_isFetched) KeepOldDefaults();
}

Task<> RemoteConfigFetcher::FetchAndActivate() {
  co_await _configuration.Fetch(0);
  Log(LogLevel::Information, "Fetch FetchComplete");
  const FetchStatus status = _configuration.GetLastStatus();
  if (status != FetchStatus::Success) {
    Log(LogLevel::Error, fmt::format("FetchComplete was unsuccessful\nLastFetchStatus: {}", EnumName(status)));
    co_return;
  }
  co_await _configuration.Activate();
  KeepOldValues();
  _isFetched = true;
}

void RemoteConfigFetcher::KeepOldValues() {
  const auto version = _configuration.GetNumber(kVersion);
  if (!version) KeepOldDefaults();
  if (!_preferences.GetText(kMonetisation).empty() &&
      version.value_or(0) <= double(_preferences.GetFloat(kVersion, 1))) {
    Log(LogLevel::Information, "Fetch Remote data loaded but old saved data is used");
    return;
  }
  for (auto key : {kMonetisation, kUnlock, kFreeBoosters}) _preferences.SetText(key, _configuration.GetText(key));
  _preferences.SetFloat(kVersion, float(version.value_or(0)));
  Log(LogLevel::Information,
      fmt::format("Fetch Remote data loaded and ready for use. Last fetch time {}. {} {} {} {}",
                  WriteJson(_configuration.GetLastFetchTime()), _preferences.GetText(kMonetisation),
                  version.value_or(0), _preferences.GetText(kUnlock), _preferences.GetText(kFreeBoosters)));
}

void RemoteConfigFetcher::KeepOldDefaults() {
  if (_preferences.GetText(kMonetisation).empty()) _preferences.SetFloat(kVersion, 1);
  _preferences.SetText(kMonetisation, GetRemoteValueRVMonetization());
  _preferences.SetText(kFreeBoosters, GetRemoteFreeBoosters());
}

}  // namespace game::data
