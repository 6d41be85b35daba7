#include <gtest/gtest.h>

#include "engine/records/random.hpp"
#include "game/core/time/time_sync.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/events/lobby/event_card.hpp"
#include "game/events/lobby/event_launch_window.hpp"
#include "game/events/shop/premium_season_sale.hpp"
#include "game/events/tickets/event_tickets.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/ui/api/text_sprite.hpp"
#include "services/configuration/local_configuration.hpp"
#include "tests/game/composition/game_on_stage.hpp"
#include "tests/game/data/data_stage.hpp"
#include "tests/game/events/event_stage.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/all_levels.hpp"
#include "tests/support/noted_windows.hpp"
#include "tests/support/unheard_reports.hpp"

namespace game::events {
namespace {

using Status = assets::AssetLoadStatus::Status;

/// "available 3 Snowball 2": the card of the fair, its episode and what that costs.
std::string Describe(EventStage& stage, Status content) {
  auto& events = stage.Get<EventsFacade>();
  const auto* fair = events.TryGetEvent("fair");
  if (!fair) return "left out";
  const auto card = DescribeCard(*fair, content, true, stage.clock.GetServerTime());
  std::string text = card.Text.Key;
  if (card.Button == EventCard::Action::Open) text += " open";
  if (card.Button == EventCard::Action::Download) text += " download";
  if (events.GetActiveEvents().empty()) return text;
  const auto price = events.GetPrice(*fair);
  return text + fmt::format(" {} {} {}", events.GetActiveEventEpisode(*fair), EnumName(price.TicketType), price.Value);
}

TEST(Events, RunByDatesRemoteValuesAndSave) {
  struct Case {
    std::string_view remote;
    /// Of the event's progress: its episode, and the end of its day.
    std::string_view saved;
    Status content;
    DateTime now;
    std::string_view expected;
  };
  const std::string_view later = R"({"Events": [{"ID": "fair", "StartDate": "05.03.2024", "FinishDate": "15.03.2024",
      "ShowUpcomingDate": true, "UpcomingSeconds": 86400, "Tickets": [{"TicketType": "Bat", "Value": 2}]}]})";
  const std::string_view others =
      R"({"Events": [{"ID": "circus", "StartDate": "01.01.2020", "FinishDate": "02.01.2020"}]})";
  const std::string_view second = R"({"_episodeExpireAt": "03/03/2024 00:00:00", "episodeIndex": 2})";
  const std::string_view last = R"({"_episodeExpireAt": "03/03/2024 00:00:00", "episodeIndex": 3})";
  const Case cases[]{
      {"", "", Status::Loaded, {2024, 2, 28, 12, 0, 0}, "03_month_day_arg"},
      {"", "", Status::Loaded, {2024, 3, 1}, "event_time_left open 1 Snowball 3"},
      {"", "", Status::NotLoaded, {2024, 3, 4, 9, 0, 0}, "event_time_left download 1 Snowball 3"},
      {"", "", Status::Loading, {2024, 3, 4, 9, 0, 0}, "event_time_left 1 Snowball 3"},
      {"", "", Status::Loaded, {2024, 3, 11}, "event_time_left open 1 Snowball 3"},
      {"", "", Status::Loaded, {2024, 3, 11, 0, 0, 1}, "eventList_finished"},
      // the same day, the next one, and one after many days
      {"", second, Status::Loaded, {2024, 3, 2, 23, 0, 0}, "event_time_left open 2 Snowball 3"},
      {"", second, Status::Loaded, {2024, 3, 3, 1, 0, 0}, "event_time_left open 3 Snowball 3"},
      {"", second, Status::Loaded, {2024, 3, 9, 1, 0, 0}, "event_time_left open 3 Snowball 3"},
      {"", last, Status::Loaded, {2024, 3, 3, 1, 0, 0}, "event_time_left open 1 Snowball 3"},
      {later, "", Status::Loaded, {2024, 3, 1}, "03_month_day_arg"},
      {later, "", Status::Loaded, {2024, 3, 4}, "eventList_begin"},
      {later, "", Status::Loaded, {2024, 3, 14}, "event_time_left open 1 Bat 2"},
      {others, "", Status::Loaded, {2024, 3, 1}, "event_time_left open 1 Snowball 3"},
      {R"({"Events": [{"ID": "fair", "StartDate": "01.03.2024", "FinishDate": "11.03.2024"}]})",
       "",
       Status::Loaded,
       {2024, 3, 1},
       "event_time_left open 1 Snowball 1"},
  };
  for (auto& [remote, saved, content, now, expected] : cases) {
    EventStage stage({.remote = remote, .progress = saved});
    stage.clock.now = now.WithKind(DateTimeKind::Local).ToUtc();
    EXPECT_EQ(Describe(stage, content), expected) << now.ToString() << " " << saved << remote;
  }
}

TEST(Events, OneThatCannotBePlayedIsLeftOut) {
  for (auto* missing : {"tickets", "levels", "variables"}) {
    EventStage stage({.missing = missing});
    EXPECT_EQ(Describe(stage, Status::Loaded), "left out") << missing;
    EXPECT_EQ(Describe(stage, Status::Loaded), "left out") << missing;
    EXPECT_EQ(stage.log.entries.size(), 1u) << missing;
  }
}

