#include "game/player_data/api/purchases.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

int PurchasesProgress::GetPurchaseCount() const {
  return int(_boughtProductsWithLocalDate.size() + BoughtProducts.size());
}

bool PurchasesProgress::HasPurchased(std::string_view productId) const {
  return std::ranges::find(_boughtProductsWithLocalDate, productId, &BoughtProduct::ProductID) !=
             _boughtProductsWithLocalDate.end() ||
         std::ranges::find(BoughtProducts, productId) != BoughtProducts.end();
}

std::vector<std::string> PurchasesProgress::GetBoughtProductsAll() const {
  std::vector<std::string> ids;
  for (auto& product : _boughtProductsWithLocalDate) ids.push_back(product.ProductID);
  ids.insert(ids.end(), BoughtProducts.begin(), BoughtProducts.end());
  return ids;
}

std::vector<std::string> PurchasesProgress::GetBoughtProducts(DateTime from, DateTime to) const {
  std::vector<std::string> ids;
  for (auto& product : _boughtProductsWithLocalDate) {
    const auto date = product.GetBoughtDate();
    if (date && from <= *date && *date <= to) ids.push_back(product.ProductID);
  }
  return ids;
}

void PurchasesProgress::AddWithLocalDate(std::string productId, DateTime now) {
  _boughtProductsWithLocalDate.push_back({std::move(productId), now.ToString()});
}

void PurchasesProgress::DateOldProducts(DateTime now) {
  for (auto& productId : std::exchange(BoughtProducts, {})) AddWithLocalDate(std::move(productId), now);
}

void PurchasesProgress::KeepFrom(const PurchasesProgress& before) {
  for (auto* purchases : {&before._transactions, &before._owed})
    for (auto& [transaction, product] : *purchases)
      if (!_transactions.contains(transaction)) _owed.try_emplace(transaction, product);
}

void SubscriptionUserModel::ActivateSubscription(const std::string& id) {
  if (IsSubscriptionActive(id)) return Log(LogLevel::Information, "Subscription already active");
  _activeSubscriptions.push_back(id);
  _subscriptionRewardReceiveStatus.try_emplace(id, false);
  Log(LogLevel::Information, "Subscription activated " + id);
}

void SubscriptionUserModel::DeactivateSubscription(std::string_view id) {
  if (!std::erase(_activeSubscriptions, id))
    return Log(LogLevel::Information, fmt::format("Can't deactivate subscription {} that is not active", id));
  Log(LogLevel::Information, fmt::format("Subscription deactivated {}", id));
}

bool SubscriptionUserModel::IsSubscriptionActive(std::string_view id) const {
  return std::ranges::find(_activeSubscriptions, id) != _activeSubscriptions.end();
}

std::optional<bool> SubscriptionUserModel::TryGetSubscriptionRewardReceiveStatus(std::string_view id) const {
  const auto found = _subscriptionRewardReceiveStatus.find(id);
  return found == _subscriptionRewardReceiveStatus.end() ? std::nullopt : std::optional(found->second);
}

void SubscriptionUserModel::SetSubscriptionRewardReceiveStatus(const std::string& id, bool isReceived) {
  _subscriptionRewardReceiveStatus[id] = isReceived;
}

}  // namespace game::player_data
