#include "game/currencies/api/purchase.hpp"

namespace game::currencies {

PurchasePayment PurchasePayment::CreateForFree(std::string localizationKey) {
  return {.TypeOfPayment = Type::Free, .LocalizationKey = std::move(localizationKey)};
}

PurchasePayment PurchasePayment::CreateForCurrency(data::RewardCurrency price, std::string localizationKey) {
  return {.TypeOfPayment = Type::Currency, .SpendCurrency = price, .LocalizationKey = std::move(localizationKey)};
}

PurchasePayment PurchasePayment::CreateForAd(ads::RewardedAdContext context, std::function<void()> onNotWatched,
                                             std::string localizationKey,
                                             std::vector<FormatValue> localizationArguments) {
  return {.TypeOfPayment = Type::Ad,
          .ADContext = context,
          .OnNotWatchedAd = std::move(onNotWatched),
          .LocalizationKey = std::move(localizationKey),
          .LocalizationArguments = std::move(localizationArguments)};
}

PurchasePayment PurchasePayment::CreateForAdIfCurrencyNotEnough(data::RewardCurrency price,
                                                                ads::RewardedAdContext context,
                                                                std::string localizationKey) {
  return {.TypeOfPayment = Type::CurrencyThenAd,
          .ADContext = context,
          .SpendCurrency = price,
          .LocalizationKey = std::move(localizationKey)};
}

PurchasePayment PurchasePayment::CreateForAdIfTicketsNotEnough(data::RewardTickets price,
                                                               ads::RewardedAdContext context,
                                                               std::string localizationKey) {
  return {.TypeOfPayment = Type::TicketsThenAd,
          .ADContext = context,
          .SpendTickets = price,
          .LocalizationKey = std::move(localizationKey)};
}

}  // namespace game::currencies
