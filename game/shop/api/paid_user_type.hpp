#pragma once
#include "engine/async/property.hpp"
#include "game/game.hpp"

namespace game::shop {

/// How much the player has paid lately.
enum class PaidUserType { non_paid, group1, group2, group3, group4, group5, noads = 100, expayer };
BOOST_DESCRIBE_ENUM(PaidUserType, non_paid, group1, group2, group3, group4, group5, noads, expayer)

/// Knows it once the progress is loaded. Changes with each purchase.
struct IPaidUserStatusProvider {
  virtual ~IPaidUserStatusProvider() = default;
  virtual const Property<PaidUserType>& GetPaidUserType() const = 0;
};

}  // namespace game::shop
