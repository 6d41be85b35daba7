#include "game/currencies/valuables/user_valuables_installer.hpp"

#include "game/currencies/valuables/valuables_assets_provider.hpp"

namespace game::currencies {

void UserValuablesInstaller::Install(Container& container) { container.Bind<ValuablesAssetsProvider>().Interfaces(); }

}  // namespace game::currencies
