#pragma once
#include "engine/async/signal.hpp"
#include "engine/records/format.hpp"
#include "game/game.hpp"

namespace game::shop {

enum class ShopBundleBadgeColor { None, Blue, Green, Pink, Purple, Red };
BOOST_DESCRIBE_ENUM(ShopBundleBadgeColor, None, Blue, Green, Pink, Purple, Red)

/// What a card says of its product besides rewards and price, which it knows itself. Title and decoration may also
/// stand in its template.
struct ProductCardModel {
  /// The store's.
  std::string ProductId;
  /// A key; without one there is no title.
  std::string TitleKey = {};
  /// A key; without one there is no badge.
  std::string BadgeKey = {};
  std::vector<FormatValue> BadgeArguments = {};
  ShopBundleBadgeColor BadgeColor = ShopBundleBadgeColor::Red;
  /// In percent: says so, and what it cost before.
  float Discount = 0;
  /// A sprite behind the rewards, which jumps now and then.
  std::string Decoration = {};
};

/// A product with what is in it, its price and a button that buys it:
/// `<use template="ProductCard" product="sw_pack_1" title="pack_small"/>`.
struct IProductCard {
  virtual ~IProductCard() = default;
  virtual void SetProduct(ProductCardModel model) = 0;
  virtual const std::string& GetProductId() const = 0;
  /// The player has it.
  virtual const Signal<>& Bought() const = 0;
};

}  // namespace game::shop
