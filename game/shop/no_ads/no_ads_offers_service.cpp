#include "game/shop/no_ads/no_ads_offers_service.hpp"

#include "engine/async/waits.hpp"
#include "game/shop/no_ads/no_ads_offer_windows.hpp"

namespace game::shop {
namespace {

constexpr std::string_view kFirstOffer = "games.zelmor.no_ads_offer_inited",
                           kOffers = "games.zelmor.no_ads_offer_count";

}  // namespace

ShowPreventReason NoAdsOffersService::GetPreventReason() const {
  const int shown = _ads.GetData().InterstitialAdsShownTimes;
  const auto* product = _products.GetProduct(shown);
  if (!product || !product->enabled || !_purchases.TryGetProduct(product->ProductId))
    return ShowPreventReason::ProductError;
  if (product->interShownAmount != shown) return ShowPreventReason::ShowAmountNotReached;
  return product->showAfterAd ? ShowPreventReason::LateShowOnly : ShowPreventReason::None;
}

ShowPreventReason NoAdsOffersService::CanShowOffer() {
  if (const auto reason = GetPreventReason(); reason != ShowPreventReason::None) return reason;
  const auto episode = _levels->GetOpenedEpisodeSettings();
  if (_preferences.GetText(kFirstOffer).empty()) _preferences.SetRecord(kFirstOffer, episode);
  auto offers = _preferences.GetRecord<EpisodeAdsOfferCache>(kOffers);
  int last = 0;
  for (auto& offer : offers.Items) last = std::max(last, offer.OfferIndex);
  offers.Items.push_back({last + 1, episode});
  _preferences.SetRecord(kOffers, offers);
  return ShowPreventReason::None;
}

Task<> NoAdsOffersService::ShowOffer(float delay) {
  const auto* product = _products.GetProduct();
  if (!product || !_purchases.TryGetProduct(product->ProductId)) co_return;
  if (delay > 0) co_await Delay(delay);
  const NoAdsOfferPayload payload{.IsBeforeAd = delay <= 0};
  const bool isForSubscription = product->shouldOfferSubscription && _subscriptions.IsSubscriptionFeatureEnabled() &&
                                 !_subscriptions.IsAnySubscriptionActive();
  if (isForSubscription)
    co_await _subscriptionWindow.OpenClubSubscription(payload.IsBeforeAd);
  else if (_products.IsTriple())
    co_await _windows.Show<UIWindowNoAdsOfferTriple>(payload);
  else
    co_await _windows.Show<UIWindowNoAdsOffer>(payload);
}

bool NoAdsOffersService::AnyLevelCompletedSinceFirstOffer() const {
  const auto first = _preferences.FindRecord<level::EpisodeSettings>(kFirstOffer);
  const auto& classic = _classic.GetData();
  return first && classic.GetTotalCompletedEpisodes() > classic.GetTotalCompletedEpisodes(*first);
}

bool NoAdsOffersService::AnyLevelCompletedSinceOffer(int offerIndex) const {
  const auto offers = _preferences.GetRecord<EpisodeAdsOfferCache>(kOffers);
  const auto offer = std::ranges::find(offers.Items, offerIndex, &EpisodeAdsOffer::OfferIndex);
  if (offer == offers.Items.end()) return false;
  const auto getPlace = [this](const level::EpisodeSettings& episode) {
    return std::pair(_seasons.GetSeasonIndex(level::GameModeType::Classic, episode.SeasonID), episode.EpisodeNumber);
  };
  return getPlace(_levels->GetOpenedEpisodeSettings()) > getPlace(offer->EpisodeSettings);
}

}  // namespace game::shop
