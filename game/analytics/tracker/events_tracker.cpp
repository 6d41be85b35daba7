/*
 * Turns calls from the features into events for three services. Texts for analytics go through
 * Analyse, missions for the publisher through PublishMission and on to Publish, and both ends are
 * guarded so that a failing service doesn't stop the caller. The history and the situation supply
 * counts, times and facts that the arguments don't bring, so several reports update them before
 * they build an event. Initialize adds two sources of its own, exchanges and found journey items.
 * One flag links the no-ads offers with purchases: while it is set, the place of a purchase is
 * marked as an offer.
 */
#include "game/analytics/tracker/events_tracker.hpp"

#include "engine/async/errors.hpp"
#include "game/analytics/publisher/products.hpp"
#include "services/store/store.hpp"

namespace game::analytics {
namespace {

constexpr std::pair<std::string_view, std::string_view> kFromPopup{"source", "popup"};

// Offers keep the id "1", while live events pass their occurrence, so each return of an event
// counts as a mission of its own.
Mission LiveOps(std::string_view name, std::string_view id = "1") {
  return {"live_ops", std::string(name), std::string(id)};
}

// Nests the data as an object. WithEvent fills the same key with JSON text instead, so the two
// can't be swapped without changing what the publisher receives.
Data LiveOpsData(const Data& data) { return {{"live_ops_data", data}}; }

/// Some details go out as text.
std::string AsText(const Data& data) { return WriteJson(Json(data)); }

// No precision is given, so 4.99 becomes "4.99" and no digits are padded or cut to a fixed number
// of decimals.
std::string ToPrice(double dollars) { return fmt::format("{}", dollars); }

}  // namespace

// Both handlers capture this, so the subscriptions are kept in the tracker's own bag and must not
// outlive it.
void EventsTracker::Initialize() {
  _subscriptions.Add(_exchanger->OnExchange().Subscribe([this](auto& exchange) { OnExchange(exchange); }));
  _subscriptions.Add(_broker.Receive<journey::MessageJourneyItemFound>().Subscribe([this](auto&) {
    constexpr int kStep = 10;
    // CountJourneyItem is called for each found item, and its result decides: at 10, 20 and 30 a
    // step goes out, at 11 to 19 nothing does.
    if (_history.CountJourneyItem() % kStep == 0) ReportJourneyStep();
  }));
}

// ---- the services

void EventsTracker::Analyse(std::string_view event, std::initializer_list<Text> parameters) {
  // The texts are copied into Data because Track takes that, not the initializer list. Building it
  // needs no guard; only the call to the service has one.
  Data texts;
  for (auto& [name, value] : parameters) texts.emplace(name, value);
  CallGuarded([&] { _analytics.Track(event, texts); });
}

// Analytics hears first and gets no parameters, so whatever should tell one milestone from another
// has to be in the name.
void EventsTracker::TrackMilestone(const std::string& event) {
  Analyse(event);
  _attribution.Track(event);
}

void EventsTracker::Publish(std::string_view event, const Data& arguments) {
  // A failure ends here, so a method that publishes first and then goes on to analytics, as
  // ReportIAP does, still reaches its later events.
  CallGuarded([&] { _publisher.Track(event, arguments); });
}

// The report is taken by value so that its details and reward can be moved into the arguments. An
// unset score, attempt or reward leaves its key out, which is not the same as sending 0;
// additional_data goes out even when it is empty.
void EventsTracker::PublishMission(std::string_view event, const Mission& mission, MissionReport report) {
  Data arguments{{"is_tutorial", report.IsTutorial},
                 {"mission_type", mission.Type},
                 {"mission_name", mission.Name},
                 {"mission_id", mission.Id}};
  if (report.Score) arguments.emplace("user_score", *report.Score);
  if (report.Attempt) arguments.emplace("attempt", *report.Attempt);
  arguments.emplace("additional_data", std::move(report.Details));
  if (report.Reward) arguments.emplace("reward", *std::move(report.Reward));
  Publish(event, arguments);
}

EventsTracker::Text EventsTracker::GetDay() const {
  // Days are counted by the local clock, so the number changes with the player's own date. It is
  // made anew for each event, as text, since Analyse takes nothing else.
  return {"sw_day", std::to_string(_meta.GetData().GetDaysInGame(_clock.GetLocalTime()))};
}

// ---- the account, and lessons

void EventsTracker::ReportAccountDeleted(std::string_view userId) {
  Analyse("Sw_ACCOUNT_DELETED", {{"sw_user_id", std::string(userId)}});
  // Analytics gets the id as a parameter of its own, but the publisher gets it as JSON text, two
  // levels down under additional_data and user_data.
  Publish("debug_event",
          {{"message", "AccountDeleted"}, {"additional_data", Data{{"user_data", AsText({{"user_id", userId}})}}}});
}

void EventsTracker::ReportAccountDeleteRequested(std::string_view userId) {
  Analyse("Sw_ACCOUNT_DELETE_REQUESTED", {{"sw_user_id", std::string(userId)}});
  // The event name is the same as for a finished deletion; only the message tells the request from
  // the deletion itself.
  Publish("debug_event", {{"message", "AccountDeleteRequested"},
                          {"additional_data", Data{{"user_data", AsText({{"user_id", userId}})}}}});
}

// Analytics gets the name of the tutorial as it came, the publisher gets it through
// ToAnalyticsParam. It is added to the item facts, so both travel in the same additional_data.
void EventsTracker::ReportTutorialStepCompleted(std::string_view tutorial) {
  Analyse("SW_TUTORIAL", {{"sw_tutorial_type", std::string(tutorial)}});
  Data details = _situation.Get({Fact::items_data});
  details.emplace("tutorial_name", ToAnalyticsParam(tutorial));
  PublishMission("mission_step", _situation.GetMission(),
                 {.Score = _situation.GetAttempts(), .Details = std::move(details), .IsTutorial = true});
}

// ---- the shop

std::string FindProductKey(const data::ISheetDataProvider<PardelAnalyticsIAPKeyData>& keys, const std::string& id) {
  // A key may stand anywhere in the id: "gems" fits "shop_gems_100", which is then reported as
  // "gems". Empty keys are passed over because find gives position 0 for them, and they would fit
  // every id. If both "pack" and "pack_big" fit, the row that comes first wins, so the order of
  // rows matters.
  for (auto& [_, row] : keys.GetSheetData())
    if (!row.Key.empty() && id.find(row.Key) != std::string::npos) return row.Key;
  return id;
}

void EventsTracker::ReportShopOpen(ShopPlacement placement) {
  // The name of the enumerator itself is sent, so renaming a ShopPlacement value changes the
  // reported shop.
  Publish("shop_entered", {{"shop_name", EnumName(placement)},
                           {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data})}});
}

