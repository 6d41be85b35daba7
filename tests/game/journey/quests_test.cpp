#include "game/journey/quests/quests.hpp"

#include <gtest/gtest.h>

#include "engine/records/json.hpp"
#include "game/data/api/rewards.hpp"
#include "game/journey/progress/map_progress.hpp"
#include "game/journey/quests/quest_giver.hpp"
#include "game/journey/tab/journey_tab.hpp"
#include "tests/game/journey/purse.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/unheard_reports.hpp"

namespace game::journey {
namespace {

using enum QuestType;
using enum QuestRepeatableType;

/// Eight places for pots in each region.
struct Land final : Implements<IRegionContentConfigProvider> {
  Land() {
    for (int i = 0; i < 3; ++i) layouts[fmt::format("region_{}", i)].Items.assign(8, {.Id = "pot"});
  }
  const RegionContentConfig* GetRegionContentConfigByID(std::string_view id) override {
    const auto found = layouts.find(id);
    return found == layouts.end() ? nullptr : &found->second;
  }
  std::map<std::string, RegionContentConfig, std::less<>> layouts;
};

data::Rewards Pay(int coins) { return {std::make_shared<data::RewardBooster>(boosters::BoosterType::Compass, coins)}; }

/// Three regions, of which the first one is open, and no quests yet.
struct Journey {
  Journey() {
    for (int i = 0; i < 3; ++i) {
      auto& region = regions.rows[std::to_string(i)];
      region.RegionID = fmt::format("region_{}", i);
      region.KeyToUnlockNext = 1;
    }
    variables.rows["0"] = {.GarbageMax = 50, .RepeatQuestCount = 1, .RepeatQuestCooldown = 600};
    Open(1);
  }

  JourneyQuestConfigData& Add(std::string id, QuestType type, std::string region = "region_0") {
    auto& row = rows.rows[id];
    row.ID = id, row.QuestType = type, row.OpenedRegionID = std::move(region);
    row.CharacterID = id.substr(0, id.find('_'));
    row.QuestCondition = {.ID = "pot", .Count = 3, .ItemsPerRegion = 3};
    row.rewards = Pay(1), row.AltRewards = Pay(2);
    return row;
  }
  void Open(int count) {
    auto& open = progress.data.MapUserModel.RegionUserModels;
    while (std::ssize(open) < count) open.push_back({.RegionID = fmt::format("region_{}", open.size())});
  }
  /// As the map tells it.
  void Find(int count) {
    for (auto& region : progress.data.MapUserModel.RegionUserModels)
      for (auto& chain : region.QuestItemChains)
        for (auto& point : chain._points)
          if (!point.IsFound && count-- > 0) {
            point.IsFound = true;
            broker.Publish(MessageJourneyItemFound("pot"));
          }
  }
  void Do(const std::string& giver) {
    EXPECT_TRUE(quests.StartQuest(giver, "")) << giver;
    Find(3);
    EXPECT_TRUE(quests.CompleteQuest(giver)) << giver;
  }
  /// The player comes to the map.
  void Enter() {
    quests.Initialize();
    quests.Initialization();
  }
  /// "rosa_pots Available, "
  std::string Read() {
    std::string text;
    for (auto* quest : book.GetQuests()) text += fmt::format("{} {}, ", quest->ID, EnumName(quest->GetState()));
    return text;
  }

