#pragma once
#include "game/data/api/products.hpp"
#include "game/shop/api/product_card.hpp"

namespace game::shop {

/// What an incentivised card is decorated with.
enum class NoAdsBundle { None, Default, Gold };
BOOST_DESCRIBE_ENUM(NoAdsBundle, None, Default, Gold)

/// A product that frees from ads, and brings more.
struct IncentivisedNoAdsData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"IncentivisedNoAdsData", "[Shop]NoADSBundles"};
  NoAdsBundle ViewType = NoAdsBundle::None;
  ShopBundleBadgeColor BadgeColor = ShopBundleBadgeColor::None;
  std::string BadgeLocalizationKey, TitleLocalizationKey;
  BOOST_DESCRIBE_CLASS(IncentivisedNoAdsData, (IAPSheetData),
                       (ViewType, BadgeColor, BadgeLocalizationKey, TitleLocalizationKey), (), ())
};

}  // namespace game::shop
