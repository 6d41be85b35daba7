#include "game/offers/start/offer_cache.hpp"

namespace game::offers {
namespace {

bool Has(const OfferIds& ids, std::string_view id) { return std::ranges::find(ids.Cache, id) != ids.Cache.end(); }

void Add(OfferIds& ids, const std::string& id) {
  if (!Has(ids, id)) ids.Cache.push_back(id);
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

bool OfferCache::CanStart(const Offer& offer) const { return !IsRequested(offer.Id) && !IsCancelled(offer); }

bool OfferCache::IsCancelled(const Offer& offer) const {
  return std::ranges::any_of(offer.CancellationIds, [&](auto& id) { return Has(Get().ClaimedOffers, id); });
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
    return before != offer.Id;
  });
}

std::optional<std::string> OfferCache::Claim(std::string_view productId) {
  const auto& awaiting = Get().AwaitingOffers.Cache;
  const auto found = std::ranges::find(awaiting, productId, [](auto& one) { return one.second.claimTrigger; });
  if (found == awaiting.end()) return {};
  return Change([type = found->first, id = found->second.offerId](OffersCacheModel& model) {
    model.AwaitingOffers.Cache.erase(type);
    std::erase(model.WaitingOffers.Cache, id);
    model.ClaimedOffers.Cache.push_back(id);
    return id;
  });
}

bool OfferCache::End(const Offer& offer) {
  return Change([&](OffersCacheModel& model) {
    std::erase(model.WaitingOffers.Cache, offer.Id);
    const auto awaiting = model.AwaitingOffers.Cache.find(offer.Type);
    if (awaiting == model.AwaitingOffers.Cache.end() || awaiting->second.offerId != offer.Id) return false;
    model.AwaitingOffers.Cache.erase(offer.Type);
    return true;
  });
}

}  // namespace game::offers
