#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/shop/installers.hpp"
#include "game/shop/purchases/paid_user_status_provider.hpp"
#include "game/shop/purchases/player_purchases_storage.hpp"
#include "game/shop/purchases/purchase_service.hpp"

namespace game::shop {
namespace {

/// Buys it, whether the shop shows it or not.
devtools::Row MakeRow(IPurchaseService& purchases, const std::string& productId) {
  return {.name = productId,
          .press =
              [&purchases, productId] {
                ProgramScope().Start([&purchases, productId]() -> Task<> {
                  if (co_await purchases.InitiatePurchase(productId)) purchases.Celebrate(productId);
                });
                return std::string("Asked");
              },
          .folds = true};
}

}  // namespace

void PurchasesInstaller::Install(Container& container) {
  data::BindRemoteModel<SolvencySegmentationRemoteModel>(container);
  container.Bind<PlayerPurchasesStorage>().Interfaces();
  container.Bind<PaidUserStatusProvider>().Interfaces();
  container.Bind<PurchaseLedger>().Interfaces().Self();
  container.Bind<PurchaseService>().Interfaces();
  devtools::BindPage(container, "Products", [&container] {
    std::vector<devtools::Row> rows;
    for (auto& product : container.Get<data::IIAPProductProvider>().GetAllProductsList())
      rows.push_back(MakeRow(container.Get<IPurchaseService>(), product.Id));
    return rows;
  });
}

}  // namespace game::shop
