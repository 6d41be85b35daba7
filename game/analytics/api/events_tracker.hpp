#pragma once
#include "engine/math/vec.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/ability_type.hpp"
#include "game/data/api/products.hpp"

namespace services {
struct StoreProduct;
}
namespace game::level {
struct EpisodeSettings;
struct IHiddenObject;
}  // namespace game::level

namespace game::analytics {

/// The member's name is reported.
enum class ShopPlacement { shop, level_shop, journey_shop };
BOOST_DESCRIBE_ENUM(ShopPlacement, shop, level_shop, journey_shop)

enum class CollectionActivationStatus { unknown, free, iap };
BOOST_DESCRIBE_ENUM(CollectionActivationStatus, unknown, free, iap)

/// A daily level that is played.
struct DailyLevelMission {
  std::string BundleID;
  /// In its bundle, from 1.
  int LevelNumber = 0;
  /// From 1.
  int Attempt = 0;
  int TotalItems = 0, CollectedItems = 0;
};

/// A level of a live event that is played.
struct EventMission {
  std::string EventID;
  int Episode = 0;
  /// How often the event's levels have begun anew, and how often the player has begun this one today, both from 1.
  int Occurrence = 0, Attempt = 0;
};

/// How it went.
struct EventMissionResult {
  int ScoreEarned = 0, FoundItems = 0, TotalItems = 0, SpendSeconds = 0;
  /// The stage of gifts that the player was on the way to.
  int RewardStage = 0;
  /// The tier of the box that it has opened; 0 if there is none.
  int ChallengeCompleted = 0;
};

/// Reports what happens in the game. Whoever did it says so here.
struct IEventsTracker {
  virtual ~IEventsTracker() = default;

  virtual void ReportAccountDeleted(std::string_view userId) = 0;
  virtual void ReportAccountDeleteRequested(std::string_view userId) = 0;
  virtual void ReportTutorialStepCompleted(std::string_view tutorial) = 0;
  /// This device has become a developer's, or a player's again.
  virtual void ReportDevLogin() = 0;
  virtual void ReportDevLogout() = 0;

  virtual void ReportEpisodeStarted(const level::EpisodeSettings& episode) = 0;
  virtual void ReportEpisodeCompleted(const level::EpisodeSettings& episode) = 0;
  virtual void ReportEpisodeAbandoned(const level::EpisodeSettings& episode) = 0;
  virtual void ReportInternalLocationAbandoned(const level::EpisodeSettings& episode) = 0;
  /// `time` has passed since the last find.
  virtual void ReportItemFound(const level::EpisodeSettings& episode, const level::IHiddenObject& hiddenObject,
                               double time, bool withHint, int totalFoundOnEpisode) = 0;
  virtual void ReportBoosterUsed(const level::EpisodeSettings& episode, std::string_view boosterName) = 0;
  virtual void ReportSeasonUnlocked(std::string_view seasonId) = 0;
  virtual void ReportSeasonCompletedWhenNextUnlocked(std::string_view seasonId) = 0;
  virtual void ReportAllUniqueEpisodesInSeasonCompleted(std::string_view seasonId) = 0;

  virtual void ReportShopOpen(ShopPlacement placement) = 0;
  virtual void ReportExchange(std::string_view purchaseName, const data::Rewards& received,
                              const data::Rewards& spent) = 0;
  /// `count` says how many products were bought, this one included. The episode is null outside of levels.
  virtual void ReportIAP(const data::GameProduct& product, const StoreProduct& bought,
                         const level::EpisodeSettings* episode, int count) = 0;
  virtual void ReportOfferWindowClosed(std::string_view storeProductId, double priceUsd,
                                       const level::EpisodeSettings& episode, bool isBought) = 0;
  /// The count is that of offers on this device.
  virtual void TrackNoAdsOfferStarted(int showCount, std::string_view storeProductId) = 0;
  virtual void TrackNoAdsOfferAbandoned(int showCount, std::string_view storeProductId) = 0;
  virtual void TrackNoAdsOfferCompleted(int showCount, std::string_view storeProductId) = 0;
  virtual void TrackNoAdsTripleOfferStarted(int showCount) = 0;
  virtual void TrackNoAdsTripleOfferAbandoned(int showCount) = 0;
  virtual void TrackNoAdsTripleOfferCompleted(int showCount, std::string_view storeProductId) = 0;
  virtual void ReportDailyRewardClaimed(const data::Rewards& rewards) = 0;

