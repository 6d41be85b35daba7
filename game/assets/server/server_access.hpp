#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/assets/bundles/addressable_variables.hpp"
#include "game/assets/server/addressables_setuper.hpp"
#include "game/data/api/remote_models.hpp"

namespace services {
class IContentServer;
}
namespace game::core {
struct BuildSettings;
}

namespace game::assets {

/// Chooses the way to the content server, once for each run.
struct IAddressablesSetupProvider {
  virtual ~IAddressablesSetupProvider() = default;
  virtual IAddressablesSetuper& GetAddressablesSetuper() = 0;
};

class AddressablesSetupProvider final : public Implements<IAddressablesSetupProvider> {
 public:
  AddressablesSetupProvider(const DataFolder& data, MainQueue& mainQueue, const core::BuildSettings& build)
      : _data(data), _mainQueue(mainQueue), _build(build) {}

  IAddressablesSetuper& GetAddressablesSetuper() override;

 private:
  std::unique_ptr<IAddressablesSetuper> Choose() const;

  const DataFolder& _data;
  MainQueue& _mainQueue;
  const core::BuildSettings& _build;
  std::unique_ptr<IAddressablesSetuper> _setuper;
};

class ServerAccessChecker final : public Implements<IServerAccessChecker> {
 public:
  ServerAccessChecker(IAddressablesSetupProvider& setups, IContentServer& server, AddressableVariables& variables,
                      data::IRemoteModelProvider<data::AssetDownloadRemoteModel>& mode)
      : _setups(setups), _server(server), _variables(variables), _mode(mode) {}

  Task<> CheckServerAccessAndInitAddressables() override;

 private:
  IAddressablesSetupProvider& _setups;
  IContentServer& _server;
  AddressableVariables& _variables;
  data::IRemoteModelProvider<data::AssetDownloadRemoteModel>& _mode;
  bool _isInitialized = false;

 public:
  Scope scope;
};

}  // namespace game::assets
