#pragma once
#include "game/assets/api/asset_downloader.hpp"
#include "game/assets/server/server_access.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"

namespace services {
class ICrashReports;
class IDevice;
}  // namespace services

namespace game::assets {

/// Reports failed downloads, with what explains most of them.
class DownloadFailureReporter final : public Implements<core::IInitializable<core::PreloaderInitializeState>> {
 public:
  DownloadFailureReporter(IAssetDownloader& downloads, IServerRouteProvider& routes,
                          core::IServerTimeProvider& serverTime, core::ILocalTimeProvider& localTime,
                          ICrashReports& reports, IDevice& device)
      : _downloads(downloads),
        _routes(routes),
        _serverTime(serverTime),
        _localTime(localTime),
        _reports(reports),
        _device(device) {}

  void Initialization() override;

 private:
  void Report(const std::vector<std::exception_ptr>& exceptions) const;

  IAssetDownloader& _downloads;
  IServerRouteProvider& _routes;
  core::IServerTimeProvider& _serverTime;
  core::ILocalTimeProvider& _localTime;
  ICrashReports& _reports;
  IDevice& _device;
  /// Since the last report. It waits until no more come.
  std::vector<std::exception_ptr> _failures;
  Subscription _onFailure, _report;
};

}  // namespace game::assets