TEST(Events, AreCheeredAtAnyFairIfTheyHaveNoStageOfTheirOwn) {
  const std::string own = GetPodium("WinterFair"), anyFair = GetPodium("made_on_the_server");
  EXPECT_EQ(own, "event-stages/WinterFair");
  EXPECT_NE(anyFair, own);
  EXPECT_GT(FindSprite(anyFair).GetSize().x, 1) << "nobody painted " << anyFair;
}

TEST(Events, HaveMoreToFindWithEachLevelOfADay) {
  EventStage stage({});
  auto& events = stage.Get<EventsFacade>();
  const auto& fair = *events.TryGetEvent("fair");
  for (int things : {5, 7, 9, 9}) {
    EXPECT_EQ(events.GetLevel(fair).ItemsAmount, things);
    EXPECT_EQ(events.GetTimer(fair), 90) << "the same for all of them";
    events.CountFinishedEpisode(fair);
  }
}

/// "1 f f 2.5 f": seconds that pass, and finds.
TEST(Events, FindsAreWorthMoreWhenTheyFollowEachOther) {
  struct Case {
    std::string steps;
    std::string expected;
  };
  const Case cases[]{
      {"f", "10 points, bar 1.999, 3 stars"},
      {"f 3.99 f", "31 points, bar 2.999, 3 stars"},  // 10 + (0.6 + 1.5) * 10
      {"f 90 f", "20 points, bar 1.999, 2 stars"},    // it has sunk to nothing
      {"f 90 f 31", "20 points, bar 0.000, 0 stars"},
      {"f f f f f", "125 points, bar 2.999, 3 stars"},  // no higher than the last cell
      {"pepper 61 f", "30 points, bar 2.999, 2 stars"},
      {"f pepper f calm 5 f", "65 points, bar 2.999, 3 stars"},
      {"f f f pass f", "95 points, bar 3.999, 3 stars"},
  };
  const auto row = [](int num, float multiplier, float sink) {
    PointsMultiplierConfig cell;
    cell.num = num, cell.Multiplier = multiplier, cell.DecreasePerSecond = sink;
    return cell;
  };
  EventVariablesData variables;
  variables.ChallengeTime3 = 60, variables.ChallengeTime2 = 90, variables.ChallengeTime1 = 120;
  const PointsMultiplierConfig cells[]{row(0, 1, 0.1f), row(1, 1.5f, 0.1f), row(2, 2, 0.2f), row(3, 3, 0.2f)};
  for (auto& [steps, expected] : cases) {
    EventPoints points({{0, &cells[0]}, {1, &cells[1]}, {2, &cells[2]}}, 10);
    float passed = 0;
    std::istringstream words(steps);
    for (std::string step; words >> step;) {
      if (step == "f") {
        points.Add();
      } else if (step == "pepper" || step == "calm") {
        points.SetForceMax(step == "pepper");
      } else if (step == "pass") {
        points.SetLadder({{0, &cells[0]}, {1, &cells[1]}, {2, &cells[2]}, {3, &cells[3]}});
      } else {
        const float seconds = std::stof(step);
        passed += seconds;
        for (int frame = 0; frame < 1000; ++frame) points.Sink(seconds / 1000);
      }
    }
    EXPECT_EQ(fmt::format("{} points, bar {:.3f}, {} stars", points.GetPoints(), points.GetValue(),
                          GetStars(variables, int(passed))),
              expected)
        << steps;
  }
  PointsMultiplierConfig silent = cells[0];
  silent.LocalizationKey = "null";
  EXPECT_EQ(EventPoints({{0, &silent}}, 10).Add().word, "");
}

TEST(Events, StarsGoOutOneByOne) {
  EventVariablesData variables;
  variables.ChallengeTime3 = 60, variables.ChallengeTime2 = 90, variables.ChallengeTime1 = 120;
  const std::pair<int, int> cases[]{{1, 3}, {60, 3}, {61, 2}, {90, 2}, {91, 1}, {120, 1}, {121, 0}, {4000, 0}};
  for (auto [seconds, stars] : cases) EXPECT_EQ(GetStars(variables, seconds), stars) << seconds;
}

/// "3 2 day 3": the stars of won levels, and new days. Told are the tiers of the boxes that open.
TEST(Events, StarsOpenBoxes) {
  struct Case {
    bool hasPass;
    std::string steps, expected;
  };
  const Case cases[]{
      {false, "3 3 3", "2 1 -"}, {true, "3 3 3 3", "3 2 1 -"}, {false, "0 1 1 2", "- 1 - 2"},
      {true, "2 2 3", "2 - 3"},  {false, "3 day 3", "2 2"},
  };
  for (auto& [hasPass, steps, expected] : cases) {
    EventStage stage({});
    if (hasPass) stage.Get<player_data::IUserDataProvider<EventUserModel>>().GetData().Rewards.EventIDs = {"fair"};
    std::vector<std::string> opened;
    std::istringstream words(steps);
    for (std::string step; words >> step;) {
      if (step == "day") {
        stage.clock.now = stage.clock.now.AddDays(1);
        continue;
      }
      const auto* box =
          stage.Get<ChallengeBoxes>().TryClaim(*stage.Get<EventsFacade>().TryGetEvent("fair"), std::stoi(step));
      opened.push_back(box ? std::to_string(box->Tier) : "-");
    }
    EXPECT_EQ(fmt::format("{}", fmt::join(opened, " ")), expected) << steps;
  }
}

