#pragma once
#include "engine/async/task.hpp"

namespace services {

enum class ProductKind { Consumable, Lasting, Subscription };

enum class StartFailure { PurchasingUnavailable, NoProductsAvailable, AppNotKnown };

enum class PurchaseFailure {
  PurchasingUnavailable,
  ExistingPurchasePending,
  ProductUnavailable,
  SignatureInvalid,
  UserCancelled,
  PaymentDeclined,
  DuplicateTransaction,
  Unknown
};

enum class SubscriptionState { Active, Inactive, Unsupported };

struct StoreProduct {
  std::string id;
  ProductKind kind = ProductKind::Consumable;
  std::string receipt;        ///< empty unless the player owns the product
  std::string transactionId;  ///< of the last purchase
  std::string currencyCode;   ///< "USD"
  int64_t priceInCents = 0;   ///< hundredths of the currency, so that the price is exact

  bool HasReceipt() const { return !receipt.empty(); }
};

/// What the buyer answers to a purchase: finished, or "I'll confirm it once it is saved".
enum class PurchaseAnswer { Complete, Pending };

/// Hears what the store has to say, always on the main loop.
class IStoreListener {
 public:
  virtual ~IStoreListener() = default;
  virtual void OnStoreReady() = 0;
  virtual void OnStoreFailed(StartFailure reason) = 0;
  /// Also comes unasked, for purchases that earlier runs left unconfirmed.
  virtual PurchaseAnswer OnPurchased(const StoreProduct& product) = 0;
  virtual void OnPurchaseFailed(const std::string& productId, PurchaseFailure reason) = 0;
};

/// The device's shop for real money.
class IStore {
 public:
  virtual ~IStore() = default;

  /// The listener must live as long as the store.
  virtual void Start(const std::vector<std::pair<std::string, ProductKind>>& products, IStoreListener& listener) = 0;
  /// In the order given to `Start`; empty until the store is ready.
  virtual const std::vector<StoreProduct>& GetProducts() const = 0;
  /// Ends in one call of the listener.
  virtual void Buy(const std::string& productId) = 0;
  /// Ends a purchase that was answered with `Pending`; until then it comes again at every start.
  virtual void Confirm(const std::string& transactionId) = 0;
  /// Asks for the receipts of everything that the player owns; false when the store can't say.
  virtual engine::Task<bool> Restore() = 0;
  /// Nothing when the player has no receipt for it.
  virtual std::optional<SubscriptionState> GetSubscriptionState(const std::string& productId) const = 0;
};

}  // namespace services
