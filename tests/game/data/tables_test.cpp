#include <gtest/gtest.h>
#include <regex>
#include <set>
#include <sstream>

#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/game/data/data_stage.hpp"

namespace game::data {
namespace {

struct Fruit final : SheetData {
  static constexpr Sheet kSheet{"Fruit", "[Garden]Fruit"};
  int Weight = 1;
  BOOST_DESCRIBE_CLASS(Fruit, (SheetData), (Weight), (), ())
};
struct Stone final {
  static constexpr Sheet kSheet{"Stone", "Stones"};
  int Weight = 1;
  BOOST_DESCRIBE_CLASS(Stone, (), (Weight), (), ())
};

std::string GetKeys(const auto& table) {
  std::string keys;
  for (auto& [key, row] : table) keys += fmt::format("{}={} ", key, row.Weight);
  return keys;
}

TEST(Tables, KeepTheirOrderAndLeaveOutWhatIsWrong) {
  DataStage stage;
  stage.AddTable<Fruit>(R"({
    "plum": {"ID": "plum", "Weight": 3, "Colour": "blue"},
    "apple": {"Weight": 7},
    "pear": {"ID": "pear", "Weight": "heavy"},
    "x": {"ID": "plum", "Weight": 4},
    "fig": {}, "nut": null, "lime": []
  })");
  stage.AddTable<Stone>(R"({"0": {"Weight": 9}, "1": {"Weight": 8}})");

  const auto& fruit = stage.GetTable<Fruit>();
  EXPECT_EQ(GetKeys(fruit), "plum=3 apple=7 fig=1 ");
  EXPECT_EQ(fruit.at("apple").ID, "apple");
  EXPECT_EQ(GetKeys(stage.GetTable<Stone>()), "0=9 1=8 ");

