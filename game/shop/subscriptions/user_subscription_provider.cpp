#include "game/shop/subscriptions/user_subscription_provider.hpp"

namespace game::shop {

std::string UserSubscriptionProvider::FindId(std::string_view storeProductId) const {
  for (auto& [id, product] : _products.GetSheetData())
    if (product.GetStoreProductId() == storeProductId) return id;
  return {};
}

void UserSubscriptionProvider::ActivateSubscription(std::string_view storeProductId) {
  const std::string id = FindId(storeProductId);
  if (id.empty()) return;
  _saved.GetData().ActivateSubscription(id);
  _activated.Emit(std::string(storeProductId));
  _saving.RequestSave();
}

void UserSubscriptionProvider::DeactivateSubscription(std::string_view storeProductId) {
  const std::string id = FindId(storeProductId);
  if (id.empty()) return;
  _saved.GetData().DeactivateSubscription(id);
  _deactivated.Emit(std::string(storeProductId));
  _saving.RequestSave();
}

bool UserSubscriptionProvider::IsSubscriptionActive(std::string_view storeProductId) const {
  const std::string id = FindId(storeProductId);
  return !id.empty() && _saved.GetData().IsSubscriptionActive(id);
}

std::vector<std::string> UserSubscriptionProvider::GetActiveSubscriptions() const {
  return IsSubscriptionFeatureEnabled() ? _saved.GetData().GetActiveSubscriptions() : std::vector<std::string>();
}

}  // namespace game::shop
