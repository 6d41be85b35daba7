#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/store/store.hpp"

namespace services {

/// A shop that takes no money. What the player owns lies in a file of its own, apart from the progress.
class LocalStore final : public engine::Implements<IStore> {
 public:
  /// `getPrice` gives the price of a product in hundredths of a dollar.
  LocalStore(LocalWorld& world, std::function<int64_t(const std::string&)> getPrice);

  void Start(const std::vector<std::pair<std::string, ProductKind>>& products, IStoreListener& listener) override;
  const std::vector<StoreProduct>& GetProducts() const override { return _products; }
  void Buy(const std::string& productId) override;
  void Confirm(const std::string& transactionId) override;
  engine::Task<bool> Restore() override;
  std::optional<SubscriptionState> GetSubscriptionState(const std::string& productId) const override;

 private:
  struct Purchase {
    std::string productId;
    std::string transactionId;
    bool isPaid = true;
    bool isConfirmed = false;
    BOOST_DESCRIBE_CLASS(Purchase, (), (productId, transactionId, isPaid, isConfirmed), (), ())
  };

  engine::Task<void> RunStart(std::vector<std::pair<std::string, ProductKind>> products);
  engine::Task<void> RunPurchase(std::string productId);
  engine::Task<int> AskForPayment(StoreProduct product, LocalSettings::Store settings);
  std::optional<PurchaseFailure> GetObstacle(const std::string& productId) const;
  void Tell(const Purchase& purchase);
  const StoreProduct* Find(std::string_view productId) const;
  bool HasEnded(const StoreProduct& product) const;
  void UpdateReceipts();

  LocalWorld& _world;
  std::function<int64_t(const std::string&)> _getPrice;
  IStoreListener* _listener = nullptr;
  std::vector<StoreProduct> _products;
  std::vector<Purchase> _purchases;  ///< unconfirmed ones, and what the player owns for good
  bool _isPaying = false;            ///< one at a time

 public:
  engine::Scope scope;
};

}  // namespace services
