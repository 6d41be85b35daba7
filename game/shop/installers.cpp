#include "game/shop/installers.hpp"

namespace game::shop {

void Features::Install(Container& container) {
  container.Install<PurchasesInstaller>();
  container.Install<NoAdsProductsInstaller>();
  container.Install<SubscriptionsInstaller>();
  container.Install<ShopInstaller>();
}

}  // namespace game::shop
