/*
 * Declares the single object that stands behind the features' reporting interfaces, with the sheet
 * row and the remote flag that it is given. Features call the public methods; these gather facts
 * from the models and hand them to a few private senders, one for each kind of service call. The
 * tracker owns only its subscriptions and one flag, and refers to everything else. It has to be
 * initialized before it hears of exchanges and found journey items by itself.
 */
#pragma once
#include "game/ads/api/ads_user_model.hpp"
#include "game/analytics/api/account_events.hpp"
#include "game/analytics/api/ad_events.hpp"
#include "game/analytics/api/collection_events.hpp"
#include "game/analytics/api/daily_events.hpp"
#include "game/analytics/api/journey_events.hpp"
#include "game/analytics/api/level_events.hpp"
#include "game/analytics/api/live_events.hpp"
#include "game/analytics/api/offer_events.hpp"
#include "game/analytics/api/shop_events.hpp"
#include "game/analytics/attribution/attribution_events.hpp"
#include "game/analytics/publisher/situation.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "services/analytics/analytics.hpp"
#include "services/publisher/publisher.hpp"

namespace game::analytics {

/// Whether the attribution service hears of completed levels in greater steps, too.
struct AttributionEventTrackerFlag : data::StatusCachedRemoteModel {
  // The remote model is looked up by this key, so it has to match the name used in the remote
  // configuration.
  static constexpr std::string_view kKey = "attribution_event_tracker_flag";
  // Adds no fields to its base, so the lists of members are empty.
  BOOST_DESCRIBE_CLASS(AttributionEventTrackerFlag, (StatusCachedRemoteModel), (), (), ())
};

/// A product whose id contains the key is reported by it.
struct PardelAnalyticsIAPKeyData final : data::SheetData {
  static constexpr data::Sheet kSheet{"PardelAnalyticsIAPKeyData", "[Shop]PurchaseAnalyticsRules"};
  // Compared with the store's id letter by letter, upper and lower case being different. An empty
  // key fits nothing.
  std::string Key;
  BOOST_DESCRIBE_CLASS(PardelAnalyticsIAPKeyData, (data::SheetData), (Key), (), ())
};

/// The first that fits; the id itself where none does.
std::string FindProductKey(const data::ISheetDataProvider<PardelAnalyticsIAPKeyData>& keys, const std::string& id);

/// Turns what features report into the events of the analytics service, the publisher and the attribution service. One
/// that fails is a line in the log; the others are still told.
class EventsTracker final
    : public Implements<IAccountEventsTracker, ILevelEventsTracker, IAnalyticsEventsLevelObjects, IShopEventsTracker,
                        IOfferEventsTracker, IDailyEventsTracker, ILiveEventsTracker, IAdEventsTracker,
                        IJourneyEventsTracker, ICollectionEventsTracker, IInitializable> {
 public:
  // Only stores what it is given and subscribes to nothing. The references aren't owned, so the
  // services, models and providers must outlive the tracker. The last three are Lazy and are first
  // reached for when a method needs them, the exchanger in Initialize.
  EventsTracker(IAnalytics& analytics, IPublisher& publisher, const AttributionEvents& attribution,
                MissionHistory& history, Situation& situation, MessageBroker& broker,
                const core::ILocalTimeProvider& clock,
                const data::ISheetDataProvider<PardelAnalyticsIAPKeyData>& productKeys,
                const data::IRemoteModelProvider<AttributionEventTrackerFlag>& flag,
                player_data::IUserDataProvider<player_data::MetaUserModel>& meta,
                player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                player_data::IUserDataProvider<ads::AdsUserModel>& ads,
                Lazy<player_data::IUserProgressProvider> progress, Lazy<core::IGameTimeService> time,
                Lazy<currencies::IRewardExchanger> exchanger)
      : _analytics(analytics),
        _publisher(publisher),
        _attribution(attribution),
        _history(history),
        _situation(situation),
        _broker(broker),
        _clock(clock),
        _productKeys(productKeys),
        _flag(flag),
        _meta(meta),
        _classic(classic),
        _ads(ads),
        _progress(progress),
        _time(time),
        _exchanger(exchanger) {}

  // To be called once: a second call would add the same handlers again, and each exchange would be
  // reported twice.
  void Initialize() override;

  void ReportAccountDeleted(std::string_view userId) override;
  void ReportAccountDeleteRequested(std::string_view userId) override;
  void ReportTutorialStepCompleted(std::string_view tutorial) override;
  // The value is the text "true", not a truth value, as parameters for analytics are texts. The
  // publisher isn't told.
  void ReportDevLogin() override { Analyse("SW_DEV_MODE", {{"enabled", "true"}}); }
  void ReportDevLogout() override { Analyse("SW_DEV_MODE", {{"enabled", "false"}}); }

  void ReportEpisodeStarted(const level::EpisodeSettings& episode) override;
  void ReportEpisodeCompleted(const level::EpisodeSettings& episode) override;
  void ReportEpisodeAbandoned(const level::EpisodeSettings& episode) override;
  void ReportInternalLocationAbandoned(const level::EpisodeSettings& episode) override;
  void ReportItemFound(const level::EpisodeSettings& episode, const level::IHiddenObject& hiddenObject, double time,
                       bool withHint, int totalFoundOnEpisode) override;
  void ReportBoosterUsed(const level::EpisodeSettings& episode, std::string_view boosterName) override;
  void ReportSeasonUnlocked(std::string_view seasonId) override;
  void ReportSeasonCompletedWhenNextUnlocked(std::string_view seasonId) override;
  void ReportAllUniqueEpisodesInSeasonCompleted(std::string_view seasonId) override;
  void TrackObjectProducedEmpty(std::string_view name, Vec2 position) override;
  void TrackAllObjectsProducerEmpty() override;
  void TrackInternalLocationSolved(std::string_view puzzleName) override;

  void ReportShopOpen(ShopPlacement placement) override;
  // The tracker calls this itself for what the exchanger announces, so calling it for the same
  // exchange would report that twice. It is meant for changes that don't pass through the
  // exchanger.
  void ReportExchange(std::string_view purchaseName, const data::Rewards& received,
                      const data::Rewards& spent) override;
  // The episode may be null, and the place is then the shop. The count is the number of this
  // purchase, starting at 1; it has to include the purchase being reported.
  void ReportIAP(const data::GameProduct& product, const StoreProduct& bought, const level::EpisodeSettings* episode,
                 int count) override;
  void ReportOfferWindowClosed(std::string_view storeProductId, double priceUsd, const level::EpisodeSettings& episode,
                               bool isBought) override;
  // Has to come before ReportIAP for a purchase in the offer to be marked as such, and the
  // abandonment after it.
  void TrackNoAdsOfferStarted(int showCount, std::string_view storeProductId) override;
  void TrackNoAdsOfferAbandoned(int showCount, std::string_view storeProductId) override;
  void TrackNoAdsOfferCompleted(int showCount, std::string_view storeProductId) override;
  void TrackNoAdsTripleOfferStarted(int showCount) override;
  void TrackNoAdsTripleOfferAbandoned(int showCount) override;
  void TrackNoAdsTripleOfferCompleted(int showCount, std::string_view storeProductId) override;
  void ReportDailyRewardClaimed(const data::Rewards& rewards) override;
  // Pass 0 as the step if the offer has none.
  void TrackOfferStarted(std::string_view offerId, int step) override;
  void TrackOfferStep(std::string_view offerId, int step) override;
  void TrackOfferCompleted(std::string_view offerId, std::string_view transactionId) override;
  void TrackOfferAbandoned(std::string_view offerId) override;

  void TrackDailyLevelLaunch(const DailyLevelMission& mission) override;
  // An empty option stands for a step without a revival.
  void TrackDailyLevelStep(const DailyLevelMission& mission, std::string_view reviveOption) override;
  void TrackDailyLevelFailed(const DailyLevelMission& mission) override;
  void TrackDailyLevelAbandoned(const DailyLevelMission& mission, int secondsOnLevel) override;
  void TrackDailyLevelCompleted(const DailyLevelMission& mission, int secondsOnLevel) override;
  // To be called once for each reward, with isLastReward set on the final one only, since that
  // call completes the mission.
  void TrackDailyLevelClaimReward(std::string_view bundleId, int levelNumber, const data::Rewards& rewards,
                                  int rewardIndex, bool isLastReward) override;

  void TrackEventEnter(std::string_view eventId) override;
  void TrackEventEpisodeLaunch(std::string_view eventId) override;
  void TrackEventEpisodeStart(const EventMission& mission) override;
  void TrackEventEpisodeAbandoned(const EventMission& mission) override;
  void TrackEventEpisodeComplete(const EventMission& mission, const EventMissionResult& result) override;
  void TrackEventPassStart(std::string_view eventId, bool hasPass) override;
  // The stage and the score are sent as given; nothing here checks that they grow from call to
  // call.
  void TrackEventPassStep(const EventMission& mission, int stage, int score, bool hasPass,
                          const data::Rewards& rewards) override;
  void TrackEventPassCompleted(const EventMission& mission, int stage, int score, bool hasPass,
                               const data::Rewards& rewards) override;

  void ReportRVShow(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) override;
  // Call it after the ads model has counted the video, since milestones are chosen by the total
  // found there.
  void ReportRVWatched(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) override;
  void ReportInterShow(std::string_view network) override;
  // Like the rewarded one, it relies on a count in the ads model that already includes this ad.
  void ReportInterWatched(const level::EpisodeSettings& episode) override;

  // Begins a visit in the history, so it changes state as well as reporting;
  // ReportJourneyAbandoned ends that visit.
  void ReportJourneyStarted() override;
  void ReportJourneyStep() override;
  void ReportJourneyAbandoned() override;
  void ReportJourneyRegionUnlocked(std::string_view regionId) override;
  void ReportJourneyRegionCompleted(std::string_view regionId) override;
  // Also enters the use in the history, so a call made only to repeat the event would count the
  // ability twice.
  void ReportAbilityUsed(journey::AbilityType ability) override;

  // The count includes the item just found: 1 starts the collection's mission, and anything else
  // is a step of it.
  void TrackCollectionItemFound(std::string_view collectionId, int foundCount) override;
  void TrackCollectionCharge(std::string_view collectionId) override;
  void TrackCollectionCompleted(std::string_view collectionId, CollectionActivationStatus status,
                                const data::Rewards& rewards) override;

 private:
  using Text = std::pair<std::string_view, std::string>;
  /// What the publisher hears of a mission; without a value, nothing.
  struct MissionReport {
    // Unset and 0 differ: an unset value leaves its key out of the event, while 0 is sent. Callers
    // name the fields in their initializers, and C++ wants these in the order of declaration, so
    // moving a field breaks them.
    std::optional<int> Score = {}, Attempt = {};
    // Sent even when empty, unlike the fields around it that may be unset.
    Data Details = {};
    std::optional<Data> Reward = {};
    // Sent with each mission event, so the default marks the mission as no tutorial.
    bool IsTutorial = false;
  };

  // Names ticket exchanges by the type of ticket and leaves out those that give nothing; the rest
  // goes to ReportExchange unchanged.
  void OnExchange(const currencies::ExchangeResult& exchange);

  // The name of a parameter is only a view and must stay alive for the call, as a literal does;
  // its value is an owned string.
  void Analyse(std::string_view event, std::initializer_list<Text> parameters = {});
  /// Its name says it all, and the attribution service may want to know.
  void TrackMilestone(const std::string& event);
  // Catches what the publisher throws, so callers needn't guard it themselves.
  void Publish(std::string_view event, const Data& arguments);
  // Takes the report by value and empties it while building the arguments, so a caller that has
  // done with its details can move them in.
  void PublishMission(std::string_view event, const Mission& mission, MissionReport report);
  /// Something has happened in the level.
  void PublishStep(Data details, int score = 0);

  Text GetDay() const;
  // Counts what was found over the whole progress, not in one visit; the abandoned journey uses it
  // as its score.
  int GetFound() const { return _progress->GetTotalFoundObjectsCount(); }

  IAnalytics& _analytics;
  IPublisher& _publisher;
  const AttributionEvents& _attribution;
  // Not const, as journeys, found items and used abilities are written to it while they are being
  // reported.
  MissionHistory& _history;
  // Gives the current mission, region and attempts, and the groups of facts asked for. It isn't
  // const because a daily launch sets its bundle.
  Situation& _situation;
  MessageBroker& _broker;
  const core::ILocalTimeProvider& _clock;
  const data::ISheetDataProvider<PardelAnalyticsIAPKeyData>& _productKeys;
  const data::IRemoteModelProvider<AttributionEventTrackerFlag>& _flag;
  player_data::IUserDataProvider<player_data::MetaUserModel>& _meta;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  Lazy<player_data::IUserProgressProvider> _progress;
  Lazy<core::IGameTimeService> _time;
  Lazy<currencies::IRewardExchanger> _exchanger;
  // Shared by both no-ads offers and read by ReportIAP. It lives in memory only and is false in a
  // new tracker.
  bool _isNoAdsOfferOpen = false;
  // Declared last and therefore destroyed first, while the members that the handlers use through
  // this are still there. New members belong above it.
  Bag _subscriptions;
};

}  // namespace game::analytics
