#pragma once
#include "game/core/api/messages.hpp"
#include "game/data/api/rewards.hpp"
#include "game/shop/api/shop_bundle.hpp"

namespace game::shop {

struct WindowShopPayload {
  /// What to scroll to.
  ShopBundle Bundle = ShopBundle::None;
  bool IsCoinMarketTutorial = false;
};

/// The shop as a window, where there are no tabs.
struct UIWindowShop {
  static constexpr std::string_view kName = "UIWindowShop";
  using Payload = WindowShopPayload;
};

/// A button in a template that sells a product of the store.
struct IPurchaseItem {
  virtual ~IPurchaseItem() = default;
  virtual void SetProductID(std::string productId) = 0;
};

}  // namespace game::shop
