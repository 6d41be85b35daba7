#include "game/player_data/api/shop_user_model.hpp"

namespace game::player_data {
namespace {

int Increase(Property<int>& count, int increase) {
  count.Set(count.Get() + increase);
  return count.Get();
}

}  // namespace

int LimitedClaimableProductData::IncreaseProgressCount(int increase) { return Increase(_progressCount, increase); }
int LimitedClaimableProductData::IncreaseClaimCount(int increase) { return Increase(_claimCount, increase); }

void LimitedClaimableProductData::SetExchangeDate(DateTime date) { _exchangeDate.Set(date.ToString()); }
void LimitedClaimableProductData::SetResetDate(DateTime date) { _resetDate.Set(date.ToString()); }

DateTime LimitedClaimableProductData::GetResetDate() const {
  return DateTime::Parse(_resetDate.Get()).value_or(DateTime::Max());
}

bool LimitedClaimableProductData::IsResetDatePassed(DateTime date) const {
  const auto reset = DateTime::Parse(_resetDate.Get());
  return reset && date.Date() >= reset->Date();
}

void LimitedClaimableProductData::Clear() {
  _claimCount.Set(0);
  _exchangeDate.Set({});
  _resetDate.Set({});
}

void CoinMarketData::SetAvatar(std::string itemId) {
  AvatarProductId.Set(std::move(itemId));
  AvatarProductClaimed.Set(false);
  AvatarProductInitialRefreshCount.Set(TotalRefreshCount.Get());
}

void TemporaryAccessProductData::ActivateProduct(std::string productId, DateTime endDate) {
  if (productId.empty()) throw std::invalid_argument("Product id is null or empty");
  _activeProductId = std::move(productId);
  _activeProductEndAccessDate = endDate.ToString();
  _activeProductChanged.Emit();
}

std::optional<DateTime> TemporaryAccessProductData::TryGetProductEndAccessDate() const {
  return DateTime::Parse(_activeProductEndAccessDate);
}

bool TemporaryAccessProductData::HasActiveProduct(DateTime now) const {
  const auto end = TryGetProductEndAccessDate();
  return HasActiveProduct() && end && now < *end;
}

void TemporaryAccessProductData::ForceOverdue() { _activeProductEndAccessDate = DateTime().ToString(); }

// Who hears of the new product must find it unclaimed.
void FreePresentProductData::ActivateProduct(std::string productId, DateTime endDate) {
  if (!productId.empty()) {
    _claimed = false;
    _claimDate.clear();
  }
  TemporaryAccessProductData::ActivateProduct(std::move(productId), endDate);
}

bool FreePresentProductData::HasProductToClaim(DateTime now) const {
  if (!HasActiveProduct() || !_claimed) return true;
  const auto end = TryGetProductEndAccessDate();
  return end && now > *end;
}

void FreePresentProductData::ClaimProduct(DateTime now) {
  _claimDate = now.ToString();
  _claimed = true;
}

void ShopMetadata::SetPurchaseMetadata(double price, DateTime date) {
  _lastPurchasePrice = price;
  _lastPurchaseDate = date.ToString();
}

double ShopMetadata::GetLastPurchasePrice() const { return TryGetLastPurchaseDate() ? _lastPurchasePrice : 0; }

}  // namespace game::player_data