  const std::string log = stage.log.GetText();
  for (auto line : {"Fruit goes without a row: row pear: Weight: \"heavy\" is not a whole number",
                    "there are two rows plum", "row nut: null is no row", "row lime: "})
    EXPECT_NE(log.find(line), log.npos) << line;
  EXPECT_EQ(stage.log.entries.size(), 4u) << log;
}

TEST(Tables, AreEmptyWhenTheirFileIsBroken) {
  DataStage stage;
  stage.AddTable<Fruit>(R"({"plum": {"Weight": 3})");
  BindSheet<Stone>(stage.container);
  EXPECT_TRUE(stage.GetTable<Fruit>().empty());
  EXPECT_TRUE(stage.GetTable<Stone>().empty());
  const std::string log = stage.log.GetText();
  EXPECT_NE(log.find("Can't deserialize sheet data container! Fruit: "), log.npos) << log;
  EXPECT_NE(log.find("Stone: it is not in the profile Game"), log.npos) << log;
}

std::multiset<std::string> FindRowClasses() {
  const std::regex sheet(R"re(\n  static constexpr (?:data::)?Sheet kSheet\{"(\w+)")re");
  std::multiset<std::string> names;
  for (auto& entry : std::filesystem::recursive_directory_iterator("game")) {
    if (!entry.is_regular_file()) continue;
    const std::string text = Disk::Real().Read(entry.path()).value();
    for (std::sregex_iterator match(text.begin(), text.end(), sheet), end; match != end; ++match)
      names.insert((*match)[1]);
  }
  return names;
}

TEST(Tables, OfTheGameAreKnownAndHaveNoFaults) {
  WholeGame game;

  const CapturedLog log;
  std::multiset<std::string> known;
  for (auto* sheet : game.project.GetAll<ISheetDataContainer>()) {
    known.emplace(sheet->GetSheet().File);
    sheet->GetRowCount();
  }
  EXPECT_EQ(known, FindRowClasses());
  EXPECT_EQ(log.GetText(), "");
}

/// By another name, nothing that the server has for a table would arrive.
TEST(Tables, OfTheGameHaveTheNamesThatTheServerKnows) {
  std::istringstream known(R"(
Achievements AttributionRevenueTokens AttributionTokens Classic ClassicAmount Coins CollectionConfigs CollectionItems
CollectionMetaConfig CollectionRewards DailySignInReward EnergyClassic EnergyConfig EventLevelConfig EventVariables
FeatureUnlockConfig FieldValuablesSingleRewards JourneyAbilities JourneyItems JourneyMap JourneyPassData
JourneyPassRewardData JourneyPassRewardLists JourneyQuests JourneyShopProduct JourneyVariables LevelEndBonus
NoAdsDynamic OfferChestGrouped PointsMultiplierConfig PreloaderTipsConfig ProgressiveOfferReward ShopExchange
ShopProducts Tasks TasksReward ValuablesInitial WardrobeCostumes WardrobeItems WardrobeParts [Classic]Config
[CoinShop]Avatars [CoinShop]Content [CoinShop]Refresh [Collection]Charge [Collection]EpicCollectorReward
[Collection]Group [Collection]Items [Collection]Rewards [Collection]Spawn [Collection]Unlock [Collection]Variables
[Collections]Bundles [Daily]HiddenObjectConfig [Event]RankingRewards [Events]BotConfig [Events]BotName
[Events]BotPoints [Events]ChallengeRewards [Events]Config [Events]EventExtensionData [Events]EventPassData
[Events]EventRewardLists [Events]Events [Events]RewardData [Events]TicketsData [Journey]JourneyExtensionData
[NEW]BundleReward [NEW]DailyLevelConfig [NEW]DailyLevels [NEW]LevelBundleData [Offer]Config [Offer]OneTimeOffer
[Premium]Config [Premium]HiddenObjectConfig [Shop]FreeGift [Shop]NoADSBundles [Shop]PremiumPurchasable
[Shop]PurchaseAnalyticsRules [Shop]RemovedProducts [Shop]SubscriptionBonus [Shop]SubscriptionProducts
[Shop][Events]Bundles [Shop][Events]LimitedTimeOffer [WOF]FakeRewards [WOF]Rewards [WOF]SpinPrice
)");
  WholeGame game;
  std::set<std::string> names;
  for (auto* sheet : game.project.GetAll<ISheetDataContainer>()) names.emplace(sheet->GetSheet().SheetName);
  EXPECT_EQ(names, std::set<std::string>(std::istream_iterator<std::string>(known), {}));
}

TEST(SheetProfiles, FollowTheSpreadsheets) {
  ProfileSerializeModels profiles;
  for (auto& [name, guid] : {std::pair("Game", "1"), {"Copy", "1"}, {"Test", "2"}}) {
    ProfileSerializeModel profile;
    profile.ProfileModel = {{name}, guid};
    profiles.Add(profile);
  }
  ASSERT_EQ(profiles._profiles.size(), 2u);
  EXPECT_EQ(profiles._profiles[1].GetName(), "Test");

  ProfileSerializeModel& game = profiles._profiles[0];
  const std::pair<std::string_view, std::string_view> cases[]{{"ab", "ab"}, {"cb", "bc"}, {"bca", "bca"}, {"", ""}};
  for (auto& [wanted, expected] : cases) {
    std::vector<SerializableType> rows;
    for (char row : wanted) rows.push_back({std::string(1, row)});
    game.CleanRedundantOrAddNewContainerModel(rows);
    std::string tables;
    for (auto& table : game._containerSerializeModels) tables += table.GetFileName();
    EXPECT_EQ(tables, expected);
  }

  EXPECT_EQ(GetRange({"EnergyConfigData", "EnergyConfig"}), "EnergyConfig!A1:B6");
  EXPECT_EQ(GetRange(SeasonConfig::kSheet), "[Classic]Config!A1:Z1000");
}

TEST(Tables, OfTheGameAreAllListed) {
  const SpreadSheetsDatabase database(GetContentFolder(), "Game");
  std::set<std::string> listed, files;
  for (auto& table : database.GetProfile()._containerSerializeModels) listed.emplace(table.GetFileName());
  for (auto& entry : std::filesystem::directory_iterator(GetContentFolder() / "tables"))
    if (entry.path().extension() == ".json") files.insert(entry.path().stem());
  EXPECT_EQ(listed, files);
}

}  // namespace
}  // namespace game::data
