#include "game/assets/server/server_access.hpp"

#include "engine/log/logger.hpp"
#include "game/core/api/build_settings.hpp"
#include "services/content_server/content_server.hpp"

namespace game::assets {

/// Seconds that the start waits for the nearest region.
constexpr double kTimeout = 10;

IAddressablesSetuper& AddressablesSetupProvider::GetAddressablesSetuper() {
  if (!_setuper) _setuper = Choose();
  return *_setuper;
}

std::unique_ptr<IAddressablesSetuper> AddressablesSetupProvider::Choose() const {
  const auto settings = ContentServerSettings::Read(_data);
  const bool isDebugBuild = _build.WithDebugFeat && !_build.IsDebugRunningOnProduction;
  if (isDebugBuild && !settings.DevelopmentHost.empty())
    return std::make_unique<FixedAddressablesSetuper>(settings.DevelopmentHost, "us-west-2");
  if (!isDebugBuild && !settings.BaseBucket.empty())
    return std::make_unique<DirectRegionLinkAddressablesSetuper>(settings, _mainQueue, isDebugBuild);
  return std::make_unique<FixedAddressablesSetuper>();
}

Task<> ServerAccessChecker::CheckServerAccessAndInitAddressables() {
  if (std::exchange(_isInitialized, true)) co_return;
  IAddressablesSetuper& setuper = _setups.GetAddressablesSetuper();
  try {
    TokenSource timeout;
    timeout.CancelAfter(kTimeout);
    co_await setuper.SetupAsync(timeout.GetToken());
  } catch (const std::exception&) {
    LogException(std::current_exception(), "AddressablesSetuper");
  }
  _variables.RemoteLoadPath = setuper.GetHost();
  _server.SetRequestHook([this, &setuper](WebRequest& request) {
    setuper.WebRequestOverride(request);
    request.asksFirst = _mode.GetModel().UseHttpContinue;
  });
  Logger("AddressablesLog").Information("AddressableVariables.RemoteLoadPath {0}", _variables.RemoteLoadPath);
}

}  // namespace game::assets
