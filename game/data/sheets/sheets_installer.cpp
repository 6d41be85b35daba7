#include "engine/files/content.hpp"
#include "game/data/api/static_data.hpp"
#include "game/data/installers.hpp"
#include "game/data/seasons/season_configs_provider.hpp"
#include "game/data/sheets/spread_sheets_database.hpp"

namespace game::data {

void SpreadSheetProvidersInstaller::Install(Container& container) {
  container.BindInstance(std::make_unique<SpreadSheetsDatabase>(GetContentFolder(), "Game")).Interfaces();
  BindSheet<SeasonConfig>(container);
  BindSheet<PremiumSeasonConfig>(container);
  BindSheet<ClassicAmount>(container);
  BindSheet<ClassicHiddenObjectConfig>(container);
  BindSheet<PremiumHiddenObjectConfig>(container);
  BindSheet<EventHiddenObjectConfig>(container);
  BindSheet<DailyHiddenObjectConfig>(container);
  BindSheet<CollectionBundleData>(container);
  BindSheet<JourneyShopProductData>(container);
  BindSheet<OfferNoAdsData>(container);
  BindSheet<PremiumPurchasableSheetData>(container);
  BindSheet<RemovedProductsData>(container);
  BindSheet<ShopProductData>(container);
  container.Decorate<ISheetDataProvider<SeasonConfig>, SeasonConfigProviderDecorator>();
  container.Bind<SeasonConfigsProvider>().Interfaces();
}

}  // namespace game::data
