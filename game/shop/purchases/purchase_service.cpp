#include "game/shop/purchases/purchase_service.hpp"

#include "engine/async/timers.hpp"
#include "engine/log/logger.hpp"
#include "services/store/prices.hpp"

namespace game::shop {
namespace {

const Logger kLogger("PurchaseService");

/// A purchase that never gets an answer must not lock the game.
constexpr float kCloseButtonSeconds = 30;
/// A store that couldn't start is asked again.
constexpr double kRetrySeconds = 60;

const std::string kCelebration = "purchase_successful";

std::string_view GetExplanation(services::PurchaseFailure reason) {
  using enum services::PurchaseFailure;
  switch (reason) {
    case PurchasingUnavailable:
      return "payment_purchasingUnavailable";
    case ExistingPurchasePending:
      return "payment_ExistingPurchasePending";
    case ProductUnavailable:
      return "payment_productUnavailable";
    case SignatureInvalid:
      return "payment_signatureInvalid";
    case UserCancelled:
      return "payment_userCanceled";
    case PaymentDeclined:
      return "payment_paymentDeclined";
    case DuplicateTransaction:
      return "payment_DuplicateTransaction";
    case Unknown:
      break;
  }
  return "payment_Unknown";
}

}  // namespace

// ---- the store

void PurchaseService::Initialize() {
  _ledger.GrantOwed();
  Start();
}

void PurchaseService::Start() {
  if (_starting) return;
  _retry = {};
  _starting.emplace();
  std::vector<std::pair<std::string, services::ProductKind>> products;
  for (auto& product : _catalogue.GetAllProductsList())
    products.emplace_back(product.Id, services::ProductKind(product.ProductType));
  _store.Start(products, *this);
}

Task<bool> PurchaseService::HasStore() {
  if (!_isInitialized.Get()) Start();
  if (!_starting) co_return _isInitialized.Get();  // it has answered at once
  const Task<bool> started = _starting->GetTask();
  co_return co_await started;
}

void PurchaseService::OnStoreReady() {
  _isInitialized.Set(true);
  for (auto& product : _store.GetProducts()) CheckSubscription(product);
  if (auto starting = std::exchange(_starting, {})) starting->Set(true);
}

void PurchaseService::OnStoreFailed(services::StartFailure reason) {
  kLogger.Information("The store couldn't start: {0}", int(reason));
  if (auto starting = std::exchange(_starting, {})) starting->Set(false);
  _retry = After(kRetrySeconds, [this] { Start(); });
}

bool PurchaseService::CheckSubscription(const services::StoreProduct& product) {
  // Without a receipt nobody knows, and it stays as it was.
  const auto state = _store.GetSubscriptionState(product.id);
  if (product.kind != services::ProductKind::Subscription || !state) return false;
  const bool isActive = *state == services::SubscriptionState::Active;
  const bool isNew = isActive && !_subscriptions.IsSubscriptionActive(product.id);
  isActive ? _subscriptions.ActivateSubscription(product.id) : _subscriptions.DeactivateSubscription(product.id);
  return isNew;
}

// ---- purchases

Task<bool> PurchaseService::InitiatePurchase(std::string productId) {
  const ui::WaitingScreenGuard waiting(
      _waiting, {.AutoCloseDelay = std::numeric_limits<float>::max(), .CloseButtonShowingDelay = kCloseButtonSeconds});
  if (!co_await HasStore()) {
    Explain(services::PurchaseFailure::PurchasingUnavailable);
    co_return false;
  }
  _initiated.Emit();
  const auto request = std::make_shared<Request>(productId);
  _requests.push_back(request);
  _store.Buy(productId);
  const Task<bool> answer = request->answer.GetTask();
  co_return co_await answer;
}

bool PurchaseService::Answer(std::string_view productId, bool isBought) {
  std::erase_if(_requests, [](auto& request) { return request.expired(); });
  const auto found = std::ranges::find_if(_requests, [&](auto& one) { return one.lock()->productId == productId; });
  if (found == _requests.end()) return false;
  const auto request = found->lock();
  _requests.erase(found);
  return request->answer.Set(isBought);
}

services::PurchaseAnswer PurchaseService::OnPurchased(const services::StoreProduct& product) {
  const auto entry = _ledger.Book(product);
  const bool isGranted = entry == PurchaseLedger::Entry::New || entry == PurchaseLedger::Entry::Known;
  const bool isAwaited = Answer(product.id, isGranted);
  if (entry == PurchaseLedger::Entry::UnknownProduct) Explain(services::PurchaseFailure::ProductUnavailable);
  if (entry == PurchaseLedger::Entry::New && !isAwaited) {
    const auto rewards = _catalogue.GetProduct(product.id).Rewards;
    const bool isWaiting = !_uncelebrated.empty();
    _uncelebrated.insert(_uncelebrated.end(), rewards.begin(), rewards.end());
    if (!isWaiting) scope.Start([this] { return CelebrateLater(); });
  }
  // Confirmed once it is saved.
  return services::PurchaseAnswer::Pending;
}

void PurchaseService::OnPurchaseFailed(const std::string& productId, services::PurchaseFailure reason) {
  Answer(productId, false);
  _failed.Emit(reason);
  Explain(reason);
}

void PurchaseService::Explain(services::PurchaseFailure reason) {
  scope.Start([this, key = std::string(GetExplanation(reason))]() -> Task<> {
    co_await _windows.Show<ui::UIWindowModal>({.ContentKey = key,
                                               .OnAccept = [this] { _windows.CloseTopmostWindow(); },
                                               .AcceptDelaySeconds = 0,
                                               .OnAcceptInternetRequired = false,
                                               .HideCloseButton = true,
                                               .AcceptKey = "ok_btn"});
  });
}

// ---- what the player sees of it

void PurchaseService::Celebrate(std::string_view productId) {
  scope.Start([this, rewards = _catalogue.GetProduct(productId).Rewards] {
    return _effects.PlayReceive(rewards, kCelebration);
  });
}

Task<> PurchaseService::CelebrateLater() {
  const auto moment = co_await _quiet.Wait();
  co_await _effects.PlayReceive(std::exchange(_uncelebrated, {}), kCelebration, true);
}

data::Rewards PurchaseService::Restore(const services::StoreProduct& product) {
  if (CheckSubscription(product)) return _catalogue.GetProduct(product.id).Rewards;
  const bool isOwned = product.kind == services::ProductKind::Lasting && product.HasReceipt();
  return isOwned ? _ledger.Restore(product) : data::Rewards();
}

Task<> PurchaseService::RestorePurchases() {
  std::optional<ui::WaitingScreenGuard> waiting(std::in_place, _waiting);
  const bool hasAnswer = co_await HasStore() && co_await _store.Restore();
  waiting.reset();
  if (!hasAnswer) co_return Explain(services::PurchaseFailure::PurchasingUnavailable);
  data::Rewards restored;
  for (auto& product : std::vector(_store.GetProducts())) {
    const auto rewards = Restore(product);
    restored.insert(restored.end(), rewards.begin(), rewards.end());
  }
  if (restored.empty())
    _windows.OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::nothing_to_restore);
  else
    co_await _effects.PlayReceive(restored, kCelebration);
}

// ---- prices

const services::StoreProduct* PurchaseService::TryGetProduct(std::string_view productId) const {
  const auto& products = _store.GetProducts();
  const auto found = std::ranges::find(products, productId, &services::StoreProduct::id);
  return _isInitialized.Get() && found != products.end() ? &*found : nullptr;
}

std::string PurchaseService::PriceOf(std::string_view productId) const {
  const auto* product = TryGetProduct(productId);
  if (!product) return _texts.GetLocalizationTextByKey("buy_btn");
  return services::WritePrice(product->currencyCode, product->priceInCents, _texts.GetSelectedLocale().code);
}

std::string PurchaseService::PriceWithoutDiscount(std::string_view productId, float discount) const {
  const auto* product = TryGetProduct(productId);
  if (!product) return {};
  return services::WritePrice(product->currencyCode, services::GetPriceWithoutDiscount(product->priceInCents, discount),
                              _texts.GetSelectedLocale().code);
}

}  // namespace game::shop
