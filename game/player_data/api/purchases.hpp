#pragma once
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::player_data {

struct BoughtProduct {
  std::string ProductID;
  /// Local time, as text.
  std::string _boughtDate;

  std::optional<DateTime> GetBoughtDate() const { return DateTime::Parse(_boughtDate); }

  BOOST_DESCRIBE_CLASS(BoughtProduct, (), (ProductID, _boughtDate), (), ())
};

/// Everything that was bought in the store.
struct PurchasesProgress {
  std::vector<BoughtProduct> _boughtProductsWithLocalDate;
  /// Only in old saved games, which had no dates.
  std::vector<std::string> BoughtProducts;
  /// What was bought, by the store's name for the purchase.
  OrderedMap<std::string, std::string> _transactions;
  /// The same for what was bought while another progress was played, and is yet to be granted to this one.
  OrderedMap<std::string, std::string> _owed;

  int GetPurchaseCount() const;
  bool HasPurchased(std::string_view productId) const;
  std::vector<std::string> GetBoughtProductsAll() const;
  /// Both ends included.
  std::vector<std::string> GetBoughtProducts(DateTime from, DateTime to) const;
  void AddWithLocalDate(std::string productId, DateTime now);
  /// Old purchases count from now on.
  void DateOldProducts(DateTime now);
  /// What was paid for stays the player's.
  void KeepFrom(const PurchasesProgress& before);

  BOOST_DESCRIBE_CLASS(PurchasesProgress, (), (_boughtProductsWithLocalDate, BoughtProducts, _transactions, _owed), (),
                       ())
};

/// The subscriptions that run, and whether they gave their rewards.
struct SubscriptionUserModel {
  std::vector<std::string> _activeSubscriptions;
  OrderedMap<std::string, bool> _subscriptionRewardReceiveStatus;

  void ActivateSubscription(const std::string& id);
  void DeactivateSubscription(std::string_view id);
  bool IsSubscriptionActive(std::string_view id) const;
  bool IsAnySubscriptionActive() const { return !_activeSubscriptions.empty(); }
  const std::vector<std::string>& GetActiveSubscriptions() const { return _activeSubscriptions; }
  std::optional<bool> TryGetSubscriptionRewardReceiveStatus(std::string_view id) const;
  void SetSubscriptionRewardReceiveStatus(const std::string& id, bool isReceived);

  BOOST_DESCRIBE_CLASS(SubscriptionUserModel, (), (_activeSubscriptions, _subscriptionRewardReceiveStatus), (), ())
};

}  // namespace game::player_data