/// Hours after the beginning of an event of 168 hours, for somebody with 1000 points to make.
TEST(Events, OthersGetTheirPointsByTheClock) {
  struct Case {
    float frequency;
    double hours;
    int points;
  };
  const Case cases[]{{2, 0.5, 0},  {2, 1, 6},     {2, 10.7, 67},  {2, 24, 161}, {2, 24.5, 159},
                     {2, 30, 198}, {2, 100, 663}, {2, 168, 1113}, {0, 24, 161}, {0, 24.5, 0}};
  for (auto& [frequency, hours, points] : cases)
    EXPECT_EQ(GetBotPoints(1000, frequency, hours, 168), points) << hours << " hours, each " << frequency;
}

TEST(Events, MakeNewOpponentsForAListThatCannotBeRead) {
  EventStage stage({.isOfTheGame = true});
  stage.profile.data.Write(".event_WinterFair.json", "no list");
  stage.profile.data.Write(".event_LanternNight.json",
                           R"({"EventID": "LanternNight", "Players": [{"name": {"Content": {"Value": "Rosa"}}}]})");
  const auto count = [&](std::string_view event) {
    return stage.Get<EventRanking>().GetRows(*stage.Get<EventsFacade>().TryGetEvent(event)).size();
  };
  EXPECT_EQ(count("WinterFair"), 30u);
  EXPECT_EQ(count("LanternNight"), 2u) << "Rosa is still there";
  const auto isComplaint = [](auto& entry) { return entry.text.find("can't be read") != std::string::npos; };
  EXPECT_EQ(std::ranges::count_if(stage.log.entries, isComplaint), 1);
}

/// A newer version of the game goes on with it.
TEST(Events, KeepOpponentsInAFileOfOneForm) {
  const std::string start =
      R"({"EventID":"fair","Players":[{"name":{"Content":{"Value":"Rosa","HasValue":true}},"basePoints":100,"pointsDifference":0.5,"frequency":2.0,"points":{"_date":"03/01/2024 13:00:00","Value":7},"avatar":{"WasSelected":false,)";
  const std::string file = start + R"("Parts":[],"AvailableParts":["face_owl","costume_owl"]}}]})";
  const std::string older =
      start + R"("Parts":[{"Id":"face_owl","Type":1},{"Id":"costume_owl","Type":2}],"AvailableParts":[]}}]})";
  for (auto& saved : {file, older}) {
    EventStage stage({});
    stage.clock.now = DateTime(2024, 3, 1, 13, 0, 0).WithKind(DateTimeKind::Local).ToUtc();
    stage.profile.data.Write(".event_fair.json", saved);
    const auto rosa = stage.Get<EventRanking>().GetRows(*stage.Get<EventsFacade>().TryGetEvent("fair")).front();
    EXPECT_EQ(rosa.Name, "Rosa");
    EXPECT_EQ(rosa.Clothes, (std::vector<std::string>{"face_owl", "costume_owl"})) << saved;
    stage.broker.Publish(core::LobbyExitMessage());
    EXPECT_EQ(stage.profile.data.Read(".event_fair.json"), file);
  }
}

TEST(Events, PassPaysForReachedStagesThoughItsEventWasUnknownWhenItArrived) {
  EventStage stage({.progress = R"({"TotalFoundItemCount": 35, "CurrentStage": 2})", .missing = "tickets"});
  const auto countCoins = [&] {
    for (auto* member : stage.run->container.GetAll<core::IInitializable<core::PostLoadProgressInitializeState>>())
      member->Initialization();
    return stage.Get<currencies::IUserDataValuableStorageAdapter>()
        .GetReactiveProperty(currencies::CurrencyType::Coin)
        .Get();
  };
  const int before = countCoins();
  stage.Get<currencies::IRewardReceiver>().Receive(std::make_shared<data::RewardEventPass>("fair"));
  for (auto [missing, paid] : {std::pair("tickets", 0), {"", 10}, {"", 10}}) {
    stage.Start(missing);
    EXPECT_EQ(countCoins(), before + paid);
  }
}

/// "20 pass 30 twice 5": things found, the pass bought between two levels, and days in which finds count twice. Told is
/// what the player sees of each; as much was paid.
TEST(Events, StagesPayOnce) {
  struct Case {
    std::string steps, expected;
  };
  // Stages at 10, 30 and 40 things pay so many coins, and with the pass gems, too.
  const Case cases[]{
      {"9 1 5", "- 1 -"},
      {"35", "12"},
      {"10 20 10 10", "1 2 3 -"},
      {"pass 35", "- 1a2b"},
      {"35 pass 5", "12 ab 3c"},
      {"pass pass", "- -"},
      {"0 40", "- 123"},
      {"9 twice 5 10", "- 1 2"},
      {"twice 15 pass 5", "12 ab 3c"},
  };
  for (auto& [steps, expected] : cases) {
    EventStage stage({});
    const auto& fair = *stage.Get<EventsFacade>().TryGetEvent("fair");
    const auto& coins =
        stage.Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(currencies::CurrencyType::Coin);
    std::vector<std::string> paid;
    int multiplier = 1;
    std::istringstream words(steps);
    for (std::string step; words >> step;) {
      if (step == "twice") {
        multiplier = 2;
        continue;
      }
      std::vector<currencies::RewardStage> stages;
      if (step == "pass") {
        auto& owned = stage.run->Get<EventUserModel>().Rewards.EventIDs;
        if (owned.empty()) {
          owned = {"fair"};
          stages = stage.Get<EventStages>().GetPassRewards(fair);
        }
      } else {
        const int before = coins.Get();
        stages = stage.Get<EventResults>()
                     .Record({.Mission = {.EventID = "fair"}, .Items = {std::stoi(step), 40}, .Multiplier = multiplier})
                     .Stages;
        int gifts = 0;
        for (auto& reached : stages) gifts += int(reached.Silver.size() + reached.Platinum.size());
        EXPECT_EQ(coins.Get(), before + 5 * gifts) << steps;
      }
      std::string text;
      for (auto& reached : stages) {
        if (!reached.Silver.empty()) text += std::to_string(reached.Number);
        if (!reached.Platinum.empty()) text += char('a' + reached.Number - 1);
      }
      paid.push_back(text.empty() ? "-" : text);
    }
    EXPECT_EQ(fmt::format("{}", fmt::join(paid, " ")), expected) << steps;
  }
}

