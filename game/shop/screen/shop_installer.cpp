#include "game/ads/api/no_ads.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/shop/installers.hpp"
#include "game/shop/no_ads/no_ads_product_provider.hpp"
#include "game/shop/present/free_present_window.hpp"
#include "game/shop/screen/shop_focus.hpp"
#include "game/shop/screen/shop_groups.hpp"
#include "game/shop/screen/shop_order.hpp"
#include "game/tutorials/api/close_up_lesson.hpp"

namespace game::shop {
namespace {

/// The services that a group depends on are found by the container.
template <class... Services>
void BindGroup(Container& container, ShopBundle bundle, std::string_view view,
               std::type_identity_t<bool (*)(Services&...)> isAvailable) {
  container
      .BindFunction([=](Services&... services) {
        return std::make_unique<ShopGroup>(bundle, view, [=, &services...] { return isAvailable(services...); });
      })
      .Interfaces();
}

void BindGroups(Container& container) {
  using enum ShopBundle;
  for (auto [bundle, view] : {std::pair{Legacy, "ShopPacks"},
                              {Vararoz, "ShopGems"},
                              {HintGroup, "ShopLenses"},
                              {StopwatchBundles, "ShopStopwatches"},
                              {StaffBundles, "ShopStaffs"},
                              {WindhornBundles, "ShopHorns"},
                              {JourneyUltimateBundles, "ShopJourneyPacks"}})
    container.BindInstance(std::make_unique<ShopGroup>(bundle, view)).Interfaces();
  // Whoever has hardly seen any ads may not be offered anything against them.
  BindGroup<const ads::INoAdsService, const NoAdsProductProvider>(
      container, NoAds, "ShopNoAds",
      [](auto& noAds, auto& products) { return !noAds.GetNoAdsBought() && products.HasCards(); });
  BindGroup<const IUserSubscriptionProvider>(container, SubscriptionBundle, "ShopSubscription", [](auto& player) {
    return !player.IsAnySubscriptionActive() && player.IsSubscriptionFeatureEnabled();
  });
  BindGroup<const core::IServerTimeProvider>(container, ShopBundle::FreePresent, "ShopFreePresent",
                                             [](auto& clock) { return clock.IsSynced().Get(); });
  // Nobody buys wands before they know what they are for.
  BindGroup<const tutorials::ITutorialPuzzlesIsFinishedProvider>(container, MagicGroup, "ShopWands",
                                                                 [](auto& closeUps) { return closeUps.WasShown(); });
  BindGroup<const data::ISheetDataProvider<data::CollectionBundleData>>(
      container, CollectionsGroup, "ShopStars", [](auto& stars) { return !stars.GetSheetData().empty(); });
  BindGroup<const data::IRemoteModelProvider<currencies::EnergyFeatureStatusRemoteModel>>(
      container, EnergyGroup, "ShopEnergy", [](auto& energy) { return energy.GetModel().IsEnabled; });

  // What is had for coins.
  for (auto [bundle, view] : {std::pair{MarketRefreshBundle, "MarketRefresh"}, {MarketExchangeGroup, "MarketProducts"}})
    BindGroup<CoinMarket>(container, bundle, view, [](auto& market) { return market.IsEnabled(); });
  BindGroup<CoinMarket>(container, MarketAvatarBundle, "MarketCostume",
                        [](auto& market) { return market.IsEnabled() && market.GetCostume(); });
  BindGroup<CoinMarket>(container, ExchangeGroup, "ShopExchange",
                        [](auto& market) { return !market.IsEnabled() && !market.GetProducts().empty(); });
}

}  // namespace

void ShopInstaller::Install(Container& container) {
  data::BindSheet<CoinMarketExchangeData>(container);
  data::BindSheet<ShopExchangeData>(container);
  data::BindSheet<CoinMarketRefreshData>(container);
  data::BindSheet<CoinMarketAvatarData>(container);
  data::BindSheet<FreePresentBundleData>(container);
  data::BindRemoteModel<CoinMarketRemoteConfig>(container);
  data::BindRemoteModel<ShopBundleOrderRemoteModel>(container);
  container.Bind<CoinMarket>().Interfaces().Self();
  container.Bind<FreePresent>().Interfaces().Self();
  container.Bind<ShopOrder>().Self();
  container.Bind<ShopFocus>().Interfaces().Self();
  container.Bind<ShopTab>().Interfaces();
  container.Bind<LevelShopButton>().Interfaces();

  BindGroups(container);

  devtools::BindWindowSample<UIWindowShop>(container, [] { return WindowShopPayload(); });
  devtools::BindWindowSample<UIWindowFreePresent>(container, [] {
    return UIWindowFreePresent::Payload{"1",
                                        {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 50)}};
  });
  devtools::BindPage(container, "Coin market", [&container] {
    return std::vector<devtools::Row>{{.name = "Refresh now",
                                       .press =
                                           [&container] {
                                             container.Get<CoinMarket>().Refresh();
                                             return std::string("Done");
                                           }},
                                      {.name = "Another present now", .press = [&container] {
                                         container.Get<FreePresent>().OnNewDay();
                                         return std::string("Done");
                                       }}};
  });
}

}  // namespace game::shop
