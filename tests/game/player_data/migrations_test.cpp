#include <gtest/gtest.h>

#include "engine/records/json.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/core/api/time_user_model.hpp"
#include "game/events/api/events.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/saved_progress.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"

namespace game::player_data {
namespace {

/// As it stands in a file.
template <class Row>
struct Written final : Table<Row> {
  explicit Written(std::string_view json) { ReadJson(this->rows, json); }
};

struct Event final : Extends<data::SeasonConfigBase, events::IEventSeasonConfig> {
  explicit Event(std::string id) {
    ID = id;
    term.EndDate = {2022, 1, 7};
  }
  level::GameModeType GetGameMode() const override { return level::GameModeType::Event; }
  const std::string& GetName() const override { return ID; }
  const events::EventTerm& GetTerm() const override { return term; }
  events::EventTerm term;
};

struct Events final : Implements<data::ISeasonConfigsProvider> {
  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override {
    return {&christmas, &valentine};
  }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view) const override { return christmas; }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return -1; }
  Event christmas{"Christmas"}, valentine{"Valentine"};
};

struct MigrationTest : testing::Test {
  MigrationTest() {
    quests.rows["q1"].OpenedRegionID = quests.rows["q2"].OpenedRegionID = "region_0";
    quests.rows["q1"].QuestCondition.Count = 4;
    quests.rows["q2"].QuestRepeatableType = journey::QuestRepeatableType::Repeatable;
    quests.rows["q3"].OpenedRegionID = "region_5";
  }

  void BindTables(Container& container) {
    container.BindInstance(classic).Interfaces();
    container.BindInstance(premium).Interfaces();
    container.BindInstance(features).Interfaces();
    container.BindInstance(quests).Interfaces();
    container.BindInstance(regions).Interfaces();
    container.BindInstance(events).Interfaces();
  }

  /// Reads a saved game with one more part, and returns what has become of the given part.
  std::string Migrate(const std::string& containers, const std::string& key,
                      ProgressSourceType source = ProgressSourceType::Local) {
    auto& service = run.container.Get<IUserDataSerializationService>();
    const auto once = service.Deserialize(R"({"Containers":[)" + containers + "]}", source);
    const auto twice = service.Deserialize(service.Serialize(once, source), source);
    EXPECT_EQ(service.Serialize(once, source), service.Serialize(twice, source)) << "the second time changed something";
    return once.Containers.contains(key) ? once.Containers.at(key) : "";
  }

  CapturedLog log;
  Profile profile;
  Written<data::SeasonConfig> classic{R"({"countryside":{},"asian_adventure":{},"desert_city":{}})"};
  Written<data::PremiumSeasonConfig> premium{R"({"city_of_love":{},"venice":{}})"};
  Written<tutorials::FeatureUnlockConfigData> features{
      R"({"0":{"Feature":"Journey","UnlockCondition":{"SeasonID":"countryside","Episode":3}},
          "1":{"Feature":"Events","UnlockCondition":{"SeasonID":"countryside","Episode":9}}})"};
  Table<journey::JourneyQuestConfigData> quests;
  Written<journey::RegionSheetData> regions{R"({"0":{"RegionID":"region_0"},"1":{"RegionID":"region_1"}})"};
  Events events;
  GameRun run{profile, [this](Container& container) { BindTables(container); }};
};

/// "countryside", episode 5.
std::string Season(const std::string& id, int episode, int mode = 0, const std::string& found = "") {
  return fmt::format(R"({{"RecentEpisodeSettings":{{"GameModeType":{},"SeasonNumber":-1,"EpisodeNumber":{},)"
                     R"("SeasonID":"{}"}},"FoundIndexes":[{}],"ExcludedHiddenBoostersIndexes":[]}})",
                     mode, episode, id, found);
}
std::string Seasons(const std::string& list) {
  return R"({"SeasonsProgress":{"Seasons":[)" + list + R"(],"_lastEpisodePlayedSeasonID":""}})";
}
std::string Part(const std::string& key, const std::string& data) {
  return fmt::format(R"({{"UniqKey":"{}","Data":{}}})", key, data);
}

