#include "game/currencies/installers.hpp"

namespace game::currencies {

void Features::Install(Container& container) {
  container.Install<UserValuablesInstaller>();
  container.Install<PurchaseModelsInstaller>();
  container.Install<DynamicSpawnInstaller>();
  container.Install<EffectsRewardsInstaller>();
  container.Install<RewardServicesInstaller>();
  container.Install<EnergyServicesInstaller>();
}

}  // namespace game::currencies