/// The wanted stage with each level, and the next one where it was reached.
TEST(Events, ReportTheStageThatThePlayerWasOnTheWayTo) {
  struct Reports final : Extends<analytics::UnheardReports> {
    void TrackEventEpisodeComplete(const analytics::EventMission&, const analytics::EventMissionResult& r) override {
      text += fmt::format("{} ", r.RewardStage);
    }
    void TrackEventPassStep(const analytics::EventMission&, int stage, int, bool, const data::Rewards& r) override {
      text += fmt::format("step {} with {} ", stage, r.size());
    }
    void TrackEventPassCompleted(const analytics::EventMission&, int stage, int, bool,
                                 const data::Rewards& r) override {
      text += fmt::format("end {} with {} ", stage, r.size());
    }
    std::string text;
  };
  const std::pair<std::vector<int>, std::string> cases[]{
      {{9, 1, 20, 10, 5}, "1 1 step 2 with 1 2 step 3 with 1 3 end 4 with 1 3 "},
      {{30, 10}, "1 3 end 4 with 1 "},
      {{40}, "1 end 4 with 3 "},
  };
  for (auto& [finds, expected] : cases) {
    EventStage stage({});
    Reports reports;
    stage.run->container.BindInstance(reports).Interfaces();
    for (const int found : finds)
      stage.Get<EventResults>().Record({.Mission = {.EventID = "fair"}, .Items = {found, 40}});
    EXPECT_EQ(reports.text, expected);
  }
}

/// The fair ends when the eleventh of March begins.
TEST(Events, CanBeExtended) {
  struct Case {
    std::string_view what;
    int found;
    double day;
    bool hasPass, isOffered;
  };
  const Case cases[]{{"it runs", 5, 10, false, false},
                     {"it is over", 5, 11.5, false, true},
                     {"somebody who was never there", 0, 11.5, false, false},
                     {"nothing is left to be won", 40, 11.5, true, false},
                     {"only the pass is", 40, 11.5, false, true},
                     {"too late", 5, 13.5, false, false}};
  const DateTime march = DateTime::Parse("2024-03-01T00:00:00").value().WithKind(DateTimeKind::Local);
  const auto getDay = [&](double day) { return march.AddDays(day - 1).ToUtc(); };
  for (auto& [what, found, day, hasPass, isOffered] : cases) {
    EventStage stage({.progress = fmt::format(R"({{"TotalFoundItemCount": {}}})", found)});
    if (hasPass) stage.run->Get<EventUserModel>().Rewards.EventIDs = {"fair"};
    stage.clock.now = getDay(day);
    EXPECT_EQ(stage.Get<EventExtension>().IsOffered(*stage.Get<EventsFacade>().TryGetEvent("fair")), isOffered) << what;
  }

  EventStage stage({.progress = R"({"TotalFoundItemCount": 5})"});
  auto& extension = stage.Get<EventExtension>();
  const auto& fair = *stage.Get<EventsFacade>().TryGetEvent("fair");
  stage.clock.now = getDay(11.5);
  EXPECT_FALSE(extension.IsRunning(fair));
  extension.Grant(data::RewardEventExtension("fair"));
  stage.clock.now = getDay(14.4);
  EXPECT_TRUE(extension.IsRunning(fair));
  extension.Grant(data::RewardEventExtension("fair"));  // paid for on another device
  stage.clock.now = getDay(17.4);
  EXPECT_TRUE(extension.IsRunning(fair));
  stage.clock.now = getDay(17.6);
  EXPECT_FALSE(extension.IsRunning(fair));
  EXPECT_FALSE(extension.IsOffered(fair));
}

/// "2@3.5": the second offer in the middle of the third day; "group1" and "buy_two" happen to the player. The fair
/// comes back on day 31.
TEST(Events, MakeOneOfferAfterTheOther) {
  using shop::PaidUserType;
  for (std::string_view steps : {"1@1.5 2@2.5 2@3.5 3@4.5 -@5.5", "3@4.5 -@6.5", "1@1.5 group1 1@1.9 2@2.5",
                                 "group1 payers@1.5 -@2.5", "1@1.5 buy_three -@1.6 -@10.5 1@31.5", "group2 -@1.5"}) {
    EventStage stage({});
    std::istringstream words{std::string(steps)};
    for (std::string step; words >> step;) {
      const auto at = step.find('@');
      if (step.starts_with("buy_")) stage.payer.bought = {{step.substr(4), stage.clock.GetServerTime()}};
      if (step.starts_with("group"))
        stage.payer.type.Set(step == "group1" ? PaidUserType::group1 : PaidUserType::group2);
      if (at == std::string::npos) continue;
      stage.clock.now =
          DateTime(2024, 3, 1, 0, 0, 0, DateTimeKind::Local).AddDays(std::stod(step.substr(at + 1)) - 1).ToUtc();
      const auto offer = stage.Get<EventShop>().GetOffer();
      EXPECT_EQ(offer ? offer->Product->ID : "-", step.substr(0, at)) << steps << ": " << step;
    }
  }
}

