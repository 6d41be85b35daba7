#include "game/offers/start/offer_triggers.hpp"

#include "game/core/api/placements.hpp"

namespace game::offers {
namespace {

using enum OfferReason;

constexpr std::string_view kUsageKey = "games.zelmor.persistant_booster_usage";

std::int64_t CountSeconds(TimeSpan time) { return time.Ticks() / TimeSpan::kTicksPerSecond; }

bool CanStart(const Offer& offer, shop::PaidUserType segment, const OfferCache& cache) {
  return std::ranges::count(offer.Access, segment) && cache.CanStart(offer);
}

}  // namespace

const Offer* FindOffer(const std::vector<Offer>& offers, const OfferFact& fact, shop::PaidUserType segment,
                       const OfferCache& cache) {
  const auto found = std::ranges::find_if(
      offers, [&](const Offer& offer) { return Meets(fact, offer.Condition) && CanStart(offer, segment, cache); });
  return found == offers.end() ? nullptr : &*found;
}

void OfferTriggers::Initialize() {
  MessageReceiver::Initialize();
  _subscriptions.Add(_purchases.ProductBought().Subscribe([this](auto&) { OnBought(); }));
}

void OfferTriggers::Initialization() {
  _hasProgress = true;
  const auto look = [this] {
    SetLateOnesAside();
    _lastPurchases.clear();
    _timed.clear();
    for (auto& offer : _sheet.GetOffers())
      if (offer.Condition.Reason == SincePurchase || offer.Condition.Reason == SincePurchaseConcrete)
        _timed.push_back(&offer);
  };
  look();
  _subscriptions.Add(_binder.OverrideCompleted().Subscribe(look));
}

void OfferTriggers::SetLateOnesAside() {
  std::vector<std::string> late;
  for (auto& offer : _sheet.GetOffers()) {
    const auto& [reason, level, season] = offer.Condition;
    const bool isPassed = reason == Progress && _classic.GetData().RecentEpisodeInSeason(season).value_or(0) > level;
    const bool isOwned = offer.IsLasting && _bought.GetData().HasPurchased(offer.ProductId);
    if ((isPassed || isOwned) && !_cache.IsRequested(offer.Id)) late.push_back(offer.Id);
  }
  if (!late.empty()) _cache.SetAside(late);
}

void OfferTriggers::Tell(const OfferFact& fact) {
  if (const Offer* offer = FindOffer(_sheet.GetOffers(), fact, _segment.GetPaidUserType().Get(), _cache))
    _presenter.Start(*offer);
}

// ---- boosters

void OfferTriggers::OnReceive(const boosters::MessageBoosterUsage& message) {
  const auto booster = message.Booster.BoosterType;
  TellUse(_session, booster, BoosterSpendConcreteSession, BoosterSpendTotalSession);
  auto history = _preferences.GetRecord<BoosterUsageHistory>(kUsageKey);
  TellUse(history, booster, BoosterSpendConcrete, BoosterSpendTotal);
  _preferences.SetRecord(kUsageKey, history);
}

void OfferTriggers::TellUse(BoosterUsageHistory& history, boosters::BoosterType booster, OfferReason concrete,
                            OfferReason total) {
  Tell({concrete, ++history._usedBoosters[booster], std::string(EnumName(booster))});
  int sum = 0;
  for (auto& [type, uses] : history._usedBoosters) sum += uses;
  Tell({total, sum});
}

// ---- levels and days

void OfferTriggers::OnReceive(const level::IMessageEpisodeStarted& message) {
  const auto& episode = message.GetEpisodeSettings();
  Tell({Progress, episode.EpisodeNumber, episode.SeasonID});
}

void OfferTriggers::OnReceive(const core::MessagePlacement& message) {
  if (message.Placement == core::placements::kLobbyEntered) _day = TellDay();
}

Task<> OfferTriggers::TellDay() {
  if (!co_await core::HasServerTime(_clock) || !_clock.IsCertain().Get()) co_return;
  Tell(
      {DateAndProgress, _classic.GetData().GetTotalCompletedEpisodes(), _clock.GetServerTime().ToString("dd-MM-yyyy")});
}

// ---- purchases

void OfferTriggers::OnBought() {
  _lastPurchases.clear();
  const auto& bought = _bought.GetData();
  Tell({PurchaseCount, bought.GetPurchaseCount()});
  OrderedMap<std::string, int> counts;
  for (auto& one : bought._boughtProductsWithLocalDate) ++counts[one.ProductID];
  for (auto& [product, count] : counts) Tell({PurchaseCountConcrete, count, product});
}

void OfferTriggers::OnReceive(const core::MessageLocal1SecTick&) {
  if (!_hasProgress || !_clock.IsCertain().Get()) return;  // what has started never starts again
  std::erase_if(_timed, [this](auto* offer) { return _cache.IsRequested(offer->Id); });
  if (_timed.empty()) return;
  if (_lastPurchases.empty()) FindLastPurchases();
  const DateTime now = _clock.GetServerTime();
  const auto last = _shop.GetData().metadata.TryGetLastPurchaseDate();
  const auto segment = _segment.GetPaidUserType().Get();
  const auto due = std::ranges::find_if(_timed, [&](const Offer* offer) {
    const auto& [reason, seconds, product] = offer->Condition;
    const auto bought = _lastPurchases.find(product);
    const auto date = reason == SincePurchase          ? last
                      : bought == _lastPurchases.end() ? std::nullopt
                                                       : std::optional(bought->second);
    return date && Meets({reason, CountSeconds(now - *date), product}, offer->Condition) &&
           CanStart(*offer, segment, _cache);
  });
  if (due != _timed.end()) _presenter.Start(**due);
}

void OfferTriggers::FindLastPurchases() {
  DateTime& oldest = _lastPurchases[""] = DateTime::Max();
  for (auto& one : _bought.GetData()._boughtProductsWithLocalDate)
    _lastPurchases[one.ProductID] = one.GetBoughtDate().value_or(DateTime::Max());
  for (auto& [product, date] : _lastPurchases) oldest = std::min(oldest, date);
}

}  // namespace game::offers
