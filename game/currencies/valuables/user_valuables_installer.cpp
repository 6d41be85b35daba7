#include "game/currencies/valuables/user_valuables_installer.hpp"

#include "game/currencies/counters/valuable_flights.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/currencies/valuables/valuables_initial_data_setup.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::currencies {

void UserValuablesInstaller::Install(Container& container) {
  data::BindSheet<ValuablesInitialData>(container);
  container.Bind<UserDataValuableStorageAdapter>().Interfaces();
  container.Bind<ValuablesAssetsProvider>().Interfaces();
  container.Bind<ValuableFlights>().Self().Interfaces();
  container.Bind<ValuablesInitialDataSetup>().Interfaces();
}

}  // namespace game::currencies