  virtual void TrackDailyLevelLaunch(const DailyLevelMission& mission) = 0;
  /// Its time has run out, or the player has got more. The option is empty, or names what was paid for that.
  virtual void TrackDailyLevelStep(const DailyLevelMission& mission, std::string_view reviveOption) = 0;
  virtual void TrackDailyLevelFailed(const DailyLevelMission& mission) = 0;
  virtual void TrackDailyLevelAbandoned(const DailyLevelMission& mission, int secondsOnLevel) = 0;
  virtual void TrackDailyLevelCompleted(const DailyLevelMission& mission, int secondsOnLevel) = 0;
  /// `rewardIndex` counts the gifts of the bundle from 0.
  virtual void TrackDailyLevelClaimReward(std::string_view bundleId, int levelNumber, const data::Rewards& rewards,
                                          int rewardIndex, bool isLastReward) = 0;

  /// The player looks at it.
  virtual void TrackEventEnter(std::string_view eventId) = 0;
  virtual void TrackEventEpisodeLaunch(std::string_view eventId) = 0;
  virtual void TrackEventEpisodeStart(const EventMission& mission) = 0;
  virtual void TrackEventEpisodeAbandoned(const EventMission& mission) = 0;
  virtual void TrackEventEpisodeComplete(const EventMission& mission, const EventMissionResult& result) = 0;
  /// The way to an event's gifts begins with its first level.
  virtual void TrackEventPassStart(std::string_view eventId, bool hasPass) = 0;
  /// A stage of it was reached. `stage` is the next one.
  virtual void TrackEventPassStep(const EventMission& mission, int stage, int score, bool hasPass,
                                  const data::Rewards& rewards) = 0;
  /// It was the last one.
  virtual void TrackEventPassCompleted(const EventMission& mission, int stage, int score, bool hasPass,
                                       const data::Rewards& rewards) = 0;

  virtual void ReportRVShow(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) = 0;
  virtual void ReportRVWatched(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) = 0;
  /// An ad that came by itself, and who brought it.
  virtual void ReportInterShow(std::string_view network) = 0;
  /// Or a break in its place.
  virtual void ReportInterWatched(const level::EpisodeSettings& episode) = 0;

  virtual void ReportJourneyStarted() = 0;
  virtual void ReportJourneyStep() = 0;
  virtual void ReportJourneyAbandoned() = 0;
  virtual void ReportJourneyRegionUnlocked(std::string_view regionId) = 0;
  virtual void ReportJourneyRegionCompleted(std::string_view regionId) = 0;
  virtual void ReportAbilityUsed(journey::AbilityType ability) = 0;

  /// The player has so many of them now.
  virtual void TrackCollectionItemFound(std::string_view collectionId, int foundCount) = 0;
  virtual void TrackCollectionCharge(std::string_view collectionId) = 0;
  virtual void TrackCollectionCompleted(std::string_view collectionId, CollectionActivationStatus status,
                                        const data::Rewards& rewards) = 0;
};

/// Reports how a level's producers and puzzles are played.
struct IAnalyticsEventsLevelObjects {
  virtual ~IAnalyticsEventsLevelObjects() = default;
  virtual void TrackObjectProducedEmpty(std::string_view name, Vec2 position) = 0;
  virtual void TrackAllObjectsProducerEmpty() = 0;
  virtual void TrackInternalLocationSolved(std::string_view puzzleName) = 0;
};

/// Remembers how the player's levels went; reports are made of it.
struct IMissionHistory {
  virtual ~IMissionHistory() = default;
  virtual void IncrementAttempts(const level::EpisodeSettings& episode) = 0;
  virtual int GetAttempts(const level::EpisodeSettings& episode) const = 0;
  /// Only those on the day of the last one.
  virtual int GetAttemptsOnDay(const level::EpisodeSettings& episode) const = 0;
  /// The close-up's name, if one is open.
  virtual void SetLastLaunchedMission(const level::EpisodeSettings& episode,
                                      std::string_view internalLocation = {}) = 0;
  virtual void OnBoosterUsed(const level::EpisodeSettings& episode, boosters::BoosterType booster) = 0;
  virtual void ForgetBoosters(const level::EpisodeSettings& episode) = 0;
};

}  // namespace game::analytics