void EventsTracker::OnExchange(const currencies::ExchangeResult& exchange) {
  // Only the first thing spent decides whether this is a ticket exchange. With nothing spent the
  // pointer is null, the cast gives null too, and the exchange is reported under its own purchase
  // name.
  const auto* paid = exchange.Spend.empty() ? nullptr : exchange.Spend.front().get();
  const auto* tickets = dynamic_cast<const data::RewardTickets*>(paid);
  if (!tickets)
    ReportExchange(exchange.PurchaseName, exchange.Receive, exchange.Spend);
  else if (!exchange.Receive.empty())  // an event reports itself which levels they open
    ReportExchange(fmt::format("ticket_{}", EnumName(tickets->TicketType)), exchange.Receive, exchange.Spend);
}

void EventsTracker::ReportExchange(std::string_view purchaseName, const data::Rewards& received,
                                   const data::Rewards& spent) {
  // Each side may turn out to have no product. One missing side is sent as empty data; if both are
  // missing, a debug event with the purchase name takes the place of the economy event, so the
  // exchange still leaves a trace.
  const auto get = TryMakeProduct(received), pay = TryMakeProduct(spent);
  if (!get && !pay)
    return Publish("debug_event", {{"message", "Economy event ignored due to empty spend and received products"},
                                   {"additional_data", Data{{"purchase_name", purchaseName}}}});
  Publish("economy_event",
          {{"purchase_name", purchaseName},
           {"spent_product", pay.value_or(Data())},
           {"received_product", get.value_or(Data())},
           {"purchase_location", "General"},
           {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data, Fact::quests_data})}});
}

