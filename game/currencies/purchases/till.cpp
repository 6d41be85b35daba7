#include "game/currencies/purchases/till.hpp"

namespace game::currencies {

using Type = PurchasePayment::Type;
using ads::AdsAccessModel;

namespace {

bool MayTakeVideo(const PurchasePayment& payment) {
  return payment.TypeOfPayment == Type::Ad || payment.TypeOfPayment == Type::CurrencyThenAd ||
         payment.TypeOfPayment == Type::TicketsThenAd;
}

}  // namespace

PurchasePrice Till::GetPriceOfVideo(ads::RewardedAdContext context) const {
  const PurchasePrice gem{PurchaseRequestResult::Currency,
                          std::make_shared<data::RewardCurrency>(CurrencyType::Vararoz, 1)};
  const auto mode = _access.GetModel(context).GetAccessMode();
  const bool takesGem =
      mode == AdsAccessModel::Mode::VararozOnly || (mode == AdsAccessModel::Mode::EnabledAll && CanPay(gem));
  return takesGem ? gem : PurchasePrice{PurchaseRequestResult::Ad, nullptr};
}

PurchasePrice Till::GetPrice(const PurchasePayment& payment) const {
  PurchasePrice price;
  if (payment.SpendCurrency)
    price = {PurchaseRequestResult::Currency, std::make_shared<data::RewardCurrency>(*payment.SpendCurrency)};
  else if (payment.SpendTickets)
    price = {PurchaseRequestResult::Tickets, std::make_shared<data::RewardTickets>(*payment.SpendTickets)};
  switch (payment.TypeOfPayment) {
    case Type::None:
      return {};
    case Type::Free:
      return {PurchaseRequestResult::Free, nullptr};
    case Type::Currency:
      return price;
    case Type::CurrencyThenAd:
    case Type::TicketsThenAd:
      if (price.Payment && CanPay(price)) return price;
      [[fallthrough]];
    case Type::Ad:
      return GetPriceOfVideo(payment.ADContext);
  }
  return {};
}

bool Till::CanPay(const PurchasePrice& price) const {
  return price.Means != PurchaseRequestResult::None && (!price.Payment || _exchanger.CanSpend(*price.Payment));
}

bool Till::IsDisabled(const PurchasePayment& payment) const {
  return MayTakeVideo(payment) &&
         _access.GetModel(payment.ADContext).GetAccessMode() == AdsAccessModel::Mode::DisabledAll;
}

bool Till::HasNetwork(const PurchaseModel& model, const PurchasePrice& price) const {
  const bool needsIt =
      model.NeedsNetwork == PurchaseModel::Network::Always ||
      (model.NeedsNetwork == PurchaseModel::Network::ForAds && price.Means == PurchaseRequestResult::Ad);
  if (!needsIt || _clock.IsSynced().Get()) return true;
  _errors->TryOpenNoInternetWindow();
  return false;
}

Task<PurchasePrice> Till::Buy(PurchaseModel model) {
  const PurchasePrice price = GetPrice(model.Payment);
  if (!CanPay(price) || !HasNetwork(model, price)) co_return {};
  const bool isVideo = price.Means == PurchaseRequestResult::Ad;
  if (isVideo ? !co_await Watch(model) : !Exchange(model, price)) co_return {};
  if (model.Reward.OnPaid) CallGuarded(model.Reward.OnPaid);
  if (isVideo) _broker.Publish(MessageRewardedPurchase());
  co_return price;
}

Task<bool> Till::Watch(PurchaseModel model) {
  const bool isWatched = co_await _videos.Show({model.Payment.ADContext, model.Reward.Rewards});
  if (isWatched)
    _receiver.Receive(model.Reward.Rewards);
  else if (model.Payment.OnNotWatchedAd)
    model.Payment.OnNotWatchedAd();
  co_return isWatched;
}

bool Till::Exchange(const PurchaseModel& model, const PurchasePrice& price) {
  const bool isReportedByPlace = MayTakeVideo(model.Payment);
  return _exchanger.Exchange(
      price.Payment ? data::Rewards{price.Payment} : data::Rewards(), model.Reward.Rewards,
      isReportedByPlace ? _access.GetModel(model.Payment.ADContext).Placement : model.PurchaseName);
}

}  // namespace game::currencies
