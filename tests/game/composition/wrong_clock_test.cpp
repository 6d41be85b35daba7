#include <gtest/gtest.h>

#include "game/ads/api/ads_user_model.hpp"
#include "game/collections/extended/mode_switch.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/time/time_sync.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/calendar/weekly_rewards.hpp"
#include "game/events/lobby/event_end.hpp"
#include "game/events/lobby/event_launch_window.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/offers/stages/stage_offers.hpp"
#include "game/shop/market/coin_market.hpp"
#include "game/shop/present/free_present.hpp"
#include "game/shop/subscriptions/subscription_tables.hpp"
#include "services/time/time_server.hpp"
#include "tests/game/composition/game_on_stage.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"

namespace game {
namespace {

/// What the clocks say on a day, by which they are wrong.
struct Clocks {
  std::string_view what;
  double serverDaysAhead = 0, deviceDaysAhead = 0;
  /// Of the server's answer, where the seconds stand.
  std::string_view body = R"({{"timestamp":{}}})";
};

struct Server final : Implements<services::ITimeServer> {
  Task<std::string> Fetch(Token) override { co_return body; }
  std::string body;
  Scope scope;
};

const DateTime kFirstDay(2026, 12, 1, 12, 0, 0, DateTimeKind::Utc);

/// The game is started on a day, and the player looks around.
struct Day : GameOnStage {
  Day(player_data::Profile& device, double day, const Clocks& clocks) : GameOnStage(device) {
    const DateTime now = kFirstDay.AddDays(day);
    server.body = fmt::format(fmt::runtime(clocks.body), now.AddDays(clocks.serverDaysAhead).ToUnixSeconds());
    outsideWorld.GetSettings().device.clockOffset =
        (now.AddDays(clocks.deviceDaysAhead) - outsideWorld.GetUtcNow()).TotalSeconds();
    market.model.IsEnabled = club.model.IsEnabled = true;
    project.BindInstance(server).Interfaces();
    project.BindInstance(market).Interfaces();
    project.BindInstance(club).Interfaces();
    project.BindInstance(quiet).Interfaces();
    project.Start();
    auto time = Get<core::ITimeSyncService>().SynchronizeTimeAsync();
    Pass(1.5);
    if (!(hasTime = time.GetResult())) return;
    core::RunStage<core::PostLoadProgressInitializeState>(project);
    Get<daily::WeeklyRewards>().Initialization();
    Pass(1);
  }
  ~Day() {
    Get<player_data::ISaveTriggerProvider>().RequestSave();
    Pass(1);
    project.End();
  }

  template <class Model>
  Model& GetSaved() {
    return Get<player_data::IUserDataProvider<Model>>().GetData();
  }
  void Receive(std::shared_ptr<const data::IReward> reward) { Get<currencies::IRewardReceiver>().Receive(reward); }

