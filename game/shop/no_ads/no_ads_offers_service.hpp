#pragma once
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/shop/api/no_ads_offers.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/shop/no_ads/no_ads_product_provider.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::shop {

/// The level in which an offer came.
struct EpisodeAdsOffer {
  /// From 1.
  int OfferIndex = 0;
  level::EpisodeSettings EpisodeSettings;
  BOOST_DESCRIBE_CLASS(EpisodeAdsOffer, (), (OfferIndex, EpisodeSettings), (), ())
};
struct EpisodeAdsOfferCache {
  std::vector<EpisodeAdsOffer> Items;
  BOOST_DESCRIBE_CLASS(EpisodeAdsOfferCache, (), (Items), (), ())
};

class NoAdsOffersService final : public Implements<INoAdsOffersService> {
 public:
  NoAdsOffersService(Preferences& preferences, const NoAdsProductProvider& products, const IPurchaseService& purchases,
                     const IUserSubscriptionProvider& subscriptions, ISubscriptionWindowProvider& subscriptionWindow,
                     player_data::IUserDataProvider<ads::AdsUserModel>& ads,
                     player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                     const data::ISeasonConfigsProvider& seasons, Lazy<level::IGameFactory> levels,
                     ui::IWindowsService& windows)
      : _preferences(preferences),
        _products(products),
        _purchases(purchases),
        _subscriptions(subscriptions),
        _subscriptionWindow(subscriptionWindow),
        _ads(ads),
        _classic(classic),
        _seasons(seasons),
        _levels(levels),
        _windows(windows) {}

  ShowPreventReason CanShowOffer() override;
  Task<> ShowOffer(float delay = 0) override;
  bool NeedShowNoAdsAnimWithShopButton() const override { return _ads.GetData().NoAdsOfferIsShownTimes > 0; }
  bool AnyLevelCompletedSinceFirstOffer() const override;
  bool AnyLevelCompletedSinceOffer(int offerIndex) const override;

 private:
  ShowPreventReason GetPreventReason() const;

  Preferences& _preferences;
  const NoAdsProductProvider& _products;
  const IPurchaseService& _purchases;
  const IUserSubscriptionProvider& _subscriptions;
  ISubscriptionWindowProvider& _subscriptionWindow;
  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  const data::ISeasonConfigsProvider& _seasons;
  Lazy<level::IGameFactory> _levels;
  ui::IWindowsService& _windows;

 public:
  Scope scope;
};

}  // namespace game::shop