void EventsTracker::ReportIAP(const data::GameProduct& product, const StoreProduct& bought,
                              const level::EpisodeSettings* episode, int count) {
  // A purchase may come without an episode, and an episode may have no reported season number.
  // Both end in the place "shop".
  const auto season = episode ? TryGetReportedSeasonNumber(episode->SeasonID) : std::nullopt;
  // Season 3 and episode 12 give "3_12". The episode is read only when there is a season number,
  // and that exists only when the episode isn't null.
  std::string place = season ? fmt::format("{}_{}", *season, episode->EpisodeNumber) : "shop";
  // Either no-ads offer sets the flag when it starts and clears it when it is abandoned. With the
  // flag set, "3_12" becomes "3_12_offer" and "shop" becomes "shop_offer", in the publisher's
  // event and in those for analytics alike.
  if (_isNoAdsOfferOpen) place += "_offer";

  // The publisher gets the price the store charged, in the store's currency. The cast to double
  // comes before the division, so 499 cents give 4.99 and not 4.
  Publish("in_app_purchase", {{"purchase_name", bought.id},
                              {"spent_product", MakePrice(bought.currencyCode, double(bought.priceInCents) / 100)},
                              {"received_product", TryMakeProduct(product.Rewards).value_or(Data())},
                              {"purchase_location", place},
                              {"product_id", FindProductKey(_productKeys, bought.id)},
                              {"transaction_id", bought.transactionId},
                              {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data})}});

  // Taken once and used in both events below, so that they agree. One decimal is kept: 75.28
  // seconds become "75.3".
  const Text time{"sw_user_time", fmt::format("{:.1f}", _time->GetSecondsPassedInGame())};
  Analyse("SW_IAP", {{"sw_level_id", place}, {"sw_iap_name", product.Id}, GetDay(), time});
  // Only the first three purchases have an event of their own. A count of 2 sends SW_IAP and then
  // SW_PAID_2; a count of 0 or 4 sends SW_IAP alone. The price here is the product's own price in
  // dollars, not the store's.
  if (count >= 1 && count <= 3)
    Analyse(fmt::format("SW_PAID_{}", count), {{"sw_level_id", place},
                                               GetDay(),
                                               time,
                                               {"sw_iap_name", product.Id},
                                               {"sw_iap_price", ToPrice(product.PriceUSD)}});
}

// Only analytics hears of this. The place is the episode as text, not the season and episode pair
// that ReportIAP builds.
void EventsTracker::ReportOfferWindowClosed(std::string_view storeProductId, double priceUsd,
                                            const level::EpisodeSettings& episode, bool isBought) {
  Analyse("SW_OFFER", {{"sw_level_id", episode.ToString()},
                       GetDay(),
                       {"sw_iap_name", std::string(storeProductId)},
                       {"sw_iap_price", ToPrice(priceUsd)},
                       {"sw_offer_status", isBought ? "accepted" : "declined"}});
}

void EventsTracker::ReportDailyRewardClaimed(const data::Rewards& rewards) {
  constexpr std::string_view kName = "daily_reward";
  auto reward = TryMakeReward(rewards, kName);
  if (!reward) reward = MakeNoReward(kName, "error");
  Publish("item_collected",
          {{"reward", *reward}, {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data})}});
}

// ---- offers

void EventsTracker::TrackOfferStarted(std::string_view offerId, int step) {
  // A step of 0 means that there is none, and additional_data stays empty; a step of 2 is sent as
  // live_ops_data with step 2. There is no score yet, so that key is left out.
  PublishMission("mission_started", LiveOps(offerId),
                 {.Attempt = 1, .Details = step ? LiveOpsData({{"step", step}}) : Data()});
}

void EventsTracker::TrackOfferStep(std::string_view offerId, int step) {
  // Unlike at the start, a step of 0 is sent here like any other number.
  PublishMission("mission_step", LiveOps(offerId),
                 {.Score = 0, .Attempt = 1, .Details = LiveOpsData({{"step", step}})});
}

void EventsTracker::TrackOfferCompleted(std::string_view offerId, std::string_view transactionId) {
  // The transaction id ties the end of the offer to the purchase, as ReportIAP sends an id under
  // the same key.
  PublishMission("mission_completed", LiveOps(offerId),
                 {.Score = 0, .Attempt = 1, .Details = LiveOpsData({{"transaction_id", transactionId}})});
}

void EventsTracker::TrackOfferAbandoned(std::string_view offerId) {
  // No details are given, so additional_data goes out empty.
  PublishMission("mission_abandoned", LiveOps(offerId), {.Score = 0, .Attempt = 1});
}

