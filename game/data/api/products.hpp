#pragma once
#include "game/data/api/for_platform.hpp"
#include "game/data/api/sheets.hpp"

namespace game::data {

enum class ProductType { Consumable, NonConsumable, Subscription };
BOOST_DESCRIBE_ENUM(ProductType, Consumable, NonConsumable, Subscription)

/// Base of the rows that are sold in the store. Their tables make up the catalogue.
struct IAPSheetData : RewardableSheetData {
  /// Whatever the store calls it, the game knows a product by the first one: saved games and other tables name it.
  std::string ProductId, IOSProductId;
  data::ProductType ProductType = data::ProductType::Consumable;
  double IOSPrice = 0, AndroidPrice = 0;

  const std::string& GetStoreProductId() const { return ProductId; }
  double GetProductPrice(bool isIOS = kIsIOS) const { return ForPlatform(AndroidPrice, IOSPrice, isIOS); }

  BOOST_DESCRIBE_CLASS(IAPSheetData, (RewardableSheetData),
                       (ProductId, IOSProductId, ProductType, IOSPrice, AndroidPrice), (), ())
};

/// A bundle of the shop.
struct ShopProductData final : IAPSheetData {
  static constexpr Sheet kSheet{"ShopProductData", "ShopProducts"};
  /// The template of its card, for packs.
  std::string ViewAsset;
  BOOST_DESCRIBE_CLASS(ShopProductData, (IAPSheetData), (ViewAsset), (), ())
};

/// What the journey's shop sells.
struct JourneyShopProductData final : IAPSheetData {
  static constexpr Sheet kSheet{"JourneyShopProductData", "JourneyShopProduct"};
  BOOST_DESCRIBE_CLASS(JourneyShopProductData, (IAPSheetData), (), (), ())
};

/// A premium season.
struct PremiumPurchasableSheetData final : IAPSheetData {
  static constexpr Sheet kSheet{"PremiumPurchasableSheetData", "[Shop]PremiumPurchasable"};
  BOOST_DESCRIBE_CLASS(PremiumPurchasableSheetData, (IAPSheetData), (), (), ())
};

/// A bundle of collection stars.
struct CollectionBundleData final : IAPSheetData {
  static constexpr Sheet kSheet{"CollectionBundleData", "[Collections]Bundles"};
  BOOST_DESCRIBE_CLASS(CollectionBundleData, (IAPSheetData), (), (), ())
};

/// What the shop no longer shows, but what players may still have bought.
struct RemovedProductsData final : IAPSheetData {
  static constexpr Sheet kSheet{"RemovedProductsData", "[Shop]RemovedProducts"};
  BOOST_DESCRIBE_CLASS(RemovedProductsData, (IAPSheetData), (), (), ())
};

/// An offer to be rid of ads.
struct OfferNoAdsData final : IAPSheetData {
  static constexpr Sheet kSheet{"OfferNoAdsData", "NoAdsDynamic"};
  int discount = 0, interShownAmount = 0;
  bool shouldOfferSubscription = false, showAfterAd = false, enabled = false;
  BOOST_DESCRIBE_CLASS(OfferNoAdsData, (IAPSheetData),
                       (discount, interShownAmount, shouldOfferSubscription, showAfterAd, enabled), (), ())
};

/// The products that a table lists.
struct IProductSheet {
  virtual ~IProductSheet() = default;
  virtual const Sheet& GetSheet() const = 0;
  virtual std::vector<const IAPSheetData*> GetProducts() const = 0;
};

/// What the store sells under one id.
struct GameProduct {
  std::string Id;
  data::ProductType ProductType = data::ProductType::Consumable;
  double PriceUSD = 0.88;
  data::Rewards Rewards;
};

/// Coins in a product, as reports of purchases name them.
struct VirtualCurrency {
  std::string Name = "Coin", Type = "normal";
  int Amount = 0;
};
std::vector<VirtualCurrency> GetVirtualCurrencies(const GameProduct& product);

/// The catalogue of everything that the store sells, remote changes included.
struct IIAPProductProvider {
  virtual ~IIAPProductProvider() = default;
  virtual const std::vector<GameProduct>& GetAllProductsList() const = 0;
  /// An unknown id gives a product without rewards.
  virtual GameProduct GetProduct(std::string_view storeId) const = 0;
};

// Stand in tables where others have a product id.
inline constexpr std::string_view kFreeProductId = "sw_product_free";
inline constexpr std::string_view kRvProductId = "sw_product_rv";
/// Whether the id is one of the store's.
bool IsPurchasableProduct(std::string_view productId);

}  // namespace game::data
