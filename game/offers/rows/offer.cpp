#include "game/offers/rows/offer.hpp"

#include "engine/records/json.hpp"
#include "game/data/api/rewards.hpp"

namespace game::offers {
namespace {

using enum OfferReason;

std::optional<OfferFact> MakeFact(OfferReason reason, std::string_view amount, std::string_view subject = {}) {
  OfferFact fact{reason, 0, std::string(subject)};
  if (!Codec<std::int64_t>::SetText(fact.Amount, amount) || fact.Amount < 0) return {};
  return fact;
}

std::optional<OfferFact> ParseBooster(OfferReason reason, std::string_view value) {
  try {
    const auto booster = FromJson<data::RewardBooster>(value);
    if (booster.Value <= 0) return {};
    return OfferFact{reason, booster.Value, std::string(EnumName(booster.BoosterType))};
  } catch (const std::exception&) {
    return {};
  }
}

}  // namespace

std::optional<OfferFact> ParseCondition(OfferReason reason, std::string_view value) {
  const auto first = value.find('_'), last = value.rfind('_');
  switch (reason) {
    case PurchaseCount:
    case BoosterSpendTotal:
    case BoosterSpendTotalSession:
    case SincePurchase:
      return MakeFact(reason, value);
    case BoosterSpendConcrete:
    case BoosterSpendConcreteSession:
      return ParseBooster(reason, value);
    case DateAndProgress:
    case Progress:  // "asian_adventure_2"
      if (last == value.npos || last == 0) return {};
      return MakeFact(reason, value.substr(last + 1), value.substr(0, last));
    case SincePurchaseConcrete:
    case PurchaseCountConcrete:  // "2_sw_pack_1"
      if (first == value.npos) return {};
      return MakeFact(reason, value.substr(0, first), value.substr(first + 1));
    case None:
      break;
  }
  return {};
}

bool Meets(const OfferFact& fact, const OfferFact& condition) {
  if (fact.Reason != condition.Reason) return false;
  const bool isLeast =
      fact.Reason == SincePurchase || fact.Reason == SincePurchaseConcrete || fact.Reason == DateAndProgress;
  if (isLeast ? fact.Amount < condition.Amount : fact.Amount != condition.Amount) return false;
  return fact.Subject == condition.Subject || (fact.Reason == SincePurchaseConcrete && condition.Subject.empty());
}

}  // namespace game::offers
