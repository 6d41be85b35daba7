#include "game/currencies/counters/valuable_display_controller.hpp"
#include "game/currencies/counters/valuable_flights.hpp"
#include "game/currencies/installers.hpp"
#include "game/currencies/valuables/spendings.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/currencies/valuables/valuables_initial_data_setup.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::currencies {

void UserValuablesInstaller::Install(Container& container) {
  data::BindSheet<ValuablesInitialData>(container);
  player_data::BindUserData<player_data::ValuableStorage<journey::AbilityType>>(container, "AbilityStorageUserData");
  player_data::BindUserData<player_data::ValuableStorage<boosters::BoosterType>>(container, "BoostersStorageUserData");
  player_data::BindUserData<player_data::ValuableStorage<CurrencyType>>(container, "CurrenciesStorageUserData");
  player_data::BindUserData<player_data::ValuableStorage<events::TicketsType>>(container,
                                                                               "EventTicketsStorageUserData");
  player_data::BindUserData<player_data::ValuableStorage<MetaBoosterType>>(container, "MetaBoostersStorageUserData");
  container.Bind<UserDataValuableStorageAdapter>().Interfaces();
  container.Bind<ValuablesAssetsProvider>().Interfaces();
  container.Bind<ValuableFlights>().Self().Interfaces();
  container.Bind<ValuablesInitialDataSetup>().Interfaces();
  container.Bind<ValuableDisplayController>().Interfaces();
  container.Bind<Spendings>().Interfaces();
}

}  // namespace game::currencies
