#include "game/shop/no_ads/no_ads_product_provider.hpp"

#include "engine/log/logger.hpp"
#include "game/data/api/rewards.hpp"

namespace game::shop {
namespace {

const Logger kLogger("NoAdsProductProvider");
/// Is in no table, but counts in what was bought.
constexpr std::string_view kAlternativeProductId = "sw_alt_no_ads";
/// Side by side.
constexpr std::size_t kMostCards = 3;

template <class Reward>
bool Has(const data::IAPSheetData& product) {
  return std::ranges::any_of(product.rewards, [](auto& reward) { return dynamic_cast<const Reward*>(reward.get()); });
}

}  // namespace

std::vector<std::string> NoAdsProductProvider::GetProductIds() const {
  std::vector<std::string> ids;
  auto add = [&](const std::string& id) {
    if (!std::ranges::count(ids, id)) ids.push_back(id);
  };
  for (auto& [_, row] : _offers.GetSheetData()) add(row.ProductId);
  for (auto& [_, row] : _incentivised.GetSheetData()) add(row.ProductId);
  add(std::string(kAlternativeProductId));
  return ids;
}

const data::OfferNoAdsData* NoAdsProductProvider::Choose(int showAmount) const {
  const bool isTemporary = IsTemporary();
  const data::OfferNoAdsData *chosen = nullptr, *otherwise = nullptr;
  bool hasAny = false;
  for (auto& [_, row] : _offers.GetSheetData()) {
    const bool isOfKind = isTemporary ? Has<data::RewardTemporaryNoAds>(row) : Has<data::RewardNoAds>(row);
    if (!otherwise && (isOfKind || !isTemporary)) otherwise = &row;
    if (!isOfKind || !row.enabled) continue;
    hasAny = true;
    if (row.interShownAmount <= showAmount) chosen = &row;  // the last one counts
  }
  return hasAny ? chosen : otherwise;
}

const data::OfferNoAdsData* NoAdsProductProvider::GetProduct(int showAmount) const {
  const auto* product = Choose(showAmount);
  if (!product) kLogger.Debug("Noads product not found");
  return product;
}

std::vector<ProductCardModel> NoAdsProductProvider::GetCards() const {
  std::vector<ProductCardModel> cards;
  if (auto* product = GetProduct()) {
    ProductCardModel card{.ProductId = product->ProductId, .Discount = float(product->discount)};
    for (auto& reward : product->rewards)
      if (auto* time = dynamic_cast<const data::RewardTemporaryNoAds*>(reward.get())) {
        const bool isLong = time->Seconds >= 86400;
        card.BadgeKey = isLong ? "no_ads_offer_duration_badge" : "no_ads_offer_minutes_badge";
        card.BadgeArguments = {time->Seconds / (isLong ? 86400 : 60)};
      }
    cards.push_back(std::move(card));
  }
  if (!IsTriple()) return cards;
  const auto& more = _incentivised.GetSheetData();
  if (const auto count = cards.size() + more.size(); count > kMostCards)
    kLogger.Warning("There is room for {0} products without ads, not for {1}", kMostCards, count);
  for (auto& [_, row] : more) {
    if (cards.size() >= kMostCards) break;
    cards.push_back({.ProductId = row.ProductId,
                     .TitleKey = row.TitleLocalizationKey,
                     .BadgeKey = row.BadgeLocalizationKey,
                     .BadgeColor = row.BadgeColor,
                     .Decoration = row.ViewType == NoAdsBundle::Gold ? "ui/chest-icon" : "ui/gift-icon"});
  }
  return cards;
}

bool NoAdsProductProvider::HasCards() const {
  return (IsTriple() && !_incentivised.GetSheetData().empty()) || Choose(_ads.GetData().InterstitialAdsShownTimes);
}

}  // namespace game::shop
