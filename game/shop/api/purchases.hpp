#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "engine/records/date_time.hpp"
#include "game/data/api/products.hpp"

namespace services {
enum class PurchaseFailure;
struct StoreProduct;
}  // namespace services

namespace game::shop {

/// Purchases in the store, with real money.
///
/// Whoever pays gets what they paid for, whatever becomes of the window and of the game: rewards and record are saved
/// together, each transaction once. Buttons that sell are the template's: add `<PurchaseItem/>` to one.
struct IPurchaseService {
  virtual ~IPurchaseService() = default;
  /// Once, when the progress is loaded.
  virtual void Initialize() = 0;
  /// The store knows its products.
  virtual const Property<bool>& IsInitialized() const = 0;

  /// The whole purchase. True once the player has the product; whoever asked celebrates it then. Otherwise they have
  /// been told why not. If nobody waits for the answer any more, the purchase goes on and is celebrated later.
  virtual Task<bool> InitiatePurchase(std::string productId) = 0;
  /// Grants what the player has bought for good and this progress doesn't know.
  virtual Task<> RestorePurchases() = 0;
  /// Shows what came with a product, above whatever is open.
  virtual void Celebrate(std::string_view productId) = 0;

  /// "USD 1.99", as the store has it; "Buy" for what it doesn't know, or not yet.
  virtual std::string PriceOf(std::string_view productId) const = 0;
  /// What it would cost without a discount of so many percent; empty where there is no price.
  virtual std::string PriceWithoutDiscount(std::string_view productId, float discount) const = 0;
  /// Null for what the store doesn't know, or not yet.
  virtual const services::StoreProduct* TryGetProduct(std::string_view productId) const = 0;

  /// Each product that the player has got, restored ones too, once its rewards are granted.
  virtual const Signal<data::GameProduct>& ProductBought() const = 0;
  /// The same with the store's transaction, but not for restored ones.
  virtual const Signal<data::GameProduct, std::string>& ProductBoughtWithTransactionHash() const = 0;
  virtual const Signal<>& PurchaseInitiated() const = 0;
  virtual const Signal<services::PurchaseFailure>& PurchaseError() const = 0;
};

/// What the player has bought with real money, in the order in which it was.
struct IPlayerPurchasesStorage {
  virtual ~IPlayerPurchasesStorage() = default;
  /// Something lasting counts once.
  virtual void AddBoughtProduct(const data::GameProduct& product) = 0;

  virtual bool AnyProductBought() const = 0;
  /// Whether anything but freedom from ads was bought, and whether that was.
  struct BoughtKinds {
    bool HasAnyOther = false, HasAnyNoAds = false;
  };
  virtual BoughtKinds AnyProductBoughtExceptNoAds() const = 0;
  /// Whether the last product against ads was bought longer ago than that.
  virtual bool HasNoAdsMoreThan(TimeSpan duration) const = 0;
  /// What was bought twice stands there twice.
  virtual std::vector<std::string> GetAllBoughtProducts() const = 0;
  virtual std::vector<std::string> GetLastPurchases(DateTime now, int daysDuration) const = 0;
  virtual const Signal<>& NewProductAdded() const = 0;
};

}  // namespace game::shop
