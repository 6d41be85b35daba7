#pragma once
#include "game/analytics/api/account_events.hpp"
#include "game/analytics/api/ad_events.hpp"
#include "game/analytics/api/collection_events.hpp"
#include "game/analytics/api/daily_events.hpp"
#include "game/analytics/api/journey_events.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/analytics/api/live_events.hpp"
#include "game/analytics/api/mission_history.hpp"
#include "game/analytics/api/offer_events.hpp"
#include "game/analytics/api/shop_events.hpp"

namespace game::analytics {

/// Nobody hears them. A test overrides what it wants to hear.
struct UnheardReports : Implements<IAccountEventsTracker, ILevelEventsTracker, IAnalyticsEventsLevelObjects,
                                   IShopEventsTracker, IOfferEventsTracker, IDailyEventsTracker, ILiveEventsTracker,
                                   IAdEventsTracker, IJourneyEventsTracker, ICollectionEventsTracker, IMissionHistory> {
  void ReportAccountDeleted(std::string_view) override {}
  void ReportAccountDeleteRequested(std::string_view) override {}
  void ReportTutorialStepCompleted(std::string_view) override {}
  void ReportDevLogin() override {}
  void ReportDevLogout() override {}
  void ReportEpisodeStarted(const level::EpisodeSettings&) override {}
  void ReportEpisodeCompleted(const level::EpisodeSettings&) override {}
  void ReportEpisodeAbandoned(const level::EpisodeSettings&) override {}
  void ReportInternalLocationAbandoned(const level::EpisodeSettings&) override {}
  void ReportItemFound(const level::EpisodeSettings&, const level::IHiddenObject&, double, bool, int) override {}
  void ReportBoosterUsed(const level::EpisodeSettings&, std::string_view) override {}
  void ReportSeasonUnlocked(std::string_view) override {}
  void ReportSeasonCompletedWhenNextUnlocked(std::string_view) override {}
  void ReportAllUniqueEpisodesInSeasonCompleted(std::string_view) override {}
  void ReportShopOpen(ShopPlacement) override {}
  void ReportExchange(std::string_view, const data::Rewards&, const data::Rewards&) override {}
  void ReportIAP(const data::GameProduct&, const StoreProduct&, const level::EpisodeSettings*, int) override {}
  void ReportOfferWindowClosed(std::string_view, double, const level::EpisodeSettings&, bool) override {}
  void TrackNoAdsOfferStarted(int, std::string_view) override {}
  void TrackNoAdsOfferAbandoned(int, std::string_view) override {}
  void TrackNoAdsOfferCompleted(int, std::string_view) override {}
  void TrackNoAdsTripleOfferStarted(int) override {}
  void TrackNoAdsTripleOfferAbandoned(int) override {}
  void TrackNoAdsTripleOfferCompleted(int, std::string_view) override {}
  void ReportDailyRewardClaimed(const data::Rewards&) override {}
  void TrackDailyLevelLaunch(const DailyLevelMission&) override {}
  void TrackDailyLevelStep(const DailyLevelMission&, std::string_view) override {}
  void TrackDailyLevelFailed(const DailyLevelMission&) override {}
  void TrackDailyLevelAbandoned(const DailyLevelMission&, int) override {}
  void TrackDailyLevelCompleted(const DailyLevelMission&, int) override {}
  void TrackDailyLevelClaimReward(std::string_view, int, const data::Rewards&, int, bool) override {}
  void TrackEventEnter(std::string_view) override {}
  void TrackEventEpisodeLaunch(std::string_view) override {}
  void TrackEventEpisodeStart(const EventMission&) override {}
  void TrackEventEpisodeAbandoned(const EventMission&) override {}
  void TrackEventEpisodeComplete(const EventMission&, const EventMissionResult&) override {}
  void TrackEventPassStart(std::string_view, bool) override {}
  void TrackEventPassStep(const EventMission&, int, int, bool, const data::Rewards&) override {}
  void TrackEventPassCompleted(const EventMission&, int, int, bool, const data::Rewards&) override {}
  void ReportRVShow(const level::EpisodeSettings&, const ads::RewardedAdReason&) override {}
  void ReportRVWatched(const level::EpisodeSettings&, const ads::RewardedAdReason&) override {}
  void ReportInterShow(std::string_view) override {}
  void ReportInterWatched(const level::EpisodeSettings&) override {}
  void ReportJourneyStarted() override {}
  void ReportJourneyStep() override {}
  void ReportJourneyAbandoned() override {}
  void ReportJourneyRegionUnlocked(std::string_view) override {}
  void ReportJourneyRegionCompleted(std::string_view) override {}
  void ReportAbilityUsed(journey::AbilityType) override {}
  void TrackCollectionItemFound(std::string_view, int) override {}
  void TrackCollectionCharge(std::string_view) override {}
  void TrackCollectionCompleted(std::string_view, CollectionActivationStatus, const data::Rewards&) override {}
  void TrackObjectProducedEmpty(std::string_view, Vec2) override {}
  void TrackAllObjectsProducerEmpty() override {}
  void TrackInternalLocationSolved(std::string_view) override {}
  void IncrementAttempts(const level::EpisodeSettings&) override {}
  int GetAttempts(const level::EpisodeSettings&) const override { return 1; }
  int GetAttemptsOnDay(const level::EpisodeSettings&) const override { return 1; }
  void SetLastLaunchedMission(const level::EpisodeSettings&, std::string_view) override {}
  void OnBoosterUsed(const level::EpisodeSettings&, boosters::BoosterType) override {}
  void ForgetBoosters(const level::EpisodeSettings&) override {}
  void TrackOfferStarted(std::string_view, int) override {}
  void TrackOfferStep(std::string_view, int) override {}
  void TrackOfferCompleted(std::string_view, std::string_view) override {}
  void TrackOfferAbandoned(std::string_view) override {}
};

}  // namespace game::analytics
