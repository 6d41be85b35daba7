#pragma once
#include <set>

#include "game/collections/api/collections.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/data/api/static_data.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/loader/tips.hpp"

namespace game::data {

/// Every row class of the game.
using AllRows = Types<ClassicAmount, ClassicHiddenObjectConfig, CollectionBundleData, collections::CollectionConfig,
                      DailyHiddenObjectConfig, daily::DailyLevelBundleData, daily::DailyLevelConfigData,
                      EventHiddenObjectConfig, tutorials::FeatureUnlockConfigData, OfferNoAdsData,
                      PremiumHiddenObjectConfig, PremiumSeasonConfig, journey::JourneyQuestConfigData,
                      journey::RegionSheetData, RemovedProductsData, SeasonConfig, ShopProductData>;

/// Makes them known, and gives the names of their tables.
inline std::set<std::string> BindAllSheets(Container& container) {
  return [&]<class... Row>(Types<Row...>) -> std::set<std::string> {
    (BindSheet<Row>(container), ...);
    return {std::string(Row::kSheet.File)...};
  }(AllRows());
}

}  // namespace game::data
