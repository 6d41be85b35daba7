#pragma once
#include "game/data/api/products.hpp"
#include "game/shop/api/paid_user_type.hpp"

namespace game::offers {

/// What an offer waits for.
enum class OfferReason {
  None,
  PurchaseCount,
  BoosterSpendConcrete,
  BoosterSpendTotal,
  SincePurchase,
  DateAndProgress,
  Progress,
  BoosterSpendTotalSession,
  BoosterSpendConcreteSession,
  SincePurchaseConcrete,
  PurchaseCountConcrete
};
BOOST_DESCRIBE_ENUM(OfferReason, None, PurchaseCount, BoosterSpendConcrete, BoosterSpendTotal, SincePurchase,
                    DateAndProgress, Progress, BoosterSpendTotalSession, BoosterSpendConcreteSession,
                    SincePurchaseConcrete, PurchaseCountConcrete)

enum class OfferType { None, Chest, OneTime, Finite, Chain, LimitedTime };
BOOST_DESCRIBE_ENUM(OfferType, None, Chest, OneTime, Finite, Chain, LimitedTime)

/// Who is offered what, and when.
struct OfferConfigData final : data::SheetData {
  static constexpr data::Sheet kSheet{"OfferConfigData", "[Offer]Config"};
  OfferReason Reason = OfferReason::None;
  std::vector<shop::PaidUserType> Access;
  /// Its form depends on the reason.
  std::string Value;
  /// The first one is how many seconds the offer lasts, if it has an end.
  std::vector<std::string> AdditionalValues;
  OfferType Type = OfferType::None;
  /// Rows of the table for this type.
  std::vector<std::string> OfferIds;
  /// Offers after whose purchase this one isn't made any more.
  std::vector<std::string> CancellationIds;
  BOOST_DESCRIBE_CLASS(OfferConfigData, (SheetData),
                       (Reason, Access, Value, AdditionalValues, Type, OfferIds, CancellationIds), (), ())
};

struct OneTimeOfferData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"OneTimeOfferData", "[Offer]OneTimeOffer"};
  /// In percent of what the shop takes for the same.
  float discount = 0;
  BOOST_DESCRIBE_CLASS(OneTimeOfferData, (IAPSheetData), (discount), (), ())
};

struct OfferChestGrouped final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"OfferChestGrouped", "OfferChestGrouped"};
  int discount = 0;
  BOOST_DESCRIBE_CLASS(OfferChestGrouped, (IAPSheetData), (discount), (), ())
};

}  // namespace game::offers
