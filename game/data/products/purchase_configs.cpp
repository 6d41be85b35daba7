#include "game/data/products/purchase_configs.hpp"

#include "engine/log/logger.hpp"

namespace game::data {
namespace {

/// Of two products with the same id, that of the earlier table counts.
constexpr std::string_view kSheets[]{"CollectionBundleData",
                                     "EventExtensionSheetData",
                                     "EventIAPProductData",
                                     "EventLimitedIAPProductData",
                                     "EventPassSheetData",
                                     "IncentivisedNoAdsData",
                                     "JourneyPassData",
                                     "JourneyShopProductData",
                                     "OfferChestGrouped",
                                     "OfferNoAdsData",
                                     "OfferStageData",
                                     "OneTimeOfferData",
                                     "PremiumPurchasableSheetData",
                                     "RemovedProductsData",
                                     "ShopProductData",
                                     "SubscriptionIAPProductData",
                                     "WardrobeCostumeData",
                                     "CollectionExtRewards",
                                     "CollectionRewardConfigInitialVariant"};

auto GetPlace(const IProductSheet* sheet) { return std::ranges::find(kSheets, sheet->GetSheet().File); }

void MakeConsumable(GameProduct& product) {
  if (std::exchange(product.ProductType, ProductType::Consumable) != ProductType::Consumable)
    Log(LogLevel::Warning, fmt::format("Product {} ProductType was overriden to Consumable", product.Id));
}

}  // namespace

bool IsPurchasableProduct(std::string_view productId) {
  return !productId.empty() && productId != "null" && productId != kFreeProductId && productId != kRvProductId;
}

std::vector<VirtualCurrency> GetVirtualCurrencies(const GameProduct& product) {
  std::vector<VirtualCurrency> coins;
  for (auto& reward : product.Rewards)
    if (auto* currency = dynamic_cast<const RewardCurrency*>(reward.get());
        currency && currency->CurrencyType == currencies::CurrencyType::Coin)
      coins.push_back({.Amount = currency->Value});
  return coins;
}

Rewards BundleContent::GetRewards() const {
  data::Rewards rewards;
  auto add = [&]<class T>(const std::vector<T>& items) {
    for (auto& item : items) rewards.push_back(std::make_shared<T>(item));
  };
  add(Boosters);
  add(Currencies);
  add(MetaBoosters);
  add(Tickets);
  return rewards;
}

void Override(GameProduct& product, const GameProduct& other) {
  constexpr double kLeast = 0.001f;
  product.Rewards = other.Rewards;
  product.ProductType = other.ProductType;
  if (other.PriceUSD > kLeast && std::abs(other.PriceUSD - product.PriceUSD) > kLeast)
    product.PriceUSD = other.PriceUSD;
}

void PurchaseConfigs::Initialization() {
  _products.clear();
  _nonPurchasable.clear();
  std::vector<const IProductSheet*> sheets(_sheets.begin(), _sheets.end());
  std::ranges::stable_sort(sheets, {}, GetPlace);
  for (auto* sheet : sheets)
    for (auto* row : sheet->GetProducts()) Add(*row);
  ReplaceContents();
  if (_settings.AllPurchasesConsumable) std::ranges::for_each(_products, MakeConsumable);
}

void PurchaseConfigs::Add(const IAPSheetData& row) {
  const bool isPurchasable = IsPurchasableProduct(row.ProductId);
  auto& products = isPurchasable ? _products : _nonPurchasable;
  if (isPurchasable) Log(LogLevel::Information, "Product added: " + row.ProductId);
  if (std::ranges::find(products, row.ProductId, &GameProduct::Id) == products.end())
    products.push_back({row.ProductId, row.ProductType, row.GetProductPrice(), row.rewards});
}

void PurchaseConfigs::ReplaceContents() {
  const auto& model = _contents.GetModel();
  if (!model.IsEnabled) return;
  for (auto& content : model.BundleContents) {
    const auto product = std::ranges::find(_products, content.BundleId, &GameProduct::Id);
    if (product == _products.end()) {
      Log(LogLevel::Information, fmt::format("Product {} can't be overriden", content.BundleId));
      continue;
    }
    Override(*product, {content.BundleId, ProductType::Consumable, 0, content.GetRewards()});
    Log(LogLevel::Information, fmt::format("Product {} content was overriden", content.BundleId));
  }
}

GameProduct PurchaseConfigs::GetProduct(std::string_view storeId) const {
  for (auto* products : {&_products, &_nonPurchasable}) {
    const auto product = std::ranges::find(*products, storeId, &GameProduct::Id);
    if (product != products->end()) return *product;
  }
  return {};
}

}  // namespace game::data
