#include "game/currencies/field/field_valuables_spawner.hpp"
#include "game/currencies/installers.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::currencies {

void DynamicSpawnInstaller::Install(Container& container) {
  data::BindSheet<FieldValuablesSingleRewardsData>(container);
  container.Bind<FieldValuablesSpawner>().Interfaces();
}

}  // namespace game::currencies