  const CapturedLog log;
  MessageBroker broker;
  core::BuildSettings settings;
  core::ManualClock clock;
  Table<JourneyQuestConfigData> rows;
  Table<JourneyVariablesData> variables;
  Table<RegionSheetData> regions;
  Land land;
  Saved<JourneyModeProgress> progress;
  Saves saves;
  Purse purse;
  analytics::UnheardReports reports;
  MapProgress map{progress, saves, regions, variables, reports};
  QuestBook book{rows, variables, regions, land, progress, clock, settings};
  Quests quests{book, map, map, map, purse, saves, broker};
};

/// Everything that a quest can be, with what its owner shows and what a tap does.
TEST(Quests, FollowFromWhatIsSavedAndTheClock) {
  struct Case {
    std::string what, saved;
    int regions, finds, seconds;
    QuestState state;
    Sign sign;
    Answer answer;
  };
  using enum QuestState;
  const std::string three = R"([{"RegionID": "region_0", "QuestItemChains": [{"_points": [
      {"IsSpawned": true, "ItemId": "pot", "ItemIndexInGroup": 1}, {"ItemId": "pot", "ItemIndexInGroup": 2},
      {"ItemId": "pot", "ItemIndexInGroup": 3}]}]}])";
  const std::string lost = R"([{"RegionID": "region_0", "QuestItemChains": [{"_points": [
      {"IsSpawned": true, "ItemId": "pot", "ItemIndexInGroup": 1}, {"ItemId": "pot", "ItemIndexInGroup": 77}]}]}])";
  const auto write = [](std::string_view place, std::string_view record, const std::string& map = "[]") {
    return fmt::format(
        R"({{"QuestsModel": {{"{}": {{"rosa": {{"ID": "rosa", {}}}}}}}, "MapUserModel": {{"RegionUserModels": {}}}}})",
        place, record, map);
  };
  const std::string waiting =
      write("CooldownQuests", R"("_expireCooldownTime": "2024-03-01T12:01:00Z", "_currentState": 6)");
  const std::string underWay = write("InProgressQuests", R"("_progress": 0, "_currentState": 3)", three);
  for (auto& [what, saved, regions, finds, seconds, state, sign, answer] : std::vector<Case>{
           {"its region is closed", "{}", 1, 0, 999, None, Sign::None, Answer::None},
           {"its region has just opened", "{}", 2, 0, 0, Cooldown, Sign::Time, Answer::Wait},
           {"the wait goes on", "{}", 2, 0, 59, Cooldown, Sign::Time, Answer::Wait},
           {"the wait is over", "{}", 2, 0, 60, Available, Sign::Offer, Answer::Take},
           {"a wait that was saved", waiting, 2, 0, 10, Cooldown, Sign::Time, Answer::Wait},
           {"a wait that ended while away", waiting, 2, 0, 60, Available, Sign::Offer, Answer::Take},
           {"a wait that ended before its region opened", waiting, 1, 0, 60, None, Sign::None, Answer::None},
           {"a clock that went wrong for a year",
            write("CooldownQuests", R"("_expireCooldownTime": "2025-03-01T12:00:00Z")"), 2, 0, 60, Available,
            Sign::Offer, Answer::Take},
           {"on offer", write("AvailableQuests", R"("_currentState": 2)"), 2, 0, 0, Available, Sign::Offer,
            Answer::Take},
           {"under way", underWay, 2, 0, 0, InProgress, Sign::None, Answer::Remind},
           {"nearly done", underWay, 2, 2, 0, InProgress, Sign::None, Answer::Remind},
           {"all found", underWay, 2, 3, 0, ReadyToComplete, Sign::Thing, Answer::HandIn},
           {"saved as ready", write("InProgressQuests", R"("_progress": 3, "_currentState": 4)"), 2, 0, 0,
            ReadyToComplete, Sign::Thing, Answer::HandIn},
           {"one thing is nowhere, one is found",
            write("InProgressQuests", R"("_progress": 1, "_currentState": 3)", lost), 2, 0, 0, InProgress, Sign::None,
            Answer::Remind},
           {"its things have gone from the map", write("InProgressQuests", R"("_currentState": 3)"), 2, 0, 0,
            ReadyToComplete, Sign::Thing, Answer::HandIn},
           {"done", write("CompletedQuests", R"("_currentState": 5)"), 2, 0, 0, None, Sign::None, Answer::None},
       }) {
    Journey journey;
    auto& row = journey.Add("rosa", Single, "region_1");
    row.CoolDown = 60, row.QuestRepeatableType = OneTime;
    journey.progress.data.MapUserModel.RegionUserModels.clear();
    ReadJson(journey.progress.data, saved);
    journey.Open(regions);
    journey.Enter();
    journey.clock.now = journey.clock.now.AddSeconds(seconds);
    journey.Find(finds);
    journey.book.MoveOn();
    const auto* quest = journey.quests.GetCurrentQuest("rosa");
    const auto now = quest ? quest->GetState() : None;
    EXPECT_EQ(now, state) << what;
    EXPECT_EQ(GetSign(now), sign) << what;
    EXPECT_EQ(GetAnswer(now), answer) << what;
  }
}

