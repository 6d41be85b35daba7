#include "game/currencies/installers.hpp"
#include "game/currencies/purchases/purchase_service.hpp"

namespace game::currencies {

void PurchaseModelsInstaller::Install(Container& container) { container.Bind<PurchaseService>().Self(); }

}  // namespace game::currencies