namespace {

// The names are sent as they are spelled here, and the start, end and abandonment of an offer
// share them. A changed letter would make it a different mission for the publisher.
const Mission kNoAdsOffer{"live_ops", "tlo_no_ads", "1"}, kTripleOffer{"live_ops", "tripple_no_ads_offer", "1"};

// The source is always there, while the product gets its own group and only if its id isn't empty.
// The triple offer uses the default when it starts and when it is abandoned, so no tlo_data goes
// out then.
Data FromPopup(std::string_view productId = {}) {
  Data details{{"live_ops_data", Data{{kFromPopup.first, kFromPopup.second}}}};
  if (!productId.empty()) details.emplace("tlo_data", Data{{"store_product_id", productId}});
  return details;
}

}  // namespace

void EventsTracker::TrackNoAdsOfferStarted(int showCount, std::string_view storeProductId) {
  // From here on ReportIAP adds "_offer" to the place. How often the offer has been shown serves
  // as the attempt.
  _isNoAdsOfferOpen = true;
  PublishMission("mission_started", kNoAdsOffer, {.Attempt = showCount, .Details = FromPopup(storeProductId)});
}

void EventsTracker::TrackNoAdsOfferAbandoned(int showCount, std::string_view storeProductId) {
  // A purchase reported after this has its plain place again, so one made in the offer must be
  // reported before it.
  _isNoAdsOfferOpen = false;
  PublishMission("mission_abandoned", kNoAdsOffer,
                 {.Score = 0, .Attempt = showCount, .Details = FromPopup(storeProductId)});
}

void EventsTracker::TrackNoAdsOfferCompleted(int showCount, std::string_view storeProductId) {
  PublishMission("mission_completed", kNoAdsOffer,
                 {.Score = 0, .Attempt = showCount, .Details = FromPopup(storeProductId)});
}

void EventsTracker::TrackNoAdsTripleOfferStarted(int showCount) {
  // Both offers share this one flag, so abandoning either clears it for the other as well.
  _isNoAdsOfferOpen = true;
  PublishMission("mission_started", kTripleOffer, {.Attempt = showCount, .Details = FromPopup()});
}

void EventsTracker::TrackNoAdsTripleOfferAbandoned(int showCount) {
  _isNoAdsOfferOpen = false;
  PublishMission("mission_abandoned", kTripleOffer, {.Score = 0, .Attempt = showCount, .Details = FromPopup()});
}

void EventsTracker::TrackNoAdsTripleOfferCompleted(int showCount, std::string_view storeProductId) {
  // By now one product has been bought, so its id goes along, which the start and the abandonment
  // of this offer don't have.
  PublishMission("mission_completed", kTripleOffer,
                 {.Score = 0, .Attempt = showCount, .Details = FromPopup(storeProductId)});
}

// ---- ads

void EventsTracker::ReportRVShow(const level::EpisodeSettings&, const ads::RewardedAdReason& reason) {
  // Only the publisher hears that a video is shown; analytics and the attribution service wait for
  // ReportRVWatched. The episode isn't used, hence the parameter without a name.
  Publish("rewarded_video_shown", {{"placement", EnumName(reason.Context)},
                                   {"network", "unknown"},
                                   {"additional_data", _situation.Get({Fact::mission_data, Fact::items_data})}});
}

void EventsTracker::ReportRVWatched(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) {
  const std::string place = reason.GetId();
  Analyse("SW_REWARDED", {{"sw_level_id", episode.ToString()}, {"sw_rv_place", place}, GetDay()});
  _attribution.Track("SW_REWARDED", {.callbackParameters = Data{{"sw_rv_place", place}}});
  // The total is read here, not raised, so it has to include this video before the call.
  // Milestones fall on 3, 5, 10, 15 and 20: a total of 4 or 25 sends none, and a second call at
  // the same total sends the milestone again.
  const int watched = _ads.GetData().RewardedVideosProgress.TotalWatched;
  if (watched == 3 || (watched >= 5 && watched <= 20 && watched % 5 == 0))
    TrackMilestone(fmt::format("watch_rewarded_{}", watched));
  Data arguments{{"placement", EnumName(reason.Context)}};
  // Without a reward that can be reported the key is left out, and the event still goes.
  if (auto reward = TryMakeReward(reason.Rewards)) arguments.emplace("reward", *std::move(reward));
  arguments.emplace("additional_data", _situation.Get({Fact::mission_data, Fact::items_data}));
  Publish("rewarded_video_collected", arguments);
}

