#include "game/offers/limited/limited_offers.hpp"

namespace game::offers {
namespace {

std::string GetKey(const Offer& offer) { return WriteJson(IdPair{offer.Id, offer.OfferIds.front()}); }

}  // namespace

DateTime LimitedTimeOfferModel::GetEndDate() const {
  const auto start = DateTime::Parse(StartDate);
  return start ? start->WithKind(DateTimeKind::Utc).AddSeconds(double(DurationSeconds)) : DateTime();
}

void LimitedOffers::Initialize() {
  MessageReceiver::Initialize();
  _subscriptions.Add(
      _purchases.ProductBought().Subscribe([this](const data::GameProduct& product) { OnBought(product); }));
}

std::optional<DateTime> LimitedOffers::Begin(const Offer& offer) {
  const DateTime now = _clock.GetUtcTime();
  auto& offers = _saved.GetData().LimitedTimeOffers.Offers;
  const auto [begun, isNew] = offers.try_emplace(GetKey(offer));
  auto& model = begun->second;
  if (isNew) {
    model.StartDate = now.ToString();
    model.DurationSeconds = float(offer.DurationSeconds);
    _saving.RequestSave();
  }
  if (!model.IsAvailable(now)) return {};
  Look();
  return model.GetEndDate();
}

void LimitedOffers::Look() {
  if (!_hasProgress || !CanBegin()) return;
  const DateTime now = _clock.GetUtcTime();
  std::vector<RunningOffer> running;
  for (auto& [key, model] : _saved.GetData().LimitedTimeOffers.Offers)
    if (model.IsAvailable(now))
      if (const Offer* offer = _sheet.Find(FromJson<IdPair>(key).ConfigId))
        running.insert(running.begin(), {offer, model.GetEndDate()});
  if (running != _running) {
    _running = std::move(running);
    _changed.Emit();
  }
  // Whoever closes its window can still buy it until now.
  const auto isRunning = [this](const std::string& id) {
    return std::ranges::any_of(_running, [&](auto& one) { return one.Offer->Id == id; });
  };
  for (auto& id : _cache.EndLimited(isRunning)) _tracker.TrackOfferAbandoned(id);
}

/// The next look finds out: the card that sold it is still there to celebrate.
void LimitedOffers::OnBought(const data::GameProduct& product) {
  for (auto& offer : _sheet.GetOffers()) {
    auto& offers = _saved.GetData().LimitedTimeOffers.Offers;
    if (offer.Type != OfferType::LimitedTime || offer.ProductId != product.Id) continue;
    if (const auto begun = offers.find(GetKey(offer)); begun != offers.end()) begun->second.Purchased = true;
  }
}

}  // namespace game::offers
