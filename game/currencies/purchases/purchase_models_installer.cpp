#include "game/currencies/installers.hpp"
#include "game/currencies/purchases/till.hpp"

namespace game::currencies {

void PurchaseModelsInstaller::Install(Container& container) { container.Bind<Till>().Self(); }

}  // namespace game::currencies
