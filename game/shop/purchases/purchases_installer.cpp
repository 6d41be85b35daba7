#include "game/shop/purchases/purchases_installer.hpp"

#include "game/data/api/bind_remote_model.hpp"
#include "game/shop/purchases/paid_user_status_provider.hpp"
#include "game/shop/purchases/player_purchases_storage.hpp"
#include "game/shop/purchases/purchase_service.hpp"

namespace game::shop {

void PurchasesInstaller::Install(Container& container) {
  data::BindRemoteModel<SolvencySegmentationRemoteModel>(container);
  container.Bind<PlayerPurchasesStorage>().Interfaces();
  container.Bind<PaidUserStatusProvider>().Interfaces();
  container.Bind<PurchaseLedger>().Interfaces().Self();
  container.Bind<PurchaseService>().Interfaces();
}

}  // namespace game::shop
