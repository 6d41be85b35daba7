#pragma once
#include "game/offers/rows/offer.hpp"
#include "game/shop/api/purchases.hpp"
#include "services/device/device.hpp"

namespace game::offers {

/// Whether the player could buy it now. What comes only once waits until then.
inline bool IsOnSale(const Offer& offer, const shop::IPurchaseService& store, const services::IDevice& device) {
  return device.IsOnline() && store.TryGetProduct(offer.ProductId);
}

}  // namespace game::offers
