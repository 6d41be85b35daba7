#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/shop/api/free_present_user_model.hpp"

namespace game::player_data {

/// How often a product was claimed that costs ads or can be had a few times only.
struct LimitedClaimableProductData {
  Property<int> _progressCount, _claimCount;
  Property<std::string> _exchangeDate, _resetDate;

  const Property<int>& GetProgressCount() const { return _progressCount; }
  const Property<int>& GetClaimCount() const { return _claimCount; }
  /// Both return the new count.
  int IncreaseProgressCount(int increase = 1);
  int IncreaseClaimCount(int increase = 1);
  void SetExchangeDate(DateTime date);
  void SetResetDate(DateTime date);
  bool HasResetDate() const { return !_resetDate.Get().empty(); }
  /// The last date there is if there is none.
  DateTime GetResetDate() const;
  /// By the day alone.
  bool IsResetDatePassed(DateTime date) const;
  void ClearProgress() { _progressCount.Set(0); }
  /// It can be had anew. Videos that were watched for the next one stay.
  void Clear();

  BOOST_DESCRIBE_CLASS(LimitedClaimableProductData, (), (_progressCount, _claimCount, _exchangeDate, _resetDate), (),
                       ())
};

/// Such products by id.
struct AdsClaimableData {
  OrderedMap<std::string, LimitedClaimableProductData> AdsClaimableProducts;

  /// Made when it is first asked for.
  LimitedClaimableProductData& GetExchangeProduct(const std::string& productId) {
    return AdsClaimableProducts[productId];
  }

  BOOST_DESCRIBE_CLASS(AdsClaimableData, (), (AdsClaimableProducts), (), ())
};

/// The shop's market for coins.
struct CoinMarketData : AdsClaimableData {
  Property<DateTime> RefreshDate;
  Property<int> RefreshStep, TotalRefreshCount;
  Property<std::string> AvatarProductId;
  Property<int> AvatarProductInitialRefreshCount;
  Property<bool> AvatarProductClaimed;
  bool HasSold = false;

  void SetAvatar(std::string itemId);

  BOOST_DESCRIBE_CLASS(CoinMarketData, (AdsClaimableData),
                       (RefreshDate, RefreshStep, TotalRefreshCount, AvatarProductId, AvatarProductInitialRefreshCount,
                        AvatarProductClaimed, HasSold),
                       (), ())
};

/// Base of products that are there until some date.
struct TemporaryAccessProductData {
  virtual ~TemporaryAccessProductData() = default;

  std::string _activeProductId, _activeProductEndAccessDate;

  /// Throws without an id.
  virtual void ActivateProduct(std::string productId, DateTime endDate);
  virtual std::optional<DateTime> TryGetProductEndAccessDate() const;
  virtual bool HasActiveProduct() const { return !_activeProductId.empty(); }
  bool HasActiveProduct(DateTime now) const;
  const std::string& GetActiveProductId() const { return _activeProductId; }
  /// Ends its time.
  virtual void ForceOverdue();
  const Signal<>& OnActiveProductChanged() const { return _activeProductChanged; }

  BOOST_DESCRIBE_CLASS(TemporaryAccessProductData, (), (_activeProductId, _activeProductEndAccessDate), (), ())

 protected:
  Signal<> _activeProductChanged;
};

/// The shop's free present.
struct FreePresentProductData final : TemporaryAccessProductData {
  std::string _claimDate;
  bool _claimed = false;

  void ActivateProduct(std::string productId, DateTime endDate) override;
  bool IsClaimed() const { return _claimed; }
  bool HasProductToClaim(DateTime now) const;
  void ClaimProduct(DateTime now);

  BOOST_DESCRIBE_CLASS(FreePresentProductData, (TemporaryAccessProductData), (_claimDate, _claimed), (), ())
};

/// The last purchase in the store.
struct ShopMetadata {
  std::string _lastPurchaseDate;
  double _lastPurchasePrice = 0;

  void SetPurchaseMetadata(double price, DateTime date);
  std::optional<DateTime> TryGetLastPurchaseDate() const { return DateTime::Parse(_lastPurchaseDate); }
  /// 0 without a date.
  double GetLastPurchasePrice() const;

  BOOST_DESCRIBE_CLASS(ShopMetadata, (), (_lastPurchaseDate, _lastPurchasePrice), (), ())
};

/// What the shop remembers.
struct ShopUserModel {
  AdsClaimableData adsClaimable;
  FreePresentProductData freePresentProduct;
  ShopMetadata metadata;
  shop::FreePresentRelativelyUserModel freePresentRelativelyProduct;
  CoinMarketData coinMarketData;

  BOOST_DESCRIBE_CLASS(ShopUserModel, (),
                       (adsClaimable, freePresentProduct, metadata, freePresentRelativelyProduct, coinMarketData), (),
                       ())
};

}  // namespace game::player_data
