#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/shop/installers.hpp"
#include "game/shop/present/free_present_window.hpp"
#include "game/shop/screen/shop_focus.hpp"
#include "game/shop/screen/shop_groups.hpp"
#include "game/shop/screen/shop_order.hpp"

namespace game::shop {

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

  container.Bind<NoAdsGroup>().Interfaces();
  container.Bind<SubscriptionGroup>().Interfaces();
  container.Bind<FreePresentGroup>().Interfaces();
  for (auto [bundle, view] : {std::pair{ShopBundle::Legacy, "ShopPacks"},
                              {ShopBundle::Vararoz, "ShopGems"},
                              {ShopBundle::HintGroup, "ShopLenses"},
                              {ShopBundle::MagicGroup, "ShopWands"},
                              {ShopBundle::CollectionsGroup, "ShopStars"},
                              {ShopBundle::StopwatchBundles, "ShopStopwatches"},
                              {ShopBundle::StaffBundles, "ShopStaffs"},
                              {ShopBundle::WindhornBundles, "ShopHorns"},
                              {ShopBundle::JourneyUltimateBundles, "ShopJourneyPacks"}})
    container.BindInstance(std::make_unique<PackGroup>(bundle, view)).Interfaces();
  container
      .BindFunction([](CoinMarket& market) {
        return std::make_unique<MarketGroup>(market, ShopBundle::MarketRefreshBundle, "MarketRefresh");
      })
      .Interfaces();
  container
      .BindFunction([](CoinMarket& market) {
        return std::make_unique<MarketGroup>(market, ShopBundle::MarketExchangeGroup, "MarketProducts");
      })
      .Interfaces();
  container.Bind<CostumeGroup>().Interfaces();
  container.Bind<ExchangeGroup>().Interfaces();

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