void EventsTracker::ReportInterShow(std::string_view network) {
  Publish("interstitial_shown", {{"placement", "gameplay"}, {"network", network}});
}

void EventsTracker::ReportInterWatched(const level::EpisodeSettings& episode) {
  Analyse("SW_INTERSTITIAL", {{"sw_level_id", episode.ToString()}, GetDay()});
  // This one goes out for each ad watched, the numbered one only at 5, 10 and so on up to 30. At
  // 10 both are sent, at 35 only this one.
  TrackMilestone("watch_interstitial");
  const int shown = _ads.GetData().InterstitialAdsShownTimes;
  if (shown >= 5 && shown <= 30 && shown % 5 == 0) TrackMilestone(fmt::format("watch_interstitial_{}", shown));
}

// ---- daily levels

namespace {

// Bundle "7" and level 3 give the mission daily, "level_7", "3". TrackDailyLevelClaimReward builds
// the same by hand, so a change here has to be made there too, or the claims would belong to
// another mission.
Mission ToMission(const DailyLevelMission& mission) {
  return {"daily", "level_" + mission.BundleID, std::to_string(mission.LevelNumber)};
}

// Takes the details by value and hands them back, so it can wrap facts from the situation and be
// wrapped in WithSeconds in turn.
Data WithItems(Data details, const DailyLevelMission& mission) {
  details.emplace("total_items", mission.TotalItems);
  details.emplace("collected_items", mission.CollectedItems);
  return details;
}

}  // namespace

void EventsTracker::TrackDailyLevelLaunch(const DailyLevelMission& mission) {
  // Among the daily reports only the launch tells the situation of the bundle, and it does so
  // before the event is built. The others take the bundle from the mission they are given.
  _situation.SetDailyBundle(mission.BundleID);
  PublishMission("mission_started", ToMission(mission),
                 {.Attempt = mission.Attempt, .Details = WithItems({}, mission)});
}

void EventsTracker::TrackDailyLevelStep(const DailyLevelMission& mission, std::string_view reviveOption) {
  Data details = WithItems({}, mission);
  // An empty option means that none was used, and the key is left out.
  if (!reviveOption.empty()) details.emplace("revive_option", reviveOption);
  PublishMission("mission_step", ToMission(mission),
                 {.Score = 0, .Attempt = mission.Attempt, .Details = std::move(details)});
}

// A failure carries the boosters, as the other two endings do, but not the seconds on the level,
// which it isn't given.
void EventsTracker::TrackDailyLevelFailed(const DailyLevelMission& mission) {
  PublishMission(
      "mission_failed", ToMission(mission),
      {.Score = 0, .Attempt = mission.Attempt, .Details = WithItems(_situation.Get({Fact::boosters_data}), mission)});
}

void EventsTracker::TrackDailyLevelAbandoned(const DailyLevelMission& mission, int secondsOnLevel) {
  Data details = WithSeconds(WithItems(_situation.Get({Fact::boosters_data}), mission), secondsOnLevel);
  PublishMission("mission_abandoned", ToMission(mission),
                 {.Score = 0, .Attempt = mission.Attempt, .Details = std::move(details)});
}

void EventsTracker::TrackDailyLevelCompleted(const DailyLevelMission& mission, int secondsOnLevel) {
  Data details = WithSeconds(WithItems(_situation.Get({Fact::boosters_data}), mission), secondsOnLevel);
  PublishMission("mission_completed", ToMission(mission),
                 {.Score = 0, .Attempt = mission.Attempt, .Details = std::move(details)});
}

void EventsTracker::TrackDailyLevelClaimReward(std::string_view bundleId, int levelNumber, const data::Rewards& rewards,
                                               int rewardIndex, bool isLastReward) {
  // Each reward claimed is a step of the level's mission, and the last one completes it. The index
  // is sent as text in a group of its own: 2 becomes reward_index with value "2". A reward that
  // can't be made is left out.
  PublishMission(isLastReward ? "mission_completed" : "mission_step",
                 {"daily", fmt::format("level_{}", bundleId), std::to_string(levelNumber)},
                 {.Attempt = 0,
                  .Details = {{"reward_index", Data{{"value", std::to_string(rewardIndex)}}}},
                  .Reward = TryMakeReward(rewards)});
}

// ---- live events