  Server server;
  Remote<shop::CoinMarketRemoteConfig> market;
  Remote<shop::UserSubscriptionRemoteModel> club;
  ui::AlwaysQuiet quiet;
  bool hasTime = false;
};

constexpr std::string_view kEvent = "WinterFair", kExtended = "WinterFair_2";

/// What lasts for some time, or comes back after some.
struct Thing {
  std::string_view name;
  /// From the first day on; 0 for what comes back.
  double days;
  std::function<void(Day&)> begin;
  /// The player looks for it. What is over by now is over for good.
  std::function<bool(Day&)> isThere;
};

const Thing kThings[]{
    {"an event", 13,
     [](Day& day) {
       const auto& events = day.Get<events::EventsFacade>();
       const_cast<events::EventsFacade&>(events).GetProgress(*events.TryGetEvent(kEvent)).TotalFoundItemCount = 5;
     },
     [](Day& day) {
       auto& end = day.Get<events::EventEnd>();
       for (auto* event : end.GetDue()) end.Finish(*event);
       return !day.GetSaved<events::EventUserModel>().EventsHistory.CompletedEvents.contains(kEvent);
     }},
    {"the extension of one that is over", 3,
     [](Day& day) {
       auto& saved = day.GetSaved<events::EventUserModel>();
       saved.UserProgress.ProgressUserData.push_back({.EventID = std::string(kExtended)});
       saved.EventsHistory.CompletedEvents.try_emplace(std::string(kExtended));
       day.Receive(std::make_shared<data::RewardEventExtension>(std::string(kEvent)));
     },
     [](Day& day) {
       return day.Get<events::EventExtension>().IsRunning(*day.Get<events::EventsFacade>().TryGetEvent(kExtended));
     }},
    {"the map's pass", 14,
     [](Day& day) {
       day.GetSaved<journey::JourneyModeProgress>().MapUserModel.RegionUserModels = {{.RegionID = "region_1"}};
       day.Receive(std::make_shared<data::RewardJourneyPass>("pass_1"));
     },
     [](Day& day) {
       const auto& pass = day.Get<journey::JourneyPass>().Update();
       return pass.List->ID == "pass_1" && pass.Button != journey::PassButtonState::Cooldown;
     }},
    {"time without ads", 7, [](Day& day) { day.Receive(std::make_shared<data::RewardTemporaryNoAds>(7 * 86400)); },
     [](Day& day) {
       const auto& ads = day.GetSaved<ads::AdsUserModel>();
       return ads.PendingNoAdsSeconds > 0 ||
              ads.HasInterstitialDisabledTemporary(day.Get<core::IServerTimeProvider>().GetUtcTime());
     }},
    {"a set of collections", 30,
     [](Day& day) {
       auto& classic = day.GetSaved<player_data::ClassicModeProgress>();
       classic.AddSeasonIfNotExists(level::GameModeType::Classic, "asian_adventure");
       classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, "asian_adventure", 2});
       classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", 8});
       day.Get<collections::CollectionsModeSwitch>().ManualInitialization();
     },
     [](Day& day) {
       day.Get<collections::CollectionsModeSwitch>().ManualInitialization();
       day.Get<collections::CollectionsMetaReward>().Tick();
       return day.GetSaved<collections::CollectionsExtUserModelFacade>().CurrentSpawn == 1;
     }},
    {"an offer in stages", 3,
     [](Day& day) { day.Get<offers::StageOffers>().Begin(*day.Get<offers::OfferSheet>().Find("picnic")); },
     [](Day& day) { return day.Get<offers::StageOffers>().IsActive(); }},
    {"a week of the calendar", 6,
     [](Day& day) { day.Get<daily::WeeklyRewards>().Claim(day.Get<daily::WeeklyRewards>().GetWeek(), 0); },
     [](Day& day) { return day.Get<daily::WeeklyRewards>().GetStatus(0) == daily::DailyRewardStatus::Claimed; }},
    {"the market", 0,
     [](Day& day) {
       auto& market = day.Get<shop::CoinMarket>();
       const auto& product = *market.GetProducts().front();
       while (market.GetOffer(product).left != 0) market.Count(product);
     },
     [](Day& day) {
       auto& market = day.Get<shop::CoinMarket>();
       return market.GetOffer(*market.GetProducts().front()).left != 0;
     }},
    {"the club's present", 0,
     [](Day& day) {
       day.Get<shop::IUserSubscriptionProvider>().ActivateSubscription("sw_subscription_club");
       auto& present = day.Get<shop::FreePresent>();
       EXPECT_TRUE(present.Claim(present.Get()->ID));
       EXPECT_FALSE(present.IsThere());
     },
     [](Day& day) { return day.Get<shop::FreePresent>().IsThere(); }},
};

const Clocks kRight{"right"};

