#include "services/store/local_store.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"
#include "services/store/prices.hpp"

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
    if (!Find(id))
      _products.push_back(
          {id, kind, "", "", settings.currency, std::llround(double(_getPrice(id)) * settings.priceFactor)});
  for (Purchase& purchase : _purchases) purchase.isPaid = true;  // by now
  _world.Save("store", _purchases);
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
  _isPaying = true;
  const auto choice = PaymentChoice(co_await AskForPayment(*Find(productId), settings));
  _isPaying = false;
  if (choice == PaymentChoice::Cancel || choice == PaymentChoice::Decline) {
    const bool isDeclined = choice == PaymentChoice::Decline;
    _listener->OnPurchaseFailed(productId,
                                isDeclined ? PurchaseFailure::PaymentDeclined : PurchaseFailure::UserCancelled);
    co_return;
  }
  const Purchase purchase{productId, engine::ToHex(engine::RandomBytes(12)), choice == PaymentChoice::Buy};
  std::erase_if(_purchases, [&](const Purchase& ended) { return ended.productId == productId; });
  _purchases.push_back(purchase);
  _world.Save("store", _purchases);
  if (choice == PaymentChoice::LeavePending) {
    _listener->OnPurchaseFailed(productId, PurchaseFailure::ExistingPurchasePending);
    co_return;
  }
  co_await engine::DelayReal(settings.paymentDelay);
  UpdateReceipts();
  Tell(purchase);
}

engine::Task<int> LocalStore::AskForPayment(StoreProduct product, LocalSettings::Store settings) {
  std::string name = product.id.substr(product.id.starts_with("sw_") ? 3 : 0);
  std::ranges::replace(name, '_', ' ');
  if (!name.empty()) name[0] = char(std::toupper((unsigned char)name[0]));
  const std::string price =
      WritePrice(product.currencyCode, product.priceInCents, _world.prompt ? _world.prompt->GetLanguage() : "en");
  std::optional<int> settled;
  if (settings.answer) settled = int(*settings.answer);
  co_return co_await _world.Ask(
      {.text = "device_payment",
       .arguments = {name, price},
       .answers = {"device_payment_buy", "device_payment_later", "device_payment_decline", "device_cancel"}},
      settled, settings.delay);
}

std::optional<PurchaseFailure> LocalStore::GetObstacle(const std::string& productId) const {
  if (_products.empty() || !_world.HasAnswer()) return PurchaseFailure::PurchasingUnavailable;
  const StoreProduct* product = Find(productId);
  if (!product) return PurchaseFailure::ProductUnavailable;
  if (_isPaying) return PurchaseFailure::ExistingPurchasePending;
  const auto purchase = std::ranges::find(_purchases, productId, &Purchase::productId);
  if (purchase == _purchases.end() || (purchase->isConfirmed && HasEnded(*product))) return {};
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
  if (_world.GetSettings().store.losesConfirmations) return;
  const auto purchase = std::ranges::find(_purchases, transactionId, &Purchase::transactionId);
  if (purchase == _purchases.end()) return;
  const StoreProduct* product = Find(purchase->productId);
  if (product && !purchase->isConfirmed)
    _world.earned.Emit(
        {"Purchase", product->id, double(product->priceInCents) / 100 / _world.GetSettings().store.priceFactor});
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
  return HasEnded(*product) ? SubscriptionState::Inactive : SubscriptionState::Active;
}

bool LocalStore::HasEnded(const StoreProduct& product) const {
  return product.kind == ProductKind::Subscription && _world.GetSettings().store.hasSubscriptionsEnded;
}

const StoreProduct* LocalStore::Find(std::string_view productId) const {
  const auto found = std::ranges::find(_products, productId, &StoreProduct::id);
  return found == _products.end() ? nullptr : &*found;
}

void LocalStore::UpdateReceipts() {
  for (StoreProduct& product : _products) {
    const auto purchase = std::ranges::find(_purchases, product.id, &Purchase::productId);
    const bool isOwned = purchase != _purchases.end() && purchase->isPaid;
    product.receipt = isOwned ? "local receipt " + purchase->transactionId : "";
    if (isOwned) product.transactionId = purchase->transactionId;
  }
}

}  // namespace services
