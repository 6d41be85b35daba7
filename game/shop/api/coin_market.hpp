#pragma once
#include "game/core/api/booster_type.hpp"

namespace engine {
class Object;
}

namespace game::shop {

/// Sells boosters for coins.
struct ICoinMarket {
  virtual ~ICoinMarket() = default;
  /// One is left, and the player has the coins for it.
  virtual bool CanBuy(boosters::BoosterType booster) = 0;
  /// The player has got something there, of whatever kind.
  virtual bool HasSold() const = 0;
};

/// What the market sells, while the player sees it.
struct ICoinMarketShelf {
  virtual ~ICoinMarketShelf() = default;
  /// The card that sells one; null where it isn't sold.
  virtual Object* FindCardOf(boosters::BoosterType booster) const = 0;
};

}  // namespace game::shop
