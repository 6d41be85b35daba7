#pragma once
#include "engine/async/signal.hpp"
#include "game/core/api/messages.hpp"
#include "game/data/api/rewards.hpp"
#include "game/shop/api/shop_bundle.hpp"

namespace game::shop {

struct WindowShopPayload {
  /// What to scroll to.
  ShopBundle Bundle = ShopBundle::None;
};

/// The shop as a window, where there are no tabs.
struct UIWindowShop {
  static constexpr std::string_view kName = "UIWindowShop";
  using Payload = WindowShopPayload;
};

/// A button that sells a product of the store: `<PurchaseItem product="sw_pack_1" price="label"/>`. It shows the price,
/// takes the payment, and celebrates.
struct IPurchaseItem {
  virtual ~IPurchaseItem() = default;
  virtual void SetProductID(std::string productId) = 0;
  virtual const std::string& GetID() const = 0;
  /// The player has it. Not for what others have sold.
  virtual const Signal<>& Bought() const = 0;
};

}  // namespace game::shop