namespace {

// Event "fair", episode 4 and occurrence 2 give the mission "fair_4" with the id "2". The type of
// the argument chooses between this and the daily overload.
Mission ToMission(const EventMission& mission) {
  return LiveOps(fmt::format("{}_{}", mission.EventID, mission.Episode), std::to_string(mission.Occurrence));
}

// The episode has no part in the name, so steps earned in different episodes of one occurrence
// count towards the same pass.
Mission ToPass(std::string_view eventId, int occurrence) {
  return LiveOps(fmt::format("{}_pass", eventId), std::to_string(occurrence));
}

Data MakePassData(std::string_view eventId, int stage, bool hasPass) {
  return LiveOpsData({{"event_id", eventId}, {"step", stage}, {"has_premium", hasPass}});
}

// The event data is written as JSON text next to the facts, which stay as they are.
Data WithEvent(Data details, const Data& event) {
  details.emplace("live_ops_data", AsText(event));
  return details;
}

}  // namespace

// Entering an event or launching its episode is reported as an interaction and opens no mission;
// that happens in TrackEventEpisodeStart.
void EventsTracker::TrackEventEnter(std::string_view eventId) {
  Publish("ui_interaction", {{"action", "enter_event"}, {"name", eventId}});
}

void EventsTracker::TrackEventEpisodeLaunch(std::string_view eventId) {
  Publish("ui_interaction", {{"action", "launch_event"}, {"name", eventId}});
}

void EventsTracker::TrackEventEpisodeStart(const EventMission& mission) {
  PublishMission("mission_started", ToMission(mission),
                 {.Attempt = mission.Attempt,
                  .Details = WithEvent(_situation.Get({Fact::boosters_data, Fact::booster_balance_data}),
                                       {{"event_id", mission.EventID}})});
}

void EventsTracker::TrackEventEpisodeAbandoned(const EventMission& mission) {
  PublishMission("mission_abandoned", ToMission(mission),
                 {.Score = 0,
                  .Attempt = mission.Attempt,
                  .Details = WithEvent(_situation.Get({Fact::boosters_data, Fact::booster_balance_data}),
                                       {{"event_id", mission.EventID}})});
}

void EventsTracker::TrackEventEpisodeComplete(const EventMission& mission, const EventMissionResult& result) {
  Data event{{"event_id", mission.EventID},        {"score_earned", result.ScoreEarned},
             {"found_items", result.FoundItems},   {"total_items", result.TotalItems},
             {"reward_stage", result.RewardStage}, {"spend_seconds", result.SpendSeconds}};
  // Sent only when it holds true. Otherwise the key is missing, not false.
  if (result.ChallengeCompleted) event.emplace("challenge_completed", result.ChallengeCompleted);
  // The score goes out twice, as the mission's user_score and as score_earned inside the event
  // text.
  PublishMission("mission_completed", ToMission(mission),
                 {.Score = result.ScoreEarned,
                  .Attempt = mission.Attempt,
                  .Details = WithEvent(_situation.Get({Fact::boosters_data, Fact::booster_balance_data}), event)});
}

void EventsTracker::TrackEventPassStart(std::string_view eventId, bool hasPass) {
  PublishMission("mission_started", ToPass(eventId, 0), {.Attempt = 0, .Details = MakePassData(eventId, 0, hasPass)});
}

void EventsTracker::TrackEventPassStep(const EventMission& mission, int stage, int score, bool hasPass,
                                       const data::Rewards& rewards) {
  // No attempt is set, so the key is missing from the steps and the completion of a pass. The two
  // differ only in the name of the event.
  PublishMission(
      "mission_step", ToPass(mission.EventID, mission.Occurrence),
      {.Score = score, .Details = MakePassData(mission.EventID, stage, hasPass), .Reward = TryMakeReward(rewards)});
}

void EventsTracker::TrackEventPassCompleted(const EventMission& mission, int stage, int score, bool hasPass,
                                            const data::Rewards& rewards) {
  PublishMission(
      "mission_completed", ToPass(mission.EventID, mission.Occurrence),
      {.Score = score, .Details = MakePassData(mission.EventID, stage, hasPass), .Reward = TryMakeReward(rewards)});
}

// ---- the map

