#include "game/offers/start/offer_presenter.hpp"

#include "engine/async/waits.hpp"
#include "game/core/api/placements.hpp"
#include "game/offers/start/on_sale.hpp"
#include "game/offers/window/offer_window.hpp"

namespace game::offers {

constexpr double kLeastSeconds = 3;

void OfferPresenter::Initialize() {
  MessageReceiver::Initialize();
  _subscriptions.Add(_purchases.ProductBoughtWithTransactionHash().Subscribe(
      [this](const data::GameProduct& product, const std::string& transaction) { OnBought(product, transaction); }));
  _subscriptions.Add(_purchases.IsInitialized().Changed().Subscribe([this](bool) { ShowNext(); }));
}

void OfferPresenter::Start(const Offer& offer) {
  _cache.Start(offer);
  ShowNext();
}

void OfferPresenter::OnReceive(const core::MessagePlacement& message) {
  if (message.Placement == core::placements::kLobbyEntered) Arrive(true);
}

void OfferPresenter::OnReceive(const level::IMessageEpisodeStarted& message) {
  // The time of a daily level runs on.
  Arrive(message.GetEpisodeSettings().GameModeType != level::GameModeType::Daily);
}

void OfferPresenter::OnBought(const data::GameProduct& product, const std::string& transaction) {
  std::vector<const Offer*> sold;
  for (auto& offer : _sheet.GetOffers())
    if (offer.ProductId == product.Id) sold.push_back(&offer);
  // Several may sell it: the one that the player looks at counts first.
  std::ranges::stable_partition(sold, [this](auto* offer) { return _cache.GetSeen(offer->Type) == offer->Id; });
  for (auto* offer : sold) {
    if (!_cache.Claim(*offer)) continue;
    _tracker.TrackOfferCompleted(offer->Id, transaction);
    return;
  }
}

void OfferPresenter::Arrive(bool hasChance) {
  _showing = {};
  _hasChance = hasChance;
  ShowNext();
}

void OfferPresenter::ShowNext() {
  if (_hasChance && _showing.IsDone() && FindNext()) _showing = ShowWhenQuiet();
}

Task<> OfferPresenter::ShowWhenQuiet() {
  co_await Delay(kLeastSeconds);
  const auto moment = co_await _quiet.WaitToSell(ui::Sale::Offer);
  const Offer* offer = nullptr;
  std::optional<DateTime> end;
  // One that began on another device may be over.
  while ((offer = FindNext()) && offer->Type == OfferType::LimitedTime && !(end = _limited.Begin(*offer)))
    _cache.StopWaiting(*offer);
  if (!offer) co_return;
  const OneTimeOfferPayload payload{offer->ProductId, offer->Discount, end.value_or(DateTime())};
  _hasChance = false;
  // Reports know a limited one by what it sells, when it begins.
  const bool isLimited = offer->Type == OfferType::LimitedTime;
  if (_cache.Show(*offer)) _tracker.TrackOfferStarted(isLimited ? offer->OfferIds.front() : offer->Id, 0);
  if (!co_await _windows.Show<UIWindowOneTimeOffer>(payload)) co_return;
  if (isLimited) co_return _cache.StopWaiting(*offer);
  if (const auto left = _cache.End(offer->Type)) _tracker.TrackOfferAbandoned(*left);
}

const Offer* OfferPresenter::FindNext() {
  for (auto* offer : _cache.GetWaiting(_sheet, {OfferType::OneTime, OfferType::LimitedTime})) {
    if (IsOwned(*offer))
      _cache.StopWaiting(*offer);
    else if (IsOnSale(*offer, _purchases, _device) && (offer->Type == OfferType::OneTime || _limited.CanBegin()))
      return offer;
  }
  return nullptr;
}

bool OfferPresenter::IsOwned(const Offer& offer) const {
  const auto rewards = _products.GetProduct(offer.ProductId).Rewards;
  return !rewards.empty() && std::ranges::all_of(rewards, [this](auto& reward) { return _owned.Has(*reward) == true; });
}

}  // namespace game::offers
