#include "game/offers/start/offer_cache.hpp"

namespace game::offers {
namespace {

bool Has(const OfferIds& ids, std::string_view id) { return std::ranges::find(ids.Cache, id) != ids.Cache.end(); }

void Add(OfferIds& ids, const std::string& id) {
  if (!Has(ids, id)) ids.Cache.push_back(id);
}

/// The player can't take it any more, or has taken it.
void Forget(OffersCacheModel& model, OfferType type, const std::string& id) {
  auto& awaiting = model.AwaitingOffers.Cache;
  if (const auto seen = awaiting.find(type); seen != awaiting.end() && seen->second.offerId == id) awaiting.erase(type);
  std::erase(model.WaitingOffers.Cache, id);
  std::erase(model.RunningOffers.Cache, id);
}

}  // namespace

const OffersCacheModel& OfferCache::Get() const {
  static const OffersCacheModel kNone;
  const auto model = _preferences.FindRecord<OffersCacheModel>(kOfferCacheKey);  // kept there until it changes
  return model ? *model : kNone;
}

template <class F>
auto OfferCache::Change(F change) {
  auto model = Get();
  const auto result = change(model);
  _preferences.SetRecord(kOfferCacheKey, model);
  return result;
}

bool OfferCache::IsRequested(std::string_view offerId) const { return Has(Get().RequestedOffers, offerId); }

bool OfferCache::IsClaimed(std::string_view offerId) const { return Has(Get().ClaimedOffers, offerId); }

std::vector<const Offer*> OfferCache::GetWaiting(const OfferSheet& sheet,
                                                 std::initializer_list<OfferType> types) const {
  std::vector<const Offer*> waiting;
  for (auto& id : Get().WaitingOffers.Cache) {
    const Offer* offer = sheet.Find(id);
    if (offer && std::ranges::count(types, offer->Type) && !IsCancelled(*offer)) waiting.push_back(offer);
  }
  return waiting;
}

bool OfferCache::CanStart(const Offer& offer) const { return !IsRequested(offer.Id) && !IsCancelled(offer); }

bool OfferCache::IsCancelled(const Offer& offer) const {
  return std::ranges::any_of(offer.CancellationIds, [&](auto& id) { return IsClaimed(id); });
}

void OfferCache::SetAside(const std::vector<std::string>& offerIds) {
  Change([&](OffersCacheModel& model) {
    for (auto& id : offerIds) Add(model.RequestedOffers, id);
    return true;
  });
}

void OfferCache::Start(const Offer& offer) {
  Change([&](OffersCacheModel& model) {
    Add(model.RequestedOffers, offer.Id);
    Add(model.WaitingOffers, offer.Id);
    return true;
  });
}

bool OfferCache::Show(const Offer& offer) {
  return Change([&](OffersCacheModel& model) {
    const std::string before =
        std::exchange(model.AwaitingOffers.Cache[offer.Type], {offer.ProductId, offer.Id}).offerId;
    if (offer.Type == OfferType::LimitedTime) Add(model.RunningOffers, offer.Id);
    return before != offer.Id;
  });
}

bool OfferCache::Claim(const Offer& offer) {
  if (!IsRequested(offer.Id) || IsClaimed(offer.Id)) return false;
  return Change([&](OffersCacheModel& model) {
    Forget(model, offer.Type, offer.Id);
    model.ClaimedOffers.Cache.push_back(offer.Id);
    return true;
  });
}

void OfferCache::StopWaiting(const Offer& offer) {
  Change([&](OffersCacheModel& model) { return std::erase(model.WaitingOffers.Cache, offer.Id); });
}

std::optional<std::string> OfferCache::GetSeen(OfferType type) const {
  const auto& awaiting = Get().AwaitingOffers.Cache;
  const auto seen = awaiting.find(type);
  return seen == awaiting.end() ? std::nullopt : std::optional(seen->second.offerId);
}

std::optional<std::string> OfferCache::End(OfferType type) {
  const auto seen = GetSeen(type);
  if (seen)
    Change([&](OffersCacheModel& model) {
      Forget(model, type, *seen);
      return true;
    });
  return seen;
}

std::vector<std::string> OfferCache::EndLimited(const std::function<bool(const std::string& offerId)>& isRunning) {
  std::vector<std::string> ended = Get().RunningOffers.Cache;
  std::erase_if(ended, isRunning);
  if (ended.empty()) return {};
  return Change([&](OffersCacheModel& model) {
    for (auto& id : ended) Forget(model, OfferType::LimitedTime, id);
    return ended;
  });
}

}  // namespace game::offers