TEST(WrongClock, OfTheServerEndsNothingAndClosesNothing) {
  const Clocks faults[]{{"30 days ahead", 30},
                        {"30 days behind", -30},
                        {"a year ahead", 365},
                        {"the device a year ahead", 0, 365},
                        {"in milliseconds", 0, 0, R"({{"timestamp":{}000}})"},
                        {"with 30 digits", 0, 0, R"({{"timestamp":{}00000000000000000000}})"}};
  for (auto& fault : faults)
    for (const bool hasBegunBefore : {true, false}) {
      if (fault.deviceDaysAhead && hasBegunBefore) continue;  // offers in stages end by the device's clock
      SCOPED_TRACE(fmt::format("{}, begun {}", fault.what, hasBegunBefore ? "the day before" : "then"));
      const CapturedLog log;
      player_data::Profile device;
      if (Day day(device, 0, kRight); hasBegunBefore)
        for (auto& thing : kThings) thing.begin(day);
      bool hasBegun = hasBegunBefore;
      if (Day day(device, 1, fault); day.hasTime) {
        if (!hasBegunBefore)
          for (auto& thing : kThings) thing.begin(day);
        hasBegun = true;
        for (auto& thing : kThings) thing.isThere(day);
      }
      if (!hasBegun) continue;  // without a time the game waits for one
      if (Day day(device, 2, kRight); true)
        for (auto& thing : kThings) EXPECT_TRUE(thing.isThere(day)) << thing.name << "\n" << log.GetText();
      Day later(device, 40, kRight);
      for (auto& thing : kThings) EXPECT_EQ(thing.isThere(later), thing.days == 0) << thing.name << " a month later";
    }
}

/// What is offered some time after a purchase is offered only once.
TEST(WrongClock, OfTheServerMakesNoOfferBeforeItsTime) {
  player_data::Profile device;
  const auto isMade = [](Day& day) {
    day.Get<MessageBroker>().Publish(core::MessageLocal1SecTick());
    return day.Get<offers::OfferCache>().IsRequested("long_time_no_see");
  };
  if (Day day(device, 0, kRight); true) day.Get<shop::IPlayerPurchasesStorage>().AddBoughtProduct({.Id = "sw_pack_1"});
  if (Day day(device, 1, {"30 days ahead", 30}); true) EXPECT_FALSE(isMade(day));
  if (Day day(device, 13, kRight); true) EXPECT_FALSE(isMade(day));
  Day day(device, 15, kRight);
  EXPECT_TRUE(isMade(day));
}

/// Nobody gains by turning the device's clock either, but for a day.
TEST(WrongClock, OfTheDeviceKeepsNothingFromEnding) {
  for (const double ahead : {400, -400}) {
    SCOPED_TRACE(ahead);
    const CapturedLog log;
    player_data::Profile device;
    const Clocks clocks{"", 0, ahead};
    {
      Day day(device, 0, clocks);
      for (auto& thing : kThings) thing.begin(day);
    }
    std::set<double> days{1.01};
    for (auto& thing : kThings)
      if (thing.days > 0) days.insert({thing.days - 0.5, thing.days + 1.5});
    for (const double number : days) {
      Day day(device, number, clocks);
      for (auto& thing : kThings) {
        const bool isThere = thing.isThere(day);
        if (thing.days == 0 || number < thing.days) EXPECT_TRUE(isThere) << thing.name << " on day " << number;
        if (thing.days > 0 && number > thing.days + 1) EXPECT_FALSE(isThere) << thing.name << " on day " << number;
      }
    }
  }
}

/// Each run of an event is announced only once.
TEST(WrongClock, OfTheServerAnnouncesNoEventBeforeItsTime) {
  const CapturedLog log;
  player_data::Profile device;
  const auto isAnnounced = [](Day& day, std::string_view event) {
    auto& classic = day.GetSaved<player_data::ClassicModeProgress>();
    classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, "countryside", 8});
    EXPECT_EQ(day.Get<events::EventsFacade>().CanLaunch(), event);
    const auto window = day.Get<events::IWindowEventLaunchOpenTrigger>().TryOpenEventLaunchWindow();
    day.Pass(2);
    return day.Get<tutorials::IOneTimeEventsProvider>().IsCompleted(events::GetLaunchEventId(event));
  };
  if (Day day(device, 1, {"30 days ahead", 30}); true) EXPECT_FALSE(isAnnounced(day, "WinterFair_2"));
  Day day(device, 31, kRight);
  EXPECT_TRUE(isAnnounced(day, "WinterFair_2"));
}

}  // namespace
}  // namespace game