TEST_F(MigrationTest, BringOldSavedGamesUpToDate) {
  profile.data.Write(".event_Valentine.json",
                     R"({"Players":[{"points":{"Value":300}},{"points":{"Value":200}},{"points":{"Value":100}}]})");
  const std::string numbered =
      R"({"RecentEpisodeSettings":{"GameModeType":0,"SeasonNumber":NUMBER,"EpisodeNumber":2}})";
  const auto withNumber = [&](std::string number) {
    return std::string(numbered).replace(numbered.find("NUMBER"), 6, number);
  };
  const auto events = [](const std::string& members) { return Part("EventUserData", "{" + members + "}"); };
  const std::string journey =
      R"({"QuestsModel":{"AvailableQuests":{"q9":{"ID":"q9"}}},"MapUserModel":{"RegionUserModels":[{"RegionID":)"
      R"("region_0","QuestItemChains":[{}]}]},"KeysUserModel":{"KeysCollected":{"Value":3,"HasValue":true}},)"
      R"("AbilitiesModel":{"Any":1}})";

  struct Case {
    std::string before, key;
    /// Everything, or a piece of it.
    std::string after;
    ProgressSourceType source = ProgressSourceType::Local;
  };
  const Case cases[] = {
      // numbers become ids, by the list's order where there is none
      {Part("ClassicModeUserData", Seasons(withNumber("1") + "," + withNumber("-1"))), "ClassicModeUserData",
       Seasons(Season("countryside", 2) + "," + Season("asian_adventure", 2))},
      // premium seasons leave the classic ones, but replace nothing
      {Part("ClassicModeUserData", Seasons(Season("countryside", 5) + "," + Season("venice", 3))),
       "PremiumModeUserData", Seasons(Season("venice", 3, 2))},
      {Part("ClassicModeUserData", Seasons(Season("countryside", 5) + "," + Season("venice", 3))),
       "ClassicModeUserData", Seasons(Season("countryside", 5))},
      {Part("ClassicModeUserData", Seasons(Season("venice", 3))) + "," +
           Part("PremiumModeUserData", Seasons(Season("venice", 8, 2))),
       "PremiumModeUserData", Seasons(Season("venice", 8, 2))},
      {Part("PremiumModeUserData", Seasons(Season("venice", 8, 0))), "PremiumModeUserData",
       Seasons(Season("venice", 8, 2))},
      // so do coins and locations
      {Part("CurrenciesUserData",
            R"({"SpawnedCoinsDataFacade":{"_coinsOnSeasons":{"1":{"EpisodeNumber":4},"15":{},"99":{}}}})"),
       "CurrenciesUserData",
       R"({"SpawnedCoinsDataFacade":{"_coinsOnSeasons":null,"LastTimeStackCoinsUsed":0,"UsedStackCoinsCount":0,)"
       R"("_coinsOnSeasonsNew":{"countryside":{"EpisodeNumber":4,"SingleCoins":null,"StackCoins":null},)"
       R"("winter_wounderland":{"EpisodeNumber":0,"SingleCoins":null,"StackCoins":null},)"
       R"("99":{"EpisodeNumber":0,"SingleCoins":null,"StackCoins":null}}},"LastLevelEndBonusIndex":0})"},
      {Part("CurrenciesStorageUserData",
            R"({"amounts":{"Coin":{"Value":5,"HasValue":true}},"SpawnedValuablesOnAllSeasons":{"allValuables":{"Coin":)"
            R"({"_valuablesOnSeason":{"1":{"EpisodeNumber":4,"ValuableModels":[{"IsDisabled":true}]}}}}}})"),
       "CurrenciesStorageUserData",
       R"({"Coin":{"_valuablesOnSeason":null,"_valuablesOnSeasonNew":)"
       R"({"countryside":{"EpisodeNumber":4,"ValuableModels":[{"IsDisabled":true}]}}}})"},
      {Part("LocationRewardUserData", R"({"LocationsIDs":[3,3]})"), "LocationRewardUserData",
       R"({"LocationsIDs":null,"SeasonsIDs":["desert_city"]})"},
      // what was found stays on the device
      {Part("ClassicModeUserData", Seasons(Season("countryside", 5, 0, "7"))), "ClassicModeUserData",
       Seasons(Season("countryside", 5, 0, "7"))},
      {Part("ClassicModeUserData", Seasons(Season("countryside", 5, 0, "7"))), "ClassicModeUserData",
       Seasons(Season("countryside", 5)), ProgressSourceType::Cloud},
      // features that opened long ago
      {Part("ClassicModeUserData", Seasons(Season("countryside", 5))), "OneTimeEventsUserData", R"("JourneyUnlock")"},
      // live events
      {events(R"("Ranking":{"EventPoints":{"Valentine":200}})"), "EventUserData",
       R"("Christmas":{"EventID":"Christmas","EventName":"Christmas","Score":0,"Place":50,)"
       R"("FinishDate":"2022-01-07T00:00:00"},"Valentine":{"EventID":"Valentine","EventName":"Valentine",)"
       R"("Score":200,"Place":2,)"},
      {events(R"("Ranking":{"Points":120},"EventsHistory":{"CompletedEvents":{"Patrick":{"Score":20}}})"),
       "EventUserData", R"("Points":0,"EventPoints":{"Easter":100})"},
      {events(R"("Ranking":{"Points":120},"EventsHistory":{"CompletedEvents":{"Patrick":{"Score":200}}})"),
       "EventUserData", R"("Points":0,"EventPoints":{"Easter":0})"},
      {events(R"("Extension":{"ExtensionUserData":[{"EventID":null},{"EventID":"Easter","IsOver":true}]})"),
       "EventUserData", R"("Extension":{"ExtensionUserData":[{"EventID":"Easter","IsOver":true}]})"},
      {events(R"("UserProgress":{"ProgressUserData":[null,{"EventID":"venice"},{"EventID":"Christmas","X":1}]})"),
       "EventUserData", R"("ProgressUserData":[{"EventID":"Christmas","X":1}])"},
      // the journey
      {Part("JourneyModeUserData", "{}") + "," +
           Part("AvatarUserData", R"({"Avatar":{"AvailableParts":["item_special_fairy","item_special_magnet"]}})"),
       "AbilityStorageUserData",
       R"("amounts":{"Fairy":{"Value":10,"HasValue":true},"Magnet":{"Value":15,"HasValue":true}})"},
      {Part("JourneyModeUserData", journey), "JourneyModeUserData",
       R"("RegionUserModels":[{"RegionID":"region_0","QuestItemChains":[],)"
       R"("RegionGarbageUserModel":{"ChainUserModel":null,"LastTimeItemSpawned":0}},{"RegionID":"region_1")"},
      {Part("JourneyModeUserData", journey), "JourneyModeUserData",
       R"("AvailableQuests":{},"CompletedQuestModels":{"q1":{"QuestID":"q1","CompletedTimes":1}}})"},
      {Part("JourneyModeUserData", journey), "JourneyModeUserData", R"("Any":1)"},
      // boosters and purchases
      {Part(
           "BoostersUserData",
           R"({"BoostersCountProgress":{"BoosterAmounts":[{"BoosterType":0,"Value":2},{"BoosterType":8,"Value":5}]}})"),
       "BoostersStorageUserData",
       R"("amounts":{"Search":{"Value":2,"HasValue":true},"Pepper":{"Value":5,"HasValue":true}})"},
      {Part("PurchaseUserData", R"({"BoughtProducts":["coins_1"]})"), "PurchaseUserData",
       R"({"_boughtProductsWithLocalDate":[{"ProductID":"coins_1","_boughtDate":"03/15/2024 14:05:09"}],)"
       R"("BoughtProducts":[])"},
  };
  for (auto& [before, key, after, source] : cases) {
    const std::string migrated = Migrate(before, key, source);
    EXPECT_NE(migrated.find(after), std::string::npos) << before << "\nbecame\n" << migrated << "\nand not\n" << after;
  }
}

