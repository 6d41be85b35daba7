#include "game/assets/server/server_access.hpp"

#include "engine/log/logger.hpp"
#include "game/core/api/build_settings.hpp"
#include "services/content_server/content_server.hpp"

namespace game::assets {

/// Seconds that the start waits for the nearest region.
constexpr double kTimeout = 10;

IServerRoute& ServerRouteProvider::GetRoute() {
  if (!_route) _route = Choose();
  return *_route;
}

std::unique_ptr<IServerRoute> ServerRouteProvider::Choose() const {
  const auto settings = ContentServerSettings::Read(_data);
  const bool isDebugBuild = _build.WithDebugFeat && !_build.IsDebugRunningOnProduction;
  if (isDebugBuild && !settings.DevelopmentHost.empty())
    return std::make_unique<FixedRoute>(settings.DevelopmentHost, "us-west-2");
  if (!isDebugBuild && !settings.BaseBucket.empty())
    return std::make_unique<BucketRoute>(settings, _mainQueue, isDebugBuild);
  return std::make_unique<FixedRoute>();
}

Task<> ServerAccessChecker::CheckServerAccess() {
  if (std::exchange(_isInitialized, true)) co_return;
  IServerRoute& route = _routes.GetRoute();
  try {
    TokenSource timeout;
    timeout.CancelAfter(kTimeout);
    co_await route.SetupAsync(timeout.GetToken());
  } catch (const std::exception&) {
    LogException(std::current_exception(), "AddressablesSetuper");
  }
  _settings.RemoteLoadPath = route.GetHost();
  _server.SetRequestHook([this, &route](WebRequest& request) {
    route.WebRequestOverride(request);
    request.asksFirst = _mode.GetModel().UseHttpContinue;
  });
  Logger("AddressablesLog").Information("AddressableVariables.RemoteLoadPath {0}", _settings.RemoteLoadPath);
}

}  // namespace game::assets
