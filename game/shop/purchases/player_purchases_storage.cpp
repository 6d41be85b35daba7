#include "game/shop/purchases/player_purchases_storage.hpp"

#include <set>

#include "engine/log/logger.hpp"

namespace game::shop {
namespace {

const Logger kLogger("PaidUserStatusProvider");

}  // namespace

const player_data::PurchasesProgress& PlayerPurchasesStorage::GetProgress() const {
  auto& progress = _purchases.GetData();
  progress.DateOldProducts(_localTime.GetLocalTime());
  return progress;
}

void PlayerPurchasesStorage::AddBoughtProduct(const data::GameProduct& product) {
  if (product.ProductType == data::ProductType::NonConsumable && GetProgress().HasPurchased(product.Id))
    return kLogger.Information("AddBoughtProduct: Already bought non-consumable product: {0}", product.Id);
  _purchases.GetData().AddWithLocalDate(product.Id, _localTime.GetLocalTime());
  kLogger.Information("AddBoughtProduct: {0}", product.Id);
  scope.Start([this, price = product.PriceUSD] { return RememberLast(price); });
  _saving.RequestSave();
  _added.Emit();
  _broker.Publish(PurchaseMadeMessage());
}

Task<> PlayerPurchasesStorage::RememberLast(double price) {
  if (!co_await core::HasServerTime(_clock)) co_return;
  _shop.GetData().metadata.SetPurchaseMetadata(price, _clock.GetServerTime());
  _saving.RequestSave();
}

IPlayerPurchasesStorage::BoughtKinds PlayerPurchasesStorage::AnyProductBoughtExceptNoAds() const {
  BoughtKinds kinds;
  const auto noAds = _noAds.GetProductIds();
  for (auto& id : GetAllBoughtProducts())
    (std::ranges::count(noAds, id) ? kinds.HasAnyNoAds : kinds.HasAnyOther) = true;
  return kinds;
}

bool PlayerPurchasesStorage::HasNoAdsMoreThan(TimeSpan duration) const {
  const auto noAds = _noAds.GetProductIds();
  std::optional<DateTime> last;
  // Of each product its first purchase counts.
  std::set<std::string_view> seen;
  for (auto& bought : GetProgress()._boughtProductsWithLocalDate)
    if (std::ranges::count(noAds, bought.ProductID) && seen.insert(bought.ProductID).second)
      last = std::max(last, bought.GetBoughtDate());
  return last && _localTime.GetLocalTime() - *last > duration;
}

std::vector<std::string> PlayerPurchasesStorage::GetLastPurchases(DateTime now, int daysDuration) const {
  return GetProgress().GetBoughtProducts(now - TimeSpan::FromDays(daysDuration), now);
}

}  // namespace game::shop
