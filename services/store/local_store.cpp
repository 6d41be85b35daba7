#include "services/store/local_store.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"

namespace services {

LocalStore::LocalStore(LocalWorld& world, std::function<int64_t(const std::string&)> getPrice)
    : _world(world), _getPrice(std::move(getPrice)), _purchases(world.Load<std::vector<Purchase>>("store")) {}

void LocalStore::Start(const std::vector<std::pair<std::string, ProductKind>>& products, IStoreListener& listener) {
  _listener = &listener;
  scope.Start([this, products] { return RunStart(products); });
}

engine::Task<void> LocalStore::RunStart(std::vector<std::pair<std::string, ProductKind>> products) {
  const auto settings = _world.GetSettings().store;
  co_await engine::DelayReal(settings.delay);
  if (!_world.HasAnswer(settings.fails)) {
    _listener->OnStoreFailed(StartFailure::PurchasingUnavailable);
    co_return;
  }
  for (const auto& [id, kind] : products)
    if (!Find(id)) _products.push_back({id, kind, "", "", settings.currency, _getPrice(id)});
  UpdateReceipts();
  engine::CallGuarded([this] { _listener->OnStoreReady(); });
  for (const Purchase& purchase : std::vector(_purchases))
    if (!purchase.isConfirmed) Tell(purchase);
}

void LocalStore::Buy(const std::string& productId) {
  scope.Start([this, productId] { return RunPurchase(productId); });
}

engine::Task<void> LocalStore::RunPurchase(std::string productId) {
  if (const auto obstacle = GetObstacle(productId)) {
    co_await engine::DelayReal(0);
    if (_listener) _listener->OnPurchaseFailed(productId, *obstacle);
    co_return;
  }
  const auto settings = _world.GetSettings().store;
  const double price = double(Find(productId)->priceInCents) / 100;
  _isPaying = true;
  const auto choice = PaymentChoice(co_await _world.Ask(
      fmt::format("{}: {} {:.2f}", productId, settings.currency, price),
      {"Buy", "Cancel", "Have the card declined", "Pay later"}, int(settings.answer), settings.delay));
  _isPaying = false;
  if (choice == PaymentChoice::Cancel || choice == PaymentChoice::Decline) {
    const bool isDeclined = choice == PaymentChoice::Decline;
    _listener->OnPurchaseFailed(productId,
                                isDeclined ? PurchaseFailure::PaymentDeclined : PurchaseFailure::UserCancelled);
    co_return;
  }
  const Purchase purchase{productId, engine::ToHex(engine::RandomBytes(12))};
  _purchases.push_back(purchase);
  _world.Save("store", _purchases);
  if (choice == PaymentChoice::LeavePending) {
    _listener->OnPurchaseFailed(productId, PurchaseFailure::ExistingPurchasePending);
    co_return;
  }
  UpdateReceipts();
  Tell(purchase);
}

std::optional<PurchaseFailure> LocalStore::GetObstacle(const std::string& productId) const {
  if (_products.empty() || !_world.HasAnswer()) return PurchaseFailure::PurchasingUnavailable;
  if (!Find(productId)) return PurchaseFailure::ProductUnavailable;
  if (_isPaying) return PurchaseFailure::ExistingPurchasePending;
  const auto purchase = std::ranges::find(_purchases, productId, &Purchase::productId);
  if (purchase == _purchases.end()) return {};
  return purchase->isConfirmed ? PurchaseFailure::DuplicateTransaction : PurchaseFailure::ExistingPurchasePending;
}

// An error of the listener leaves the purchase unconfirmed, so that it comes again.
void LocalStore::Tell(const Purchase& purchase) {
  const StoreProduct* product = Find(purchase.productId);
  if (!product) return;
  engine::CallGuarded([&] {
    if (_listener->OnPurchased(*product) == PurchaseAnswer::Complete) Confirm(purchase.transactionId);
  });
}

void LocalStore::Confirm(const std::string& transactionId) {
  const auto purchase = std::ranges::find(_purchases, transactionId, &Purchase::transactionId);
  if (purchase == _purchases.end()) return;
  const StoreProduct* product = Find(purchase->productId);
  if (product && product->kind == ProductKind::Consumable)
    _purchases.erase(purchase);
  else
    purchase->isConfirmed = true;
  _world.Save("store", _purchases);
  UpdateReceipts();
}

engine::Task<bool> LocalStore::Restore() {
  co_await engine::DelayReal(_world.GetSettings().store.delay);
  UpdateReceipts();
  co_return _world.HasAnswer();
}

std::optional<SubscriptionState> LocalStore::GetSubscriptionState(const std::string& productId) const {
  const StoreProduct* product = Find(productId);
  if (!product || !product->HasReceipt()) return {};
  if (product->kind != ProductKind::Subscription) return SubscriptionState::Unsupported;
  return _world.GetSettings().store.hasSubscriptionsEnded ? SubscriptionState::Inactive : SubscriptionState::Active;
}

const StoreProduct* LocalStore::Find(std::string_view productId) const {
  const auto found = std::ranges::find(_products, productId, &StoreProduct::id);
  return found == _products.end() ? nullptr : &*found;
}

void LocalStore::UpdateReceipts() {
  for (StoreProduct& product : _products) {
    const auto purchase = std::ranges::find(_purchases, product.id, &Purchase::productId);
    const bool isOwned = purchase != _purchases.end();
    product.receipt = isOwned ? "local receipt " + purchase->transactionId : "";
    if (isOwned) product.transactionId = purchase->transactionId;
  }
}

}  // namespace services
