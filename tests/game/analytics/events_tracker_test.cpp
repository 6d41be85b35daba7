#include "game/analytics/tracker/events_tracker.hpp"

#include <fstream>
#include <gtest/gtest.h>
#include <regex>
#include <set>

#include "services/store/store.hpp"
#include "tests/game/analytics/found_vase.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/temporary_folder.hpp"
#include "tests/support/unheard_services.hpp"

namespace game::analytics {
namespace {

using level::GameModeType;

/// What has arrived at the services, unless they fail.
struct Arrivals {
  void Add(std::string_view service, std::string_view event, const Data& details) {
    if (fail) throw std::runtime_error("no service today");
    text += fmt::format("  {} {} {}\n", service, event, WriteJson(Json(details)));
  }
  std::string text;
  bool fail = false;
};

struct Ear final : UnheardServices {
  Ear(std::string_view name, Arrivals& arrivals) : name(name), arrivals(arrivals) {}
  void Track(std::string_view event, const Data& details) override { arrivals.Add(name, event, details); }
  void Track(const AttributionEvent& event) override {
    arrivals.Add(name, event.token, {{"callback", event.callbackParameters}, {"partner", event.partnerParameters}});
  }
  std::string_view name;
  Arrivals& arrivals;
};

struct Place final : Implements<core::ICurrentGameStateProvider, journey::INextRegionProvider,
                                player_data::IUserProgressProvider, core::IGameTimeService> {
  TypeKey GetCurrentGameState() const override { return isOnMap ? KeyOf<core::ILoadJourneySceneState>() : nullptr; }
  TypeKey GetFutureGameState() const override { return GetCurrentGameState(); }
  std::string GetLastOpenedRegionID() const override { return "region_0"; }
  std::string GetNextRegionID() const override { return "region_1"; }
  bool IsNextRegionInGame() const override { return true; }
  int GetTotalFoundObjectsCount() const override { return 5; }
  int GetTotalObjectCount(std::string_view, int) const override { return 19; }
  double GetSecondsPassedInGame() const override { return 61.26; }
  bool isOnMap = false;
};

const level::EpisodeSettings kLevel(GameModeType::Classic, "countryside", 3);
const DailyLevelMission kDaily{"spring", 2, 1, 10, 4};
const EventMission kEvent{"WinterFair", 4, 1, 2};
const data::Rewards kCoins{std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 50)};
const data::Rewards kLenses{std::make_shared<data::RewardBooster>(boosters::BoosterType::Search, 3)};
const ads::RewardedAdReason kWheel{ads::RewardedAdContext::wof, kLenses};

struct Market final : Implements<currencies::IRewardExchanger> {
  bool CanSpend(const data::IReward&) const override { return true; }
  bool Exchange(const data::Rewards& payments, const data::Rewards& rewards, std::string purchaseName) override {
    exchanged.Emit({payments, rewards, std::move(purchaseName)});
    return true;
  }
  const Signal<currencies::ExchangeResult>& OnExchange() const override { return exchanged; }
  Signal<currencies::ExchangeResult> exchanged;
};

struct TrackerStage {
  TrackerStage() : data(folder.GetPath()), preferences(data) {
    BindBystanders(project);
    project.BindInstance(broker).Self();
    project.BindInstance(clock).Interfaces();
    project.BindInstance(preferences).Self();
    project.BindInstance(analytics).As<IAnalytics>();
    project.BindInstance(publisher).As<IPublisher>();
    project.BindInstance(attribution).As<IAttribution>();
    project.BindInstance(place).Interfaces();
    project.BindInstance(market).Interfaces();
    seasons.seasons[0].LocalizationKey = "season_countryside";
    project.BindInstance(seasons).Interfaces();
    project.BindInstance(tokens).Interfaces();
    project.BindInstance(keys).Interfaces();
    project.BindInstance(items).Interfaces();
    project.BindInstance(flag).Interfaces();
    project.BindInstance(meta).Interfaces();
    project.BindInstance(classic).Interfaces();
    project.BindInstance(ads).Interfaces();
    project.BindInstance(journey).Interfaces();
    project.BindInstance(boosters).Interfaces();
    project.BindInstance(abilities).Interfaces();
    project.Bind<MissionHistory>().Interfaces().Self();
    project.Bind<Situation>().Self();
    project.Bind<AttributionEvents>().Self();
    project.Bind<EventsTracker>().Self();
    for (auto key : {"items_found_5", "level_complete", "SW_REWARDED", "Chapter_Complete"})
      tokens.Add({key, fmt::format("local_{}", key)});
    keys.rows["0"].Key = "pack";
    meta.data.FirstEnterGameTime = core::ManualClock().GetLocalTime().AddDays(-3).ToUnixSeconds();
    classic.data.SeasonsProgress.Seasons[0].RecentEpisodeSettings.EpisodeNumber = 4;
    ads.data.RewardedVideosProgress.TotalWatched = 3;
    ads.data.InterstitialAdsShownTimes = 5;
    boosters.data.TryChangeAmount(boosters::BoosterType::Search, 2);
    GetHistory().IncrementAttempts(kLevel);
    GetHistory().SetLastLaunchedMission(kLevel);
  }