void EventsTracker::ReportJourneyStarted() {
  // The history begins the visit before its seconds are asked for below. The number it returns
  // lets the first region be reported on the first visit alone, and only if the situation calls
  // the journey new.
  const int visits = _history.BeginJourney();
  PublishMission("mission_started", _situation.GetMission(),
                 {.Attempt = _situation.GetAttempts(),
                  .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::ability_balance_data}),
                                         _history.GetJourneySeconds())});
  // Nobody unlocks the first region.
  if (visits == 1 && _situation.IsJourneyNew()) ReportJourneyRegionUnlocked(_situation.GetRegion());
}

// Called both from outside and for every tenth item found. It sends no attempt, unlike the start
// and the end of the journey.
void EventsTracker::ReportJourneyStep() {
  PublishMission("mission_step", _situation.GetMission(),
                 {.Score = 0,
                  .Details = _situation.Get(
                      {Fact::items_data, Fact::quests_data, Fact::ability_data, Fact::ability_balance_data})});
}

void EventsTracker::ReportJourneyAbandoned() {
  // The history closes the visit before its seconds are read for the event. The score is the
  // number of objects found in all, where a step sends 0.
  _history.EndJourney();
  PublishMission(
      "mission_abandoned", _situation.GetMission(),
      {.Score = GetFound(),
       .Attempt = _situation.GetAttempts(),
       .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::boosters_data, Fact::ability_balance_data}),
                              _history.GetJourneySeconds())});
}

void EventsTracker::ReportJourneyRegionUnlocked(std::string_view regionId) {
  // Each region is a mission of its own beside the journey: it has the journey's type, the shared
  // name "journey_progression" and the region as its id. ReportJourneyRegionCompleted must use the
  // same three, or the start would have no matching end.
  PublishMission("mission_started", {_situation.GetMission().Type, "journey_progression", std::string(regionId)},
                 {.Attempt = _situation.GetAttempts(),
                  .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::ability_balance_data}),
                                         _history.GetJourneySeconds())});
}

void EventsTracker::ReportJourneyRegionCompleted(std::string_view regionId) {
  PublishMission(
      "mission_completed", {_situation.GetMission().Type, "journey_progression", std::string(regionId)},
      {.Score = 0,
       .Attempt = _situation.GetAttempts(),
       .Details = WithSeconds(_situation.Get({Fact::items_data, Fact::ability_data, Fact::ability_balance_data}),
                              _history.GetJourneySeconds())});
}

void EventsTracker::ReportAbilityUsed(journey::AbilityType ability) {
  // The use is entered in the history, under the current region, before the facts for the event
  // are gathered.
  _history.OnAbilityUsed(_situation.GetRegion(), ability);
  const Mission mission = _situation.GetMission();
  // Built without PublishMission, as this event names the mission by id and type only and has
  // neither a score nor a tutorial mark.
  Publish("power_up_used",
          {{"mission_id", mission.Id},
           {"mission_type", mission.Type},
           {"attempt", 0},
           {"power_up_name", ToAnalyticsParam(EnumName(ability))},
           {"additional_data", _situation.Get({Fact::items_data, Fact::quests_data, Fact::ability_balance_data})}});
}

// ---- collections

void EventsTracker::TrackCollectionItemFound(std::string_view collectionId, int foundCount) {
  // The first item starts the collection and has no score; from the second on each is a step with
  // score 0. The count goes out as text, "3" for the third, as TrackCollectionCharge puts the word
  // "charged" under the same key.
  const bool isFirst = foundCount == 1;
  PublishMission(isFirst ? "mission_started" : "mission_step", {"collection", std::string(collectionId), "1"},
                 {.Score = isFirst ? std::nullopt : std::optional(0),
                  .Attempt = 1,
                  .Details = LiveOpsData({{"step", std::to_string(foundCount)}})});
}

void EventsTracker::TrackCollectionCharge(std::string_view collectionId) {
  PublishMission("mission_step", {"collection", std::string(collectionId), "1"},
                 {.Score = 0, .Attempt = 1, .Details = LiveOpsData({{"step", "charged"}})});
}

void EventsTracker::TrackCollectionCompleted(std::string_view collectionId, CollectionActivationStatus status,
                                             const data::Rewards& rewards) {
  auto reward = TryMakeReward(rewards);
  if (!reward) reward = MakeNoReward("error_collection_rewards", collectionId);
  PublishMission("mission_completed", {"collection", std::string(collectionId), "1"},
                 {.Score = 0,
                  .Attempt = 1,
                  .Details = LiveOpsData({{"activation", EnumName(status)}}),
                  .Reward = std::move(reward)});
}

}  // namespace game::analytics
