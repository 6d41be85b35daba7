#pragma once
#include "engine/container/implements.hpp"
#include "game/shop/api/shop_group.hpp"

namespace game::shop {

/// A group of the shop itself. Its template names the products.
class ShopGroup final : public Implements<IShopGroup> {
 public:
  /// Always there, unless something says otherwise.
  ShopGroup(ShopBundle bundle, std::string_view view, std::function<bool()> isAvailable = {})
      : _bundle(bundle), _template(view), _isAvailable(std::move(isAvailable)) {}
  ShopBundle GetBundle() const override { return _bundle; }
  std::string_view GetTemplate() const override { return _template; }
  bool IsAvailable() const override { return !_isAvailable || _isAvailable(); }

 private:
  ShopBundle _bundle;
  std::string_view _template;
  std::function<bool()> _isAvailable;
};

}  // namespace game::shop