/// A season of the fair is sold after it, also when it comes back.
TEST(Events, HoldBackTheirSeasons) {
  struct Seasons final : Implements<lobby::ISeasonPreviewState> {
    lobby::SeasonState GetState(const data::ISeasonConfig&) const override {
      return lobby::SeasonState::PurchaseRequired;
    }
    lobby::SeasonState GetUnlockedState(const data::ISeasonConfig&) const override { return {}; }
  };
  struct Rule final : Implements<data::IRemoteModelProvider<EventPremiumLocationRemoteModel>> {
    const EventPremiumLocationRemoteModel& GetModel() const override { return model; }
    EventPremiumLocationRemoteModel model;
  };
  const std::tuple<std::string_view, int, bool, bool> cases[]{{"fair", -3, true, false}, {"fair", 5, false, false},
                                                              {"fair", 5, true, true},   {"fair", 15, false, true},
                                                              {"fair", 35, false, true}, {"", 5, false, true}};
  for (auto& [eventId, day, isSoldMeanwhile, isSold] : cases) {
    EventStage stage({});
    stage.run->container.BindInstance(std::make_unique<Seasons>()).Interfaces();
    auto rule = std::make_unique<Rule>();
    rule->model.CanPurchaseWhileEventActive = isSoldMeanwhile;
    stage.run->container.BindInstance(std::move(rule)).Interfaces();
    stage.run->container.Decorate<lobby::ISeasonPreviewState, PremiumSeasonSale>();
    stage.clock.now = DateTime(2024, 3, 1, 12, 0, 0, DateTimeKind::Utc).AddDays(day - 1);
    data::PremiumSeasonConfig season;
    season.EventID = eventId;
    EXPECT_EQ(stage.Get<lobby::ISeasonPreviewState>().GetState(season) == lobby::SeasonState::PurchaseRequired, isSold)
        << eventId << " on day " << day;
  }
}

/// Each run begins at nothing. The pass is sold anew, and pays something else for what can be had only once.
TEST(Events, BeginAnewWhenTheyComeBack) {
  EventStage stage({});
  auto& events = stage.Get<EventsFacade>();
  const auto play = [&](int day) -> const EventConfigData& {
    stage.clock.now = DateTime(2024, 3, 1, 12, 0, 0, DateTimeKind::Local).AddDays(day).ToUtc();
    const auto& event = events.GetEvents().at(*events.CanLaunch());
    stage.Get<EventStages>().Advance(event, 35);
    stage.Get<EventRanking>().AddPoints(event, 10);
    stage.Get<EventPass>().Grant(data::RewardEventPass("fair"));
    return event;
  };
  const auto describe = [&](const EventConfigData& event) {
    const auto stages = stage.Get<EventPass>().TakePaid(event).Stages;
    const auto gem = std::dynamic_pointer_cast<const data::RewardCurrency>(stages.at(1).Platinum.at(0));
    return fmt::format("{}: {} found, {} points, {}", event.ID, events.ReadProgress(event).TotalFoundItemCount,
                       stage.Get<EventRanking>().GetPoints(event), EnumName(gem->CurrencyType));
  };
  EXPECT_EQ(describe(play(5)), "fair: 35 found, 10 points, Coin");
  EXPECT_TRUE(events.GetActiveEvents().front()->Term.IsInTerm(stage.clock.GetServerTime()));
  EXPECT_EQ(describe(play(35)), "fair_2: 35 found, 10 points, Vararoz");
  EXPECT_EQ(describe(play(65)), "fair_3: 35 found, 10 points, Vararoz");

  stage.clock.now = stage.clock.now.AddDays(6);
  stage.Get<EventExtension>().Grant(data::RewardEventExtension("fair"));
  EXPECT_TRUE(stage.Get<EventExtension>().IsRunning(events.GetEvents().at("fair_3")));
  EXPECT_FALSE(stage.Get<EventExtension>().IsRunning(events.GetEvents().at("fair")));
}

/// They were paid for after the first fair's end, and the store tells of it when the third one is on, before the time
/// is certain.
TEST(Events, AreFollowedByDaysThatArriveLate) {
  for (const bool hasSeenIt : {false, true}) {
    EventStage stage({.progress = R"({"TotalFoundItemCount": 5})"});
    auto& events = stage.Get<EventsFacade>();
    const auto& extension = stage.Get<EventExtension>();
    const auto& third = events.GetEvents().at("fair_3");
    stage.clock.now = third.Term.StartDate.AddDays(1).WithKind(DateTimeKind::Local).ToUtc();
    if (hasSeenIt) events.GetProgress(third);
    stage.clock.isCertain.Set(false);
    stage.Get<EventExtension>().Grant(data::RewardEventExtension("fair"));
    stage.clock.isCertain.Set(true);
    EXPECT_FALSE(extension.IsRunning(events.GetEvents().at("fair"))) << "it would hide the one that is on";
    EXPECT_EQ(extension.GetEnd(third), third.Term.EndDate.AddDays(3));
  }
}

