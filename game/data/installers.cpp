#include "game/data/installers.hpp"

#include "game/data/items/static_data_provider.hpp"
#include "game/data/products/purchase_configs.hpp"

namespace game::data {

void Features::Install(Container& container) {
  container.Bind<StaticDataProvider>().Interfaces();
  container.Bind<PurchaseConfigs>().Interfaces();
  container.Install<RemoteKeyFactoryInstaller>();
  container.Install<RemoteModelsInstaller>();
  container.Install<RemoteBalanceServicesInstaller>();
  container.Install<SeasonsVersionsInstaller>();
}

}  // namespace game::data
