#include "game/assets/server/failure_reporter.hpp"

#include "engine/async/timers.hpp"
#include "engine/log/logger.hpp"
#include "game/assets/bundles/failed_download.hpp"
#include "services/crash_reports/crash_reports.hpp"
#include "services/device/device.hpp"

namespace game::assets {
namespace {

/// "en-US".
std::string GetCulture() {
  const char* variable = std::getenv("LANG");
  std::string language = variable ? variable : "";
  language.resize(std::min(language.find('.'), language.size()));
  std::ranges::replace(language, '_', '-');
  return language;
}

}  // namespace

void DownloadFailureReporter::Initialization() {
  _onFailure = _downloads.ExceptionEvent().Subscribe([this](const std::exception_ptr& failure) {
    _failures.push_back(failure);
    _report = After(1, [this] { Report(std::exchange(_failures, {})); });
  });
}

void DownloadFailureReporter::Report(const std::vector<std::exception_ptr>& exceptions) const {
  auto& setup = _routes.GetRoute();
  if (!setup.GetRegion().empty()) _reports.SetValue("Region", setup.GetRegion());
  if (!setup.GetHost().empty()) _reports.SetValue("Host", setup.GetHost());
  _reports.SetValue("CultureInfo", GetCulture());
  _reports.SetValue("CurrentTime", _localTime.GetLocalTime().ToString());
  _reports.SetValue("ServerTime", _serverTime.GetServerTime().ToString());
  _reports.SetValue("InternetStatus", _serverTime.IsSynced().Get() ? "True" : "False");
  _reports.SetValue("InternetReachability", _device.IsOnline() ? "ReachableViaLocalAreaNetwork" : "NotReachable");
  for (auto& exception : exceptions) {
    const auto error = TryGetDownloadError(exception);
    if (!error) continue;  // not the network's fault: whoever asked has been told
    _reports.SetValue("WebRequestResult", GetText(*error));
    LogException(exception);
  }
}

}  // namespace game::assets