TEST_F(MigrationTest, SeasonsThatTheTableLacksWaitUntilItHasThem) {
  const std::string known = Season("countryside", 5);
  std::string unknown = Season("atlantis", 7);
  unknown.insert(unknown.size() - 1, R"(,"Mood":"happy")");
  const std::string before = Part("ClassicModeUserData", Seasons(known + "," + unknown));
  EXPECT_EQ(Migrate(before, "ClassicModeUserData"), Seasons(known));

  auto& service = run.container.Get<IUserDataSerializationService>();
  const auto progress = service.Deserialize(R"({"Containers":[)" + before + "]}", ProgressSourceType::Local);
  classic.rows["atlantis"];
  const std::string text = service.Serialize(progress, ProgressSourceType::Local);
  EXPECT_EQ(service.Deserialize(text, ProgressSourceType::Local).Containers.at("ClassicModeUserData"),
            Seasons(known + "," + unknown));

  EXPECT_EQ(Migrate(Part("ClassicModeUserData", Seasons(unknown)), "ClassicModeUserData"), Seasons(unknown));
  classic.rows.erase("atlantis");
  EXPECT_EQ(Migrate(Part("ClassicModeUserData", Seasons(unknown)), "ClassicModeUserData"),
            Seasons(Season("countryside", 1)))
      << "there always is a season to play";

  classic.rows.clear();
  EXPECT_EQ(Migrate(before, "ClassicModeUserData"), Seasons(known + "," + unknown)) << "an empty table knows nothing";
}

