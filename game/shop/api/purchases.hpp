#pragma once
#include "engine/async/property.hpp"
#include "game/data/api/products.hpp"
#include "game/shop/api/paid_user_type.hpp"

namespace game::shop {

/// Purchases in the store.
struct IPurchaseService {
  virtual ~IPurchaseService() = default;
  /// Once, when the catalogue is known.
  virtual void Initialize() = 0;
  virtual const Property<bool>& IsInitialized() const = 0;
  /// As the store writes it.
  virtual std::string PriceOf(std::string_view productId) const = 0;
  virtual void InitiatePurchase(std::string_view productId) = 0;
  virtual void RestorePurchases() = 0;
  /// After its rewards were granted.
  virtual const Signal<data::GameProduct>& ProductBought() const = 0;
};

/// Offers to be rid of ads.
struct INoAdsOffersService {
  virtual ~INoAdsOffersService() = default;
  /// Once, when the progress is loaded.
  virtual void Initialize() = 0;
};

}  // namespace game::shop
