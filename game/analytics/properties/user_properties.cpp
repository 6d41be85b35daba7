#include "game/analytics/properties/user_properties.hpp"

#include "engine/async/errors.hpp"
#include "engine/log/logger.hpp"

namespace game::analytics {
namespace {

constexpr std::string_view kExperimentKey = "games.zelmor.pardelanalytics_exp_name";

std::string GetInstallSource(std::string_view installer) {
  if (installer.empty()) return "Error";
  if (installer == "com.android.vending") return "GooglePlay";
  Logger("UserProperties").Debug("App installed from third party source: {0}", installer);
  return "ThirdParty";
}

/// "210_0_120_120".
std::string ToText(const ads::InterstitialRemoteConfig& config) {
  return fmt::format("{}_{}_{}_{}", config.interstitialStartTime, config.interstitialStartLevel,
                     config.interstitialTimer, config.rvInterstitialTimer);
}

/// {"asian_adventure":5}
std::string ToText(const data::SeasonUnlockConditionRemoteModel& conditions) {
  boost::json::object levels;
  for (auto& level : conditions.SeasonEpisodes) levels.emplace(level.SeasonID, level.Episode);
  return WriteJson(Json(levels));
}

}  // namespace

void UserProperties::Initialization() {
  Set("sw_u_app_version", [this] { return _device.GetVersion(); });
  SetEverywhere("sw_u_install_source", [this] { return GetInstallSource(_device.GetInstallerName()); });
  Set("sw_u_update", [this] { return _notifications.AreAllowed() ? "1" : "0"; });
  Set("sw_u_platform", [this] { return _device.GetPlatformName(); });
}

void UserProperties::ManualInitialization() {
  SetEverywhere("sw_u_asset_download_mode", [this] { return std::string(EnumName(_downloads.GetModel().Mode)); });
  Set("sw_u_dev_only", [this] { return _settings.WithDebugFeat ? "1" : "0"; });
  Set("sw_u_experiment", [this] {
    const std::string experiment = GetExperiment();
    return experiment.empty() ? "empty" : fmt::format("{}_{}", experiment, _cohort.GetModel().Cohort);
  });
  Set("sw_u_inter", [this] { return ToText(_interstitials.GetModel()); });
  Set("sw_u_os_version", [this] { return _device.GetSystemName(); });
  Set("sw_u_unlock", [this] { return ToText(_seasons.GetModel()); });
  TellPublisher();
}

void UserProperties::TellPublisher() {
  _onConsent = _consent.GetAnswer().Bind([this](auto&) { NameDevice(); });
  const std::string experiment = GetExperiment();
  if (experiment.empty()) return;
  CallGuarded([&] { _publisher.SetCohort(experiment, _cohort.GetModel().Cohort); });
  _preferences.SetText(kExperimentKey, experiment);
}

void UserProperties::NameDevice() {
  const bool isAllowed = _consent.AllowsIds();
  if (std::exchange(_isDeviceNamed, isAllowed) != isAllowed)
    CallGuarded([&] { _publisher.SetGlobalData("device_id", isAllowed ? _device.GetId() : ""); });
}

std::string UserProperties::GetExperiment() const {
  return _cohort.GetModel().Cohort.empty() ? "" : _experiment.GetModel().Name;
}

void UserProperties::Set(std::string_view name, const GetValue& getValue) const {
  CallGuarded([&] {
    const std::string value = getValue();
    _analytics.SetUserProperty(name, value);
    Logger("UserProperties").Debug("Set User Property {0}: {1}", name, value);
  });
}

void UserProperties::SetEverywhere(std::string_view name, const GetValue& getValue) const {
  Set(name, getValue);
  CallGuarded([&] { _crashReports.SetValue(name, getValue()); });
}

}  // namespace game::analytics
