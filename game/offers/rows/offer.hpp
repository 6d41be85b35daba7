#pragma once
#include "game/offers/rows/offer_tables.hpp"

namespace game::offers {

/// Something that has happened, or that an offer waits for.
struct OfferFact {
  OfferReason Reason = OfferReason::None;
  /// Uses, purchases, seconds or levels.
  std::int64_t Amount = 0;
  /// Of which booster, product or season, or on which day; empty where that doesn't matter.
  std::string Subject = {};
};

/// What a row of the table says.
struct Offer {
  std::string Id;
  OfferType Type = OfferType::None;
  OfferFact Condition;
  std::vector<shop::PaidUserType> Access;
  std::vector<std::string> OfferIds, CancellationIds;
  /// 0 without an end.
  int DurationSeconds = 0;
  /// The store's product that claims it.
  std::string ProductId;
  /// The player can have it once.
  bool IsLasting = false;
  double PriceUsd = 0;
  float Discount = 0;
};

/// Nothing if the value isn't what the reason asks for.
std::optional<OfferFact> ParseCondition(OfferReason reason, std::string_view value);

/// Counts must match exactly; times, and levels on a day, count from their value on.
bool Meets(const OfferFact& fact, const OfferFact& condition);

}  // namespace game::offers
