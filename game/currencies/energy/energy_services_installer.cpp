#include "game/currencies/energy/energy_price_provider.hpp"
#include "game/currencies/energy/energy_refund.hpp"
#include "game/currencies/energy/free_energy_charge_service.hpp"
#include "game/currencies/energy/season_preview_energy_decorator.hpp"
#include "game/currencies/installers.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::currencies {

void EnergyServicesInstaller::Install(Container& container) {
  data::BindSheet<EnergyConfigData>(container);
  data::BindSheet<EnergyClassicData>(container);
  data::BindRemoteModel<EnergyFeatureStatusRemoteModel>(container);
  player_data::BindUserData<EnergyUserModel>(container, "EnergyUserData");
  container.Bind<EnergyPriceProvider>().Interfaces();
  container.Bind<FreeEnergyChargeService>().Interfaces();
  container.Bind<EnergyRefund>().Interfaces();
  container.Decorate<lobby::ISeasonPreviewState, SeasonPreviewEnergyDecorator>();
}

}  // namespace game::currencies