// The last season of the progress opens the next one.
TEST_F(MigrationTest, ASeasonThatComesBackIsNotTheNewest) {
  const std::string seasons = Seasons(Season("countryside", 15) + "," + Season("asian_adventure", 4));
  const auto all = classic.rows;
  auto& service = run.container.Get<IUserDataSerializationService>();
  std::string text = R"({"Containers":[)" + Part("ClassicModeUserData", seasons) + "]}";
  for (std::string missing : {"countryside", "asian_adventure", ""}) {
    classic.rows = all;
    classic.rows.erase(missing);
    const auto progress = service.Deserialize(text, ProgressSourceType::Local);
    text = service.Serialize(progress, ProgressSourceType::Local);
    if (missing.empty()) EXPECT_EQ(progress.Containers.at("ClassicModeUserData"), seasons);
  }
}

TEST_F(MigrationTest, TheOldestRecordBecomesTheProgressOnce) {
  profile.preferences.SetText(
      "Progress",
      R"({"ClassicModeProgress":{"SeasonsProgress":{"Seasons":[{"RecentEpisodeSettings":{"EpisodeNumber":12},)"
      R"("FoundIndexes":[3]},{"RecentEpisodeSettings":{"EpisodeNumber":2}}]}},"SecondsInGame":90.5,"NoAds":true,)"
      R"("BoostersCountProgress":{"BoosterAmounts":[{"BoosterType":1,"Value":6}]},)"
      R"("PurchasesProgress":{"_boughtProducts":["no_ads"]},"BuildVersionHasGDUpdate1_2":true})");
  for (int start = 0; start < 2; ++start) {
    GameRun next(profile);
    auto& classic = next.Get<ClassicModeProgress>();
    EXPECT_EQ(classic.RecentEpisodeInSeason("countryside"), 12);
    EXPECT_EQ(classic.RecentEpisodeInSeason("asian_adventure"), 2);
    EXPECT_EQ(classic.SeasonsProgress.Seasons.at(0).FoundIndexes, std::vector{3});
    EXPECT_EQ(next.Get<core::TimeUserModel>().SecondsInGame, 90.5);
    EXPECT_TRUE(next.Get<ads::AdsUserModel>().NoAds);
    EXPECT_EQ(next.Get<ValuableStorage<boosters::BoosterType>>().GetAmount(boosters::BoosterType::Compass), 6);
    EXPECT_TRUE(next.Get<PurchasesProgress>().HasPurchased("no_ads"));
    // A crash from here on may lose neither the progress nor the mark.
    EXPECT_NE(profile.preferences.GetText("UserData").find("asian_adventure"), std::string::npos);
    EXPECT_TRUE(profile.preferences.Has("ProgressMigrated"));
  }
}

}  // namespace
}  // namespace game::player_data