/// A wrong answer of the time server has shown the next one. Levels and purchases still mean the one that is on.
TEST(Events, AreNotMistakenForThoseToCome) {
  EventStage stage({});
  auto& events = stage.Get<EventsFacade>();
  for (auto [day, id] : {std::pair{3, "fair"}, {33, "fair_2"}, {4, "fair"}, {34, "fair_2"}, {64, "fair_3"}}) {
    stage.clock.now = DateTime(2024, 3, 1, 12, 0, 0, DateTimeKind::Local).AddDays(day).ToUtc();
    events.GetProgress(events.GetEvents().at(*events.CanLaunch()));
    EXPECT_EQ(events.TryGetPlayed("fair")->ID, id) << day;
  }
}

/// It was paid for on two devices, say, and one progress goes on. The second pass is worth the next fair's.
TEST(Events, KeepASecondPassUntilTheyComeBack) {
  EventStage stage({});
  auto& events = stage.Get<EventsFacade>();
  for (int device = 0; device < 2; ++device) stage.Get<EventPass>().Grant(data::RewardEventPass("fair"));
  for (auto [day, hasPass] : {std::pair{5, true}, {35, true}, {65, false}}) {
    stage.clock.now = DateTime(2024, 3, 1, 12, 0, 0, DateTimeKind::Local).AddDays(day).ToUtc();
    const auto& event = events.GetEvents().at(*events.CanLaunch());
    EXPECT_EQ(stage.Get<EventPass>().Show(event).HasPass(), hasPass) << event.ID;
  }
}

TEST(Events, CountAPassesGiftsOnceTheyAreUnwrappedIfThatIsAtOnce) {
  for (const bool isThere : {true, false}) {
    EventStage stage({});
    const auto& fair = *stage.Get<EventsFacade>().TryGetEvent("fair");
    auto& pass = stage.Get<EventPass>();
    stage.Get<EventStages>().Advance(fair, 15);
    currencies::RevealedStages shown;
    const auto onBought = pass.Bought().Subscribe([&] {
      if (isThere) shown = pass.TakePaid(fair);
    });
    pass.Grant(data::RewardEventPass("fair"));
    if (!isThere) shown = pass.TakePaid(fair);
    EXPECT_EQ(shown.Stages.at(0).Unseen != nullptr, isThere);
  }
}

/// A phone whose dates have the fair begin again doesn't open it for who has seen its end.
TEST(Events, AreOverOnceTheirEndWasSeen) {
  EventStage stage({});
  auto& events = stage.Get<EventsFacade>();
  auto& history = stage.run->Get<EventUserModel>().EventsHistory.CompletedEvents;
  EXPECT_TRUE(events.CanLaunch());
  history["fair"] = {"fair", "fair", 500, 2, {2024, 2, 1}};
  EXPECT_FALSE(events.CanLaunch());

  history["fair_2"] = {"fair_2", "fair", 300, 9, {2024, 3, 1}};  // without a medal
  history["fair_3"] = {"fair_3", "fair", 400, 1, {2024, 4, 1}};
  history["circus"] = {"circus", "circus", 100, 1, {2024, 5, 1}};
  std::string scores;
  for (auto& medal : stage.Get<EventPrizes>().GetMedals("fair")) scores += fmt::format("{} ", medal.Score);
  EXPECT_EQ(scores, "400 500 ");
}

/// What the player has opened since they came home isn't covered, and what they have found themselves is no news.
TEST(Events, AreAnnouncedToWhoeverIsFree) {
  for (const bool hasFoundIt : {false, true}) {
    const CapturedLog log;
    player_data::Profile device;
    GameOnStage home(device);
    NotedWindows windows;
    home.project.BindInstance(windows).Interfaces();
    home.project.Start();
    const auto time = home.Get<core::ITimeSyncService>().SynchronizeTimeAsync();
    home.Pass(1.5);
    core::RunStage<core::RemoteFetchedInitializeState>(home.project);
    home.Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>().GetData().SetRecentEpisodeInSeason(
        {level::GameModeType::Classic, "countryside", 8});
    const auto event = home.Get<EventsFacade>().CanLaunch();
    ASSERT_TRUE(event);
    const auto announcement = home.Get<IWindowEventLaunchOpenTrigger>().TryOpenEventLaunchWindow();
    home.Pass(0.5);
    windows.areClosed = false;
    home.Pass(3);
    EXPECT_TRUE(windows.opened.empty());
    if (hasFoundIt) home.Get<tutorials::IOneTimeEventsProvider>().Complete(GetLaunchEventId(*event));
    windows.areClosed = true;
    home.Pass(0.5);
    EXPECT_EQ(windows.opened.empty(), hasFoundIt);
  }
}

/// As the game's own settings have them.
std::string ReadEvents(LocalWorldFixture& phone) {
  data::DataStage stage;
  stage.configuration.firstStart = services::LocalConfiguration(phone.world).GetFirstStart();
  data::BindRemoteModel<EventConfigRemoteModel>(stage.container);
  stage.RunRemoteFetchedStage();
  return WriteJson(stage.GetModel<EventConfigRemoteModel>());
}

