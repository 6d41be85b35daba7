#pragma once
#include "engine/loop/application.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/ads/interstitials/hindrance.hpp"
#include "game/ads/interstitials/interrupt.hpp"
#include "game/ads/units/full_screen_ad.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/no_ads_offers.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "services/ads/consent.hpp"

namespace game::analytics {
struct IAdEventsTracker;
}

namespace game::ads {

/// Ads that come by themselves: in a quiet moment, now and then, and never without a word.
class Interstitials final : public Implements<IIntersInGameLoopAllowService, IAdUnitOwner,
                                              core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  Interstitials(services::IAds& ads, const services::IConsent& consent, Application& application,
                const core::BuildSettings& settings, Interrupt& interrupt, Lazy<ui::IQuietMoment> quiet,
                Lazy<ui::IWindowsService> windows, const INoAdsService& noAds, shop::INoAdsOffersService& offers,
                player_data::IUserDataProvider<AdsUserModel>& progress,
                player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                player_data::IUserDataProvider<player_data::MetaUserModel>& meta,
                player_data::ISaveTriggerProvider& saving, const core::IServerTimeProvider& clock,
                const core::ILocalTimeProvider& localTime, Lazy<level::IGameFactory> levels,
                analytics::IAdEventsTracker& tracker, const data::IRemoteModelProvider<InterstitialRemoteConfig>& rules,
                const data::IRemoteModelProvider<OfflineInterstitialConfigurationRemoteModel>& offline,
                const data::IRemoteModelProvider<InterstitialBiddingRemoteModel>& bidding);

  void Initialization() override;
  void SetAllowed(bool isAllowed) override { _isAllowed = isAllowed; }
  std::vector<services::AdUnit> GetUnits() override;
  void OnAdsStarted() override { _ad.KeepReady(); }

  Situation GetSituation() const;
  Hindrance GetHindrance() const { return ads::GetHindrance(GetSituation(), _rules.GetModel()); }

 private:
  /// Whoever has just decided what ads may know has some peace first, wherever that was.
  Task<> SpareWhoDecides();
  Task<> Run();
  Task<> InterruptPlayer();
  /// In place of an ad where there is none.
  Task<> TakeBreak();
  Task<> ShowAd();
  void Count();
  void Pause(double seconds);

  bool IsFreeForSomeTime() const;

  FullScreenAd _ad;
  services::IAds& _ads;
  const services::IConsent& _consent;
  Application& _application;
  const core::BuildSettings& _settings;
  Interrupt& _interrupt;
  Lazy<ui::IQuietMoment> _quiet;
  Lazy<ui::IWindowsService> _windows;
  const INoAdsService& _noAds;
  shop::INoAdsOffersService& _offers;
  player_data::IUserDataProvider<AdsUserModel>& _progress;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  player_data::IUserDataProvider<player_data::MetaUserModel>& _meta;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  const core::ILocalTimeProvider& _localTime;
  Lazy<level::IGameFactory> _levels;
  analytics::IAdEventsTracker& _tracker;
  const data::IRemoteModelProvider<InterstitialRemoteConfig>& _rules;
  const data::IRemoteModelProvider<OfflineInterstitialConfigurationRemoteModel>& _offline;
  const data::IRemoteModelProvider<InterstitialBiddingRemoteModel>& _bidding;
  bool _isAllowed = false, _isUnderWay = false;
  /// In game time.
  double _pauseEnd = 0;
  Bag _subscriptions;

 public:
  Scope scope;
};

}  // namespace game::ads
