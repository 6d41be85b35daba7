#pragma once
#include "game/shop/api/shop_bundle.hpp"

namespace game::shop {

/// A group of products in the shop. The feature that they belong to binds it; the shop's order says where it stands,
/// and whether this player sees it at all.
struct IShopGroup {
  virtual ~IShopGroup() = default;
  virtual ShopBundle GetBundle() const = 0;
  /// Made when the group is first seen, and kept as long as the shop. What is in it, it finds out itself.
  virtual std::string_view GetTemplate() const = 0;
  /// Asked all the time while the shop is open.
  virtual bool IsAvailable() const { return true; }
};

}  // namespace game::shop