/// An event is on each day, or begins tomorrow, for somebody who plays them all; from day 100 on with a new phone.
TEST(Events, GoOnWithoutEnd) {
  const DateTime today = DateTime::FromUnixSeconds(std::time(nullptr)).ToLocal().Date();
  for (const int firstDay : {0, 100}) {
    // The account knows how long ago it was opened, with another phone.
    LocalWorldFixture first;
    first.data.Write("services/first_start.json",
                     fmt::format(R"({{"Date": "{}"}})", today.AddDays(-firstDay).WithKind({}).ToIso()));
    ReadEvents(first);
    LocalWorldFixture second(
        fmt::format(R"({{"savedGames": {{"folder": "{}"}}}})", (first.folder / "data/services/saved_games").string()));
    const std::string remote = ReadEvents(second);
    EventStage stage({.remote = remote, .isOfTheGame = true});
    auto& events = stage.Get<EventsFacade>();
    auto& history = stage.run->Get<EventUserModel>().EventsHistory.CompletedEvents;
    bool wasOn = true;
    for (int day = 0; day < 365; ++day) {
      stage.clock.now = today.AddDays(day - firstDay).AddHours(12).ToUtc();
      for (auto& [id, event] : events.GetEvents())
        if (event.Term.IsOver(stage.clock.GetServerTime())) history.try_emplace(id);
      if (day < firstDay) continue;
      const auto active = events.GetActiveEvents();
      EXPECT_LE(active.size(), 1u) << day;
      EXPECT_TRUE(wasOn || !active.empty()) << day;
      wasOn = !active.empty();
      if (!wasOn) continue;
      const auto& term = active.front()->Term;
      if ((stage.clock.GetServerTime() - term.StartDate).Days() == 4)
        EXPECT_EQ((term.EndDate - stage.clock.GetServerTime()).Days(), 9) << day;
    }
  }
}

/// So many points for a level, with a find each few seconds. The last one ends it.
int Play(const Ladder& ladder, int pointsPerItem, int finds, float seconds) {
  EventPoints points(ladder, pointsPerItem);
  for (; finds > 1; --finds) {
    points.Add();
    for (float passed = 0; passed < seconds; passed += 0.1f) points.Sink(0.1f);
  }
  return points.GetPoints();
}

TEST(Events, SlowFindsAreAllWorthTheSame) {
  EventStage stage({.isOfTheGame = true});
  auto& events = stage.Get<EventsFacade>();
  const auto& fair = *events.TryGetEvent("WinterFair");
  const int points = events.GetVariables().PointsPerItem;
  EXPECT_EQ(Play(events.GetLadder(fair), points, 11, 30), 10 * points);
  stage.run->Get<EventUserModel>().Rewards.EventIDs = {fair.ID};
  EXPECT_EQ(Play(events.GetLadder(fair), points, 11, 30), 10 * points);
}

/// Somebody comes on the fifth day and has nine days left. One level a day reaches half of the stages and the middle of
/// the list, three a day all stages and the first ten. There are no more tickets than the free one and those in levels.
TEST(Events, KeepTheirPromise) {
  constexpr float kSecondsPerFind = 7;
  for (const std::string name : {"WinterFair", "LanternNight"})
    for (auto [levelsPerDay, stages, worstPlace, bestPlace] : {std::tuple{1, 4, 17, 13}, std::tuple{3, 8, 10, 1}}) {
      EventStage stage({.isOfTheGame = true});
      auto& events = stage.Get<EventsFacade>();
      const auto& event = *events.TryGetEvent(name);
      const auto& variables = events.GetVariables();
      for (int day = 5; day < 14; ++day) {
        stage.clock.now = event.Term.StartDate.AddDays(day).AddHours(12).WithKind(DateTimeKind::Local).ToUtc();
        events.GetActiveEventEpisode(event);
        for (int level = 0; level < std::min(levelsPerDay, variables.DailyTickets + variables.EpisodeTickets);
             ++level) {
          const auto& row = events.GetLevel(event);
          const int things = row.ItemsAmount + row.InteractiveAmount;
          stage.Get<EventStages>().Advance(event, things);
          stage.Get<EventRanking>().AddPoints(
              event, Play(events.GetLadder(event), variables.PointsPerItem, things, kSecondsPerFind));
          events.CountFinishedEpisode(event);
        }
      }
      stage.clock.now = event.Term.EndDate.AddDays(3).ToUtc();
      EXPECT_EQ(events.GetProgress(event).CurrentStage, stages) << name << levelsPerDay;
      const int place = stage.Get<EventRanking>().GetPlace(event);
      EXPECT_LE(place, worstPlace) << name << levelsPerDay;
      EXPECT_GE(place, bestPlace) << name << levelsPerDay;
    }
}

/// The costume is the last gift. Whoever has the pass and comes every second day wins it, though they give a level up;
/// who comes every third day doesn't.
TEST(Events, DressWhoHasThePassAndComesNowAndThen) {
  for (const std::string name : {"WinterFair", "LanternNight"})
    for (const int daysBetween : {2, 3}) {
      EventStage stage({.isOfTheGame = true});
      auto& events = stage.Get<EventsFacade>();
      auto& valuables = stage.Get<currencies::IUserDataValuableStorageAdapter>();
      const auto& event = *events.TryGetEvent(name);
      stage.run->Get<EventUserModel>().Rewards.EventIDs = {event.ID};
      const auto tickets = stage.run->container.Create<EventTickets>();
      bool hasGivenUp = false;
      for (DateTime day = event.Term.StartDate.AddHours(12); event.Term.IsInTerm(day); day = day.AddDays(daysBetween)) {
        stage.clock.now = day.WithKind(DateTimeKind::Local).ToUtc();
        tickets->OnNewDay();
        events.GetActiveEventEpisode(event);
        while (valuables.TryChangeAmount(events.GetTickets(event), -events.GetPrice(event).Value)) {
          if (!std::exchange(hasGivenUp, true)) continue;
          const int things = events.GetLevel(event).ItemsAmount + events.GetLevel(event).InteractiveAmount;
          stage.Get<EventResults>().Record({.Mission = {.EventID = event.ID}, .Items = {things, things}});
        }
      }
      const int found = events.GetProgress(event).TotalFoundItemCount;
      EXPECT_EQ(stage.Get<EventStages>().GetTrack(event).IsComplete(found), daysBetween == 2) << name << ' ' << found;
    }
}

