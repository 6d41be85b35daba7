#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/assets/bundles/download_settings.hpp"
#include "game/assets/server/server_routes.hpp"
#include "game/data/api/remote_models.hpp"

namespace services {
class IContentServer;
}
namespace game::core {
struct BuildSettings;
}

namespace game::assets {

/// Chooses the way to the content server, once for each run.
struct IServerRouteProvider {
  virtual ~IServerRouteProvider() = default;
  virtual IServerRoute& GetRoute() = 0;
};

class ServerRouteProvider final : public Implements<IServerRouteProvider> {
 public:
  ServerRouteProvider(const DataFolder& data, MainQueue& mainQueue, const core::BuildSettings& build)
      : _data(data), _mainQueue(mainQueue), _build(build) {}

  IServerRoute& GetRoute() override;

 private:
  std::unique_ptr<IServerRoute> Choose() const;

  const DataFolder& _data;
  MainQueue& _mainQueue;
  const core::BuildSettings& _build;
  std::unique_ptr<IServerRoute> _route;
};

class ServerAccessChecker final : public Implements<IServerAccessChecker> {
 public:
  ServerAccessChecker(IServerRouteProvider& routes, IContentServer& server, DownloadSettings& settings,
                      data::IRemoteModelProvider<data::AssetDownloadRemoteModel>& mode)
      : _routes(routes), _server(server), _settings(settings), _mode(mode) {}

  Task<> CheckServerAccess() override;

 private:
  IServerRouteProvider& _routes;
  IContentServer& _server;
  DownloadSettings& _settings;
  data::IRemoteModelProvider<data::AssetDownloadRemoteModel>& _mode;
  bool _isInitialized = false;

 public:
  Scope scope;
};

}  // namespace game::assets
