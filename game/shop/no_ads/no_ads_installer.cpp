#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/shop/home_entries.hpp"
#include "game/shop/installers.hpp"
#include "game/shop/no_ads/no_ads_offer_windows.hpp"
#include "game/shop/no_ads/no_ads_offers_service.hpp"

namespace game::shop {

void NoAdsProductsInstaller::Install(Container& container) {
  data::BindSheet<IncentivisedNoAdsData>(container);
  data::BindRemoteModel<NoAdsConsumableRemoteConfig>(container);
  data::BindRemoteModel<NoAdsConfigRemoteModel>(container);
  container.Bind<NoAdsProductProvider>().Self();
  container.Bind<NoAdsTimer>().Interfaces().Self();
  container.Bind<NoAdsStatus>().Interfaces();
  container.Bind<NoAdsOffersService>().Interfaces();
  devtools::BindWindowSample<UIWindowNoAdsOffer>(container, [] { return NoAdsOfferPayload(); });
  devtools::BindWindowSample<UIWindowNoAdsOffer>(container, [] { return NoAdsOfferPayload{.IsBeforeAd = true}; });
  devtools::BindWindowSample<UIWindowNoAdsOfferTriple>(container, [] { return NoAdsOfferPayload(); });
}

}  // namespace game::shop