TEST(Quests, FollowEachOther) {
  Journey journey;
  journey.Add("rosa_1", Start).QuestRepeatableType = OneTime;
  journey.Add("rosa_2", Default, "region_1").CoolDown = 60;
  journey.Add("omar_3", Finish, "region_1").QuestRepeatableType = Repeatable;
  journey.Add("omar_4", Single, "region_1");
  journey.Enter();
  EXPECT_EQ(journey.Read(), "rosa_1 Available, ");
  journey.Do("rosa");
  EXPECT_EQ(journey.Read(), "") << "the next one has a region of its own";
  journey.clock.now = journey.clock.now.AddSeconds(60);
  journey.map.Change(1);
  journey.map.TryUnlockNextRegion();
  EXPECT_EQ(journey.Read(), "rosa_2 Available, omar_4 Available, ") << "it has waited meanwhile";
  journey.Do("rosa");
  EXPECT_EQ(journey.Read(), "omar_4 Available, omar_3 Available, ");
  EXPECT_TRUE(journey.quests.StartQuest("omar", "omar_4"));
  EXPECT_TRUE(journey.quests.StartQuest("omar", ""));
  journey.Find(3);
  EXPECT_EQ(journey.Read(), "omar_4 ReadyToComplete, omar_3 ReadyToComplete, ") << "a find counts for both";
  EXPECT_TRUE(journey.quests.CompleteQuest("omar"));
  EXPECT_TRUE(journey.quests.CompleteQuest("omar"));
  EXPECT_EQ(journey.Read(), "rosa_2 Cooldown, ") << "the chain is back at once, without what comes only once";
}

TEST(Quests, ComeBackAFewAtATimeForAnotherReward) {
  Journey journey;
  journey.Open(3);
  for (auto* id : {"rosa_1", "rosa_2", "omar_1"}) journey.Add(id, Single);
  journey.Add("nora_1", Single, "region_2").QuestRepeatableType = OneTime;
  journey.rows.rows["rosa_1"].AltRewards.reset();
  journey.Enter();
  for (auto* giver : {"omar", "rosa", "rosa"}) journey.Do(giver);
  EXPECT_EQ(journey.Read(), "nora_1 Available, ") << "the last region has something new";
  journey.Do("nora");
  EXPECT_EQ(journey.Read(), "omar_1 Cooldown, ") << "one at a time, the oldest first";
  EXPECT_EQ(journey.quests.GetSecondsLeft(*journey.quests.FindQuest("omar_1")), 600);
  journey.quests.ReduceQuestCooldownTimer("omar_1", 700);
  journey.purse.got.clear();
  journey.Do("omar");
  EXPECT_EQ(journey.purse.got, Pay(2).front()->ToString() + "\n");
  EXPECT_EQ(journey.Read(), "rosa_1 Cooldown, ") << "then those done less often";
  EXPECT_EQ(journey.progress.data.QuestsModel.CompletedQuestModels.at("omar_1").CompletedTimes, 2);
  journey.quests.ReduceQuestCooldownTimer("rosa_1", 700);
  journey.purse.got.clear();
  journey.Do("rosa");
  EXPECT_EQ(journey.purse.got, Pay(1).front()->ToString() + "\n") << "the table names no other one";
}

