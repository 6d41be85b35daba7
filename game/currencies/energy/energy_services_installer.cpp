#include "game/currencies/energy/energy_services_installer.hpp"

#include "game/currencies/energy/energy_price_provider.hpp"
#include "game/currencies/energy/free_energy_charge_service.hpp"
#include "game/currencies/energy/season_preview_energy_decorator.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::currencies {

void EnergyServicesInstaller::Install(Container& container) {
  data::BindSheet<EnergyConfigData>(container);
  data::BindSheet<EnergyClassicData>(container);
  data::BindRemoteModel<EnergyFeatureStatusRemoteModel>(container);
  container.Bind<EnergyPriceProvider>().Interfaces();
  container.Bind<FreeEnergyChargeService>().Interfaces();
  container.Decorate<lobby::ISeasonPreviewState, SeasonPreviewEnergyDecorator>();
}

}  // namespace game::currencies