  MissionHistory& GetHistory() { return project.Get<MissionHistory>(); }
  EventsTracker& GetTracker() { return project.Get<EventsTracker>(); }

  TemporaryFolder folder;
  DataFolder data;
  Preferences preferences;
  MessageBroker broker;
  core::ManualClock clock;
  Arrivals arrivals;
  Ear analytics{"analytics", arrivals}, publisher{"publisher", arrivals}, attribution{"attribution", arrivals};
  Place place;
  Market market;
  level::TestSeasons seasons;
  Table<AttributionTokensData> tokens;
  Table<PardelAnalyticsIAPKeyData> keys;
  Remote<data::ItemsProgressEventsRemoteModel> items;
  Remote<AttributionEventTrackerFlag> flag;
  Saved<player_data::MetaUserModel> meta;
  Saved<player_data::ClassicModeProgress> classic;
  Saved<ads::AdsUserModel> ads;
  Saved<journey::JourneyModeProgress> journey;
  Saved<Situation::Boosters> boosters;
  Saved<Situation::Abilities> abilities;
  Container project;
};

struct Fact {
  std::string_view operation;
  void (*report)(EventsTracker& tracker);
  bool isOnMap = false;
};

constexpr Fact kFacts[]{
    {"ReportAccountDeleted", [](auto& t) { t.ReportAccountDeleted("me"); }},
    {"ReportAccountDeleteRequested", [](auto& t) { t.ReportAccountDeleteRequested("me"); }},
    {"ReportTutorialStepCompleted", [](auto& t) { t.ReportTutorialStepCompleted("First Find"); }},
    {"ReportDevLogin", [](auto& t) { t.ReportDevLogin(); }},
    {"ReportDevLogout", [](auto& t) { t.ReportDevLogout(); }},
    {"ReportEpisodeStarted", [](auto& t) { t.ReportEpisodeStarted(kLevel); }},
    {"ReportEpisodeCompleted", [](auto& t) { t.ReportEpisodeCompleted(kLevel); }},
    {"ReportEpisodeAbandoned", [](auto& t) { t.ReportEpisodeAbandoned(kLevel); }},
    {"ReportInternalLocationAbandoned", [](auto& t) { t.ReportInternalLocationAbandoned(kLevel); }},
    {"ReportItemFound", [](auto& t) { t.ReportItemFound(kLevel, FoundVase(), 2.01, true, 10); }},
    {"ReportBoosterUsed", [](auto& t) { t.ReportBoosterUsed(kLevel, "hint"); }},
    {"ReportSeasonUnlocked", [](auto& t) { t.ReportSeasonUnlocked("nowhere"); }},
    {"ReportSeasonCompletedWhenNextUnlocked", [](auto& t) { t.ReportSeasonCompletedWhenNextUnlocked("countryside"); }},
    {"ReportAllUniqueEpisodesInSeasonCompleted",
     [](auto& t) { t.ReportAllUniqueEpisodesInSeasonCompleted("countryside"); }},
    {"TrackObjectProducedEmpty", [](auto& t) { t.TrackObjectProducedEmpty("basket", {1.5f, -2}); }},
    {"TrackAllObjectsProducerEmpty", [](auto& t) { t.TrackAllObjectsProducerEmpty(); }},
    {"TrackInternalLocationSolved", [](auto& t) { t.TrackInternalLocationSolved("lock"); }},
    {"ReportShopOpen", [](auto& t) { t.ReportShopOpen(ShopPlacement::level_shop); }},
    {"ReportExchange", [](auto& t) { t.ReportExchange("lenses", kLenses, kCoins); }},
    {"ReportIAP",
     [](auto& t) {
       const StoreProduct bought{
           .id = "sw_pack_1", .receipt = "secret", .transactionId = "t1", .currencyCode = "EUR", .priceInCents = 549};
       t.ReportIAP({.Id = "sw_pack_1", .PriceUSD = 4.99, .Rewards = kLenses}, bought, &kLevel, 1);
     }},
    {"ReportOfferWindowClosed", [](auto& t) { t.ReportOfferWindowClosed("sw_chest", 1.99, kLevel, false); }},
    {"TrackNoAdsOfferStarted", [](auto& t) { t.TrackNoAdsOfferStarted(2, "sw_no_ads"); }},
    {"TrackNoAdsOfferAbandoned", [](auto& t) { t.TrackNoAdsOfferAbandoned(2, "sw_no_ads"); }},
    {"TrackNoAdsOfferCompleted", [](auto& t) { t.TrackNoAdsOfferCompleted(2, "sw_no_ads"); }},
    {"TrackNoAdsTripleOfferStarted", [](auto& t) { t.TrackNoAdsTripleOfferStarted(3); }},
    {"TrackNoAdsTripleOfferAbandoned", [](auto& t) { t.TrackNoAdsTripleOfferAbandoned(3); }},
    {"TrackNoAdsTripleOfferCompleted", [](auto& t) { t.TrackNoAdsTripleOfferCompleted(3, "sw_no_ads"); }},
    {"ReportDailyRewardClaimed", [](auto& t) { t.ReportDailyRewardClaimed(kCoins); }},
    {"TrackOfferStarted", [](auto& t) { t.TrackOfferStarted("picnic", 1); }},
    {"TrackOfferStep", [](auto& t) { t.TrackOfferStep("picnic", 3); }},
    {"TrackOfferCompleted", [](auto& t) { t.TrackOfferCompleted("picnic", "t2"); }},
    {"TrackOfferAbandoned", [](auto& t) { t.TrackOfferAbandoned("picnic"); }},
    {"TrackDailyLevelLaunch", [](auto& t) { t.TrackDailyLevelLaunch(kDaily); }},
    {"TrackDailyLevelStep", [](auto& t) { t.TrackDailyLevelStep(kDaily, "Rewarded_Video"); }},
    {"TrackDailyLevelFailed", [](auto& t) { t.TrackDailyLevelFailed(kDaily); }},
    {"TrackDailyLevelAbandoned", [](auto& t) { t.TrackDailyLevelAbandoned(kDaily, 20); }},
    {"TrackDailyLevelCompleted", [](auto& t) { t.TrackDailyLevelCompleted(kDaily, 30); }},
    {"TrackDailyLevelClaimReward", [](auto& t) { t.TrackDailyLevelClaimReward("spring", 2, kCoins, 1, true); }},
    {"TrackEventEnter", [](auto& t) { t.TrackEventEnter("WinterFair"); }},
    {"TrackEventEpisodeLaunch", [](auto& t) { t.TrackEventEpisodeLaunch("WinterFair"); }},
    {"TrackEventEpisodeStart", [](auto& t) { t.TrackEventEpisodeStart(kEvent); }},
    {"TrackEventEpisodeAbandoned", [](auto& t) { t.TrackEventEpisodeAbandoned(kEvent); }},
    {"TrackEventEpisodeComplete", [](auto& t) { t.TrackEventEpisodeComplete(kEvent, {120, 9, 10, 45, 2, 3}); }},
    {"TrackEventPassStart", [](auto& t) { t.TrackEventPassStart("WinterFair", false); }},
    {"TrackEventPassStep", [](auto& t) { t.TrackEventPassStep(kEvent, 2, 120, true, kCoins); }},
    {"TrackEventPassCompleted", [](auto& t) { t.TrackEventPassCompleted(kEvent, 9, 120, true, kCoins); }},
    {"ReportRVShow", [](auto& t) { t.ReportRVShow(kLevel, kWheel); }},
    {"ReportRVWatched", [](auto& t) { t.ReportRVWatched(kLevel, kWheel); }},
    {"ReportInterShow", [](auto& t) { t.ReportInterShow("village"); }},
    {"ReportInterWatched", [](auto& t) { t.ReportInterWatched(kLevel); }},
    {"ReportJourneyStarted", [](auto& t) { t.ReportJourneyStarted(); }, true},
    {"ReportJourneyStep", [](auto& t) { t.ReportJourneyStep(); }, true},
    {"ReportAbilityUsed", [](auto& t) { t.ReportAbilityUsed(journey::AbilityType::Staff); }, true},
    {"ReportJourneyRegionCompleted", [](auto& t) { t.ReportJourneyRegionCompleted("region_0"); }, true},
    {"ReportJourneyRegionUnlocked", [](auto& t) { t.ReportJourneyRegionUnlocked("region_1"); }, true},
    {"ReportJourneyAbandoned", [](auto& t) { t.ReportJourneyAbandoned(); }, true},
    {"TrackCollectionItemFound", [](auto& t) { t.TrackCollectionItemFound("cups", 1); }},
    {"TrackCollectionCharge", [](auto& t) { t.TrackCollectionCharge("cups"); }},
    {"TrackCollectionCompleted",
     [](auto& t) { t.TrackCollectionCompleted("cups", CollectionActivationStatus::free, {}); }},
};

std::string ReadAll(const std::string& path) {
  std::ifstream file(path);
  return {std::istreambuf_iterator(file), {}};
}

TEST(EventsTracker, TellsTheServicesOfEveryFact) {
  TrackerStage stage;
  for (auto& fact : kFacts) {
    stage.arrivals.text += fmt::format("{}\n", fact.operation);
    stage.place.isOnMap = fact.isOnMap;
    fact.report(stage.GetTracker());
  }
  const std::string expected = ReadAll("tests/game/analytics/reports.txt");
  if (stage.arrivals.text != expected) std::ofstream("build/reports.txt") << stage.arrivals.text;
  EXPECT_EQ(stage.arrivals.text, expected) << "What has arrived is in build/reports.txt";
}

TEST(EventsTracker, IsAskedForEveryFactThatThereIs) {
  std::string api;
  for (auto& file : std::filesystem::directory_iterator("game/analytics/api"))
    if (file.path().filename() != "mission_history.hpp") api += ReadAll(file.path());
  const std::regex operation(R"(virtual void (\w+)\()");
  for (std::sregex_iterator found(api.begin(), api.end(), operation), end; found != end; ++found)
    EXPECT_NE(std::ranges::find(kFacts, (*found)[1].str(), &Fact::operation), std::end(kFacts)) << (*found)[1];
}

TEST(EventsTracker, HearsOfEveryExchange) {
  TrackerStage stage;
  stage.GetTracker().Initialize();
  const data::Rewards ticket{std::make_shared<data::RewardTickets>(events::TicketsType::Snowball, 1)};
  const auto exchange = [&](const data::Rewards& payment, const data::Rewards& rewards) {
    stage.arrivals.text.clear();
    stage.market.Exchange(payment, rewards, "wheel");
    const std::regex name(R"re("purchase_name":"(\w*)")re");
    std::smatch found;
    return std::regex_search(stage.arrivals.text, found, name) ? found[1].str() : "";
  };
  EXPECT_EQ(exchange(kCoins, kLenses), "wheel");
  EXPECT_EQ(exchange(ticket, kLenses), "ticket_Snowball");
  EXPECT_EQ(exchange(ticket, {}), "") << "the event reports the level";
}

TEST(EventsTracker, CountsTensOfThingsFoundOnTheMap) {
  TrackerStage stage;
  stage.place.isOnMap = true;
  stage.GetTracker().Initialize();
  std::string steps;
  for (int i = 1; i <= 30; ++i) {
    stage.arrivals.text.clear();
    stage.broker.Publish(journey::MessageJourneyItemFound("vase"));
    if (!stage.arrivals.text.empty()) steps += fmt::format("{} ", i);
  }
  EXPECT_EQ(steps, "10 20 30 ");
}

TEST(EventsTracker, FailingServicesAreNotFelt) {
  CapturedLog log;
  TrackerStage stage;
  stage.arrivals.fail = true;
  for (auto& fact : kFacts) EXPECT_NO_THROW(fact.report(stage.GetTracker())) << fact.operation;
  EXPECT_FALSE(log.entries.empty());
}

TEST(EventsTracker, NamesEachKindOfProduct) {
  WholeGame game;
  auto& keys = game.project.Get<data::ISheetDataProvider<PardelAnalyticsIAPKeyData>>();
  std::set<std::string> unused;
  for (auto& [_, row] : keys.GetSheetData()) unused.insert(row.Key);
  for (auto* sheet : game.project.GetAll<data::IProductSheet>())
    for (auto* product : sheet->GetProducts()) {
      if (!data::IsPurchasableProduct(product->ProductId)) continue;
      const std::string key = FindProductKey(keys, product->ProductId);
      EXPECT_NE(key, product->ProductId) << "add its kind to PardelAnalyticsIAPKeyData";
      unused.erase(key);
    }
  EXPECT_TRUE(unused.empty()) << *unused.begin() << " comes too late, or is nobody's";
}

TEST(MissionHistory, OutlivesTheGame) {
  TrackerStage stage;
  auto& clock = stage.clock;
  const auto play = [&](MissionHistory& history, double seconds) {
    stage.broker.Publish(level::MessageEpisodeStarted(kLevel));
    history.OnBoosterUsed(kLevel, boosters::BoosterType::Magnet);
    clock.now = clock.now.AddSeconds(seconds);
    stage.broker.Publish(level::MessageEpisodeAbandoned(kLevel));
  };
  stage.GetHistory().Initialize();
  play(stage.GetHistory(), 150.9);
  play(stage.GetHistory(), -60);  // the clock was set back
  stage.GetHistory().Dispose();
  MissionHistory next(stage.broker, stage.preferences, clock);
  next.Initialize();
  play(next, 60);
  EXPECT_EQ(next.GetSeconds(kLevel), 210);
  EXPECT_EQ(next.GetAttempts(kLevel), 1);
  EXPECT_EQ(next.GetAttempts("countryside_3"), 1);
  EXPECT_EQ(next.GetLastMission(), kLevel);
  EXPECT_EQ(next.GetBoostersUsed(kLevel, boosters::BoosterType::Magnet), 3);
  next.IncrementAttempts(kLevel);
  EXPECT_EQ(next.GetAttemptsOnDay(kLevel), 2);
  clock.now = clock.now.AddDays(1);
  next.IncrementAttempts(kLevel);
  EXPECT_EQ(next.GetAttemptsOnDay(kLevel), 1);
  next.ForgetBoosters(kLevel);
  EXPECT_EQ(next.GetBoostersUsed(kLevel, boosters::BoosterType::Magnet), 0);

  // Won levels are forgotten, or each find would write more than the one before.
  for (int number = 100; number < 200; ++number) {
    const level::EpisodeSettings level{level::GameModeType::Classic, "countryside", number};
    next.IncrementAttempts(level);
    stage.broker.Publish(level::MessageEpisodeStarted(level));
    stage.broker.Publish(level::MessageEpisodeCompleted(level));
    EXPECT_EQ(next.GetAttempts(level), 1) << "reports still ask for it";
  }
  EXPECT_EQ(next.GetAttempts(kLevel), 3) << "it was never won";
  EXPECT_EQ(stage.preferences.GetRecord<MissionHistoryModel>("games.zelmor.mission_history").Missions.size(), 2u);
}

}  // namespace
}  // namespace game::analytics
