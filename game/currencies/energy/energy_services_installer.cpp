#include "game/currencies/energy/energy_services_installer.hpp"

#include "game/currencies/energy/energy_tables.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::currencies {

void EnergyServicesInstaller::Install(Container& container) { data::BindSheet<EnergyConfigData>(container); }

}  // namespace game::currencies