TEST(Events, ComeBackWithOtherOpponents) {
  EventStage stage({.isOfTheGame = true});
  engine::Random::Shared() = engine::Random(1);
  std::set<int> best;
  for (auto* run : {"WinterFair", "WinterFair_2", "WinterFair_3", "WinterFair_4"}) {
    const auto& fair = *stage.Get<EventsFacade>().TryGetEvent(run);
    stage.clock.now = fair.Term.EndDate.AddDays(1).ToUtc();
    best.insert(stage.Get<EventRanking>().GetRows(fair).front().Points);
  }
  EXPECT_EQ(best.size(), 4u);
  EXPECT_LT(*best.rbegin(), *best.begin() * 3 / 2) << "the list stays as hard as it was";
}

TEST(Events, KeepTheNameOfWhoTypesNone) {
  EventStage stage({});
  auto& ranking = stage.Get<EventRanking>();
  ranking.SetName(" Rosa ");
  for (auto* none : {"", " ", "\t  "}) {
    ranking.SetName(none);
    EXPECT_EQ(ranking.GetName(), "Rosa") << '"' << none << '"';
  }
}

TEST(Events, BringThePicturesOfTheirTickets) {
  EventStage stage({});
  const currencies::ValuablesAssetsProvider pictures(stage.Get<EventsFacade>());
  const auto expect = [&](TicketsType type, const Sprite& sign, const Sprite& ticket, std::string_view text) {
    SCOPED_TRACE(EnumName(type));
    EXPECT_EQ(pictures.GetFieldViewSprite(type), sign);
    EXPECT_EQ(pictures.GetAmountSprite(type), ticket);
    EXPECT_EQ(pictures.GetFlyEffectSprite(type), ticket);
    EXPECT_EQ(pictures.GetTextSprite(data::RewardTickets(type, 1)), text);
  };
  const Sprite sign = FindSprite("ui/gift-icon"), ticket = FindSprite("ui/key-icon");
  const std::string text = ui::TextSprite("ui/key-icon");
  expect(TicketsType::Snowball, sign, ticket, text);
  expect(TicketsType::CurrentActive, sign, ticket, text);
  expect(TicketsType::Candy, {}, {}, "");
  stage.clock.now = DateTime(2024, 3, 20);
  expect(TicketsType::Snowball, sign, ticket, text);  // some may be left
  expect(TicketsType::CurrentActive, {}, {}, "");
}

/// What the game comes with.
TEST(Events, OfTheGameAreWhole) {
  EventStage stage({.isOfTheGame = true});
  World levels(stage.run->container, {});
  levels.templates.AddFolder(GetContentFolder() / "templates");
  AddAllLevels(levels);
  auto& events = stage.Get<EventsFacade>();
  ASSERT_FALSE(events.GetEvents().empty());
  for (auto& [id, event] : events.GetEvents()) {
    if (id != event.Name) continue;  // the first run stands for all of them
    const auto& tickets = *events.TryGetTicketByType(events.GetTickets(event));
    EXPECT_FALSE(tickets.LocalizationKey.empty()) << id;
    for (auto& picture : {tickets.TypeImageName, tickets.TicketImageName})
      EXPECT_GT(FindSprite(picture).GetSize().x, 1) << id << ": " << picture;
    for (int place = 1; place <= event.PlayersAmount; ++place) {
      const auto* prize = stage.Get<EventPrizes>().TryGet(id, place);
      ASSERT_TRUE(prize) << id << place;
      EXPECT_EQ(!prize->assetName.empty(), place <= 20) << id << place;
    }
    EXPECT_EQ(int(stage.Get<EventRanking>().GetRows(event).size()), event.PlayersAmount) << id;
    if (!event.IsContentInGame()) continue;
    std::set<int> tiers;
    for (auto& [row, box] : stage.Get<data::ISheetDataProvider<EventChallengeBoxData>>().GetSheetData())
      if (box.EventId == id && !box.rewards.empty()) tiers.insert(box.Tier);
    EXPECT_EQ(tiers, (std::set{1, 2, 3})) << id;
    for (int episode = 1; episode <= event.EpisodesCount; ++episode) {
      const auto name = fmt::format("Event_{}_{}", id, episode);
      const Object* level = levels.templates.Get(name);
      ASSERT_TRUE(level) << name;
      const auto things = level->FindAll<level::IHiddenObject>();
      const auto inside = std::ranges::count_if(things, [](auto* thing) {
        return dynamic_cast<Component&>(*thing).GetObject().template FindAbove<level::IHiddenObjectProducer>();
      });
      const auto& most = events.GetLevel(event);
      EXPECT_GE(int(things.size()) - int(inside), most.ItemsAmount) << name;
      EXPECT_GE(int(level->FindAll<level::IHiddenObjectProducer>().size()), most.InteractiveAmount) << name;
    }
  }
}

}  // namespace
}  // namespace game::events