TEST(Quests, TakeGarbageOfAnyKind) {
  Journey journey;
  auto& row = journey.Add("gustav", Single);
  row.QuestCondition = {.Count = 4, .IsGarbage = true};
  row.QuestRepeatableType = Repeatable;
  journey.map.ChangeWithClampCheck(3);
  journey.Enter();
  EXPECT_TRUE(journey.quests.StartQuest("gustav", ""));
  EXPECT_EQ(journey.Read(), "gustav InProgress, ");
  journey.map.ChangeWithClampCheck(2);
  EXPECT_EQ(journey.Read(), "gustav ReadyToComplete, ");
  EXPECT_TRUE(journey.quests.CompleteQuest("gustav"));
  EXPECT_EQ(journey.map.GetCurrentGarbage().Get(), 1) << "he keeps it";
  EXPECT_TRUE(journey.quests.StartQuest("gustav", ""));
  EXPECT_EQ(journey.Read(), "gustav InProgress, ") << "it doesn't complete itself for ever";
}

TEST(Quests, PayOnceBeforeAnybodyIsTold) {
  Journey journey;
  journey.Add("rosa", Single).rewards = {std::make_shared<data::RewardKey>(3), Pay(9).front()};
  journey.Add("omar", Single).rewards = {std::make_shared<data::RewardNoAds>(true)};
  journey.Enter();
  std::string told;
  auto completed = journey.quests.QuestCompleted().Subscribe([&](const QuestModel& quest) {
    told += fmt::format("{} {} key {} saved, ", quest.ID, journey.progress.data.KeysUserModel.KeysCollected.Get(),
                        journey.saves.count > 0);
    EXPECT_FALSE(journey.quests.CompleteQuest(quest.QuestGiverID));
  });
  EXPECT_FALSE(journey.quests.CompleteQuest("rosa")) << "nothing is found yet";
  journey.Do("rosa");
  EXPECT_EQ(journey.purse.got, "") << "only the first reward counts, and it is one key";
  const auto isReported = [&] { return journey.log.GetText().find("omar has no reward") != std::string::npos; };
  EXPECT_FALSE(isReported());
  journey.Do("omar");
  EXPECT_EQ(told, "rosa 1 key true saved, omar 1 key true saved, ") << "one that can't be paid holds nobody up";
  EXPECT_TRUE(isReported());
}

TEST(Quests, StayInTheSaveWithoutARow) {
  Journey journey;
  ReadJson(journey.progress.data,
           R"({"QuestsModel": {"AvailableQuests": {"old": {"ID": "old", "_currentState": 2}}}})");
  EXPECT_FALSE(journey.book.HasQuestToTake());
  journey.Open(1);
  journey.Enter();
  EXPECT_EQ(journey.Read(), "");
  EXPECT_TRUE(journey.progress.data.QuestsModel.AvailableQuests.contains("old"));
}

TEST(Quests, MarkTheLobbysTabWhenOneCanBeTaken) {
  Journey journey;
  journey.Add("rosa", Single).CoolDown = 60;
  EXPECT_FALSE(journey.book.HasQuestToTake()) << "nobody has met her";
  journey.Enter();
  EXPECT_FALSE(journey.book.HasQuestToTake()) << "she waits";
  journey.clock.now = journey.clock.now.AddSeconds(61);
  EXPECT_TRUE(journey.book.HasQuestToTake()) << "although nobody has been there since";
}

/// Nobody opens anything.
struct ClosedFeatures final : Implements<tutorials::IFeatureUnlockProvider, tutorials::IUnlockConditionTexts> {
  bool IsUnlocked(tutorials::FeatureType) const override { return false; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  std::string GetText(const data::SeasonEpisode&) const override { return {}; }
  std::string GetText(tutorials::FeatureType) const override { return "Play on"; }
};

TEST(JourneyTab, LetsInWhoeverHasBeenThere) {
  Journey journey;
  ClosedFeatures features;
  const JourneyTab tab(journey.map, journey.progress, features, features, journey.book);
  EXPECT_EQ(tab.GetLock(), "");
  journey.progress.data.MapUserModel.RegionUserModels.clear();
  EXPECT_EQ(tab.GetLock(), "Play on");
}

}  // namespace
}  // namespace game::journey
