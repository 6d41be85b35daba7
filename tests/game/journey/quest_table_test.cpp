#include <gtest/gtest.h>

#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "game/data/api/rewards.hpp"
#include "game/journey/api/quests.hpp"
#include "tests/game/journey/tables.hpp"

namespace game::journey {
namespace {

using Row = JourneyQuestConfigData;

bool IsFirst(const Row& row) { return row.QuestType == QuestType::Start || row.QuestType == QuestType::Single; }
bool IsLast(const Row& row) { return row.QuestType == QuestType::Finish || row.QuestType == QuestType::Single; }

struct QuestTable : testing::Test {
  std::vector<Row> quests = ReadTable<Row>();
  std::vector<RegionSheetData> regions = ReadTable<RegionSheetData>();
};

TEST_F(QuestTable, ChainsClose) {
  ASSERT_FALSE(quests.empty());
  EXPECT_TRUE(IsFirst(quests.front()));
  std::string first;
  for (std::size_t i = 0; i < quests.size(); ++i) {
    const Row& row = quests[i];
    if (IsFirst(row)) first = row.ID;
    const bool isEnd = i + 1 == quests.size() || IsFirst(quests[i + 1]);
    EXPECT_EQ(IsLast(row), isEnd) << row.ID;
    EXPECT_EQ(row.NextQuestID, isEnd ? first : quests[i + 1].ID) << row.ID;
  }
}

TEST_F(QuestTable, PaysOnlyWhatPeopleCanGive) {
  std::set<std::string> pieces;
  for (auto& piece : ReadTable<characters::WardrobeItemData>())
    if (piece.questReward) pieces.insert(piece.id);
  std::set<std::string> won;
  for (auto& row : quests) {
    QuestModel quest;
    quest.Rewards = row.rewards;
    EXPECT_NE(GetRewardItemID(quest), "") << row.ID;
    if (auto* piece = dynamic_cast<const data::RewardWardrobeItem*>(row.rewards.front().get())) {
      EXPECT_TRUE(pieces.contains(piece->ItemID)) << row.ID << ": the wardrobe doesn't say where it is to be had";
      EXPECT_TRUE(won.insert(piece->ItemID).second) << row.ID << ": somebody else gives it";
    }
    quest.Rewards = row.AltRewards.value_or(data::Rewards());
    const bool comesAgain = row.QuestRepeatableType == QuestRepeatableType::CanBeRepeatable;
    EXPECT_TRUE(!comesAgain || !GetRewardItemID(quest).empty()) << row.ID << " pays nothing the next time";
  }
  EXPECT_EQ(won, pieces) << "the wardrobe promises them";
}

TEST_F(QuestTable, FindsPeopleAndThingsOnTheMap) {
  std::map<std::string, int> homes, places, wanted;
  std::set<std::string> things, open;
  for (auto& item : ReadTable<JourneyItemSheetData>())
    if (!item.IsGarbage()) things.insert(item.ItemID);
  const int garbageMax = ReadTable<JourneyVariablesData>().front().GarbageMax;
  for (auto& region : regions) {
    const auto layout = ReadLayout(region.RegionID);
    open.insert(region.RegionID);
    for (auto& person : layout.QuestGivers) ++homes[person.Id];
    for (auto& place : layout.Items) ++places[place.Id];

    // The most that all chains can ask for at once.
    std::map<std::string, int> chain;
    const auto count = [&] {
      for (auto& [id, most] : std::exchange(chain, {})) wanted[id] += most;
    };
    wanted.clear();
    for (auto& row : quests) {
      if (IsFirst(row)) count();
      if (!open.contains(row.OpenedRegionID)) continue;
      const auto& wish = row.QuestCondition;
      EXPECT_GT(wish.Count, 0) << row.ID;
      EXPECT_EQ(homes[row.CharacterID], 1) << row.ID << ": " << row.CharacterID << " needs one home";
      if (wish.IsGarbage) {
        EXPECT_LE(wish.Count, garbageMax) << row.ID;
      } else {
        EXPECT_TRUE(things.contains(wish.ID)) << row.ID;
        EXPECT_GT(wish.ItemsPerRegion, 0) << row.ID;
        chain[wish.ID] = std::max(chain[wish.ID], wish.Count);
      }
    }
    count();
    for (auto& [id, most] : wanted) EXPECT_LE(most, places[id]) << id << " up to " << region.RegionID;
  }
  for (auto& row : quests) EXPECT_TRUE(open.contains(row.OpenedRegionID)) << row.ID;
}

TEST_F(QuestTable, HasTheKeysForAllGates) {
  EXPECT_EQ(regions.front().KeyToUnlockNext, 1) << "a new player needs no more than the first quest";
  std::set<std::string> open;
  int keys = 0;
  for (auto& region : regions) {
    open.insert(region.RegionID);
    for (auto& row : quests)
      keys += row.OpenedRegionID == region.RegionID && dynamic_cast<const data::RewardKey*>(row.rewards.front().get());
    keys -= region.KeyToUnlockNext;
    EXPECT_GE(keys, 0) << region.RegionID;
  }
}

TEST_F(QuestTable, HasWordsForEveryQuest) {
  for (auto* language : {"en", "de"}) {
    const auto texts =
        Read<OrderedMap<std::string, std::string>>(fmt::format("content/texts/{}/quests.json", language));
    for (auto& row : quests)
      for (auto* end : {"_StartText", "_FinishText"}) EXPECT_TRUE(texts.contains(row.ID + end)) << row.ID << end;
    EXPECT_EQ(texts.size(), 2 * quests.size()) << "nobody says the others";
  }
}

}  // namespace
}  // namespace game::journey
