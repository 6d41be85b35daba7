#include <gtest/gtest.h>

#include "game/daily/api/daily_levels.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/modes/episode_numbers.hpp"
#include "game/level/modes/spawn_strategy.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::level {
namespace {

EpisodeSettings Classic(int episode, std::string season = "countryside") {
  return {GameModeType::Classic, std::move(season), episode};
}

TEST(EpisodeSettings, SeasonsBeginAgainAfterTheirEnd) {
  struct Case {
    GameModeType mode;
    int episode, total, expected;
  };
  for (auto& [mode, episode, total, expected] : std::vector<Case>{
           {GameModeType::Classic, 10, 10, 10},
           {GameModeType::Classic, 11, 10, 2},
           {GameModeType::Classic, 19, 10, 10},
           {GameModeType::Classic, 20, 10, 2},
           {GameModeType::Premium, 11, 10, 1},
           {GameModeType::Premium, 20, 10, 10},
           {GameModeType::Premium, 21, 10, 1},
           {GameModeType::Classic, 4, 1, 1},
           {GameModeType::Premium, 4, 0, 1},
       })
    EXPECT_EQ(GetNextEpisodeNumber({mode, "s", episode}, total), expected) << int(mode) << ": " << episode;
}

TEST(EpisodeSettings, NameTheirMusic) {
  EXPECT_EQ(MelodyNameString(Classic(2)), "bg_music_1");
  EXPECT_EQ(MelodyNameString(Classic(2, "fireside")), "bg_music_fireside");
  EXPECT_EQ(MelodyNameString({GameModeType::Daily, "s", -4}), "bg_music_daily_1");
  EXPECT_EQ(MelodyNameString({GameModeType::Daily, "s", 9}), "bg_music_daily_3");
}

TEST(GameModes, NameTheLevelsTemplate) {
  LevelStage stage;
  auto getKey = [&](const EpisodeSettings& episode) {
    return stage.modes.CreateGameModeFor(episode.GameModeType)->GetEpisodeAssetKey(episode);
  };
  EXPECT_EQ(getKey(Classic(2)), "Classic_1_2");
  EXPECT_EQ(getKey(Classic(4)), "Classic_1_2") << "after its last episode";
  EXPECT_EQ(getKey(Classic(1, "fireside")), "fireside_1");
  EXPECT_EQ(getKey({GameModeType::Premium, "fireside", 4}), "fireside_1");
  EXPECT_EQ(getKey({GameModeType::Event, "fair", 12}), "Event_fair_12");
  EXPECT_THROW(stage.modes.CreateGameModeFor(GameModeType(9)), std::out_of_range);
}

TEST(GameModes, UnlockTheNextSeason) {
  LevelStage stage;
  std::vector<std::string> unlocked;
  auto heard = stage.events.OnSeasonUnlock().Subscribe([&](const std::string& id) { unlocked.push_back(id); });
  auto mode = stage.modes.CreateGameModeFor(GameModeType::Classic);
  auto& next = stage.seasons.seasons[1];

  mode->ChangeProgressOnEpisodeComplete(Classic(1));
  EXPECT_FALSE(mode->IsNextSeasonUnlocked("countryside"));
  next.ContentStatus = data::ContentStatus::Preview;
  mode->ChangeProgressOnEpisodeComplete(Classic(2));
  mode->TryUnlockNextSeasonOnGameEnter();
  EXPECT_TRUE(unlocked.empty()) << "its levels aren't in the game";

  next.ContentStatus = data::ContentStatus::InGame;
  mode->TryUnlockNextSeasonOnGameEnter();
  EXPECT_EQ(unlocked, std::vector<std::string>{"fireside"});
  EXPECT_TRUE(mode->IsNextSeasonUnlocked("countryside"));
  mode->TryUnlockNextSeasonOnGameEnter();
  mode->ChangeProgressOnEpisodeComplete(Classic(3));
  EXPECT_EQ(unlocked.size(), 1);
}

/// The names of the objects that can be seen, with their indexes.
struct SpawnTest : testing::Test {
  void Start(const std::vector<std::string>& items, int maxCount) {
    stage.StartLevel(items);
    for (auto* object : stage.mediator->GetAllHiddenObjects().GetNotFoundObjects()) objects.push_back(object);
    strategy.emplace(maxCount);
    strategy->Initialize(objects);
  }
  std::string GetShown() const {
    std::string shown;
    for (auto* object : objects)
      if (dynamic_cast<HiddenObject&>(*object).GetObject().IsActive())
        shown += fmt::format("{}{} ", object->GetID(), object->GetIndexOnMap());
    return shown;
  }
  void Find(int index) {
    objects[index]->HideImmediately();
    strategy->TrySpawnNextOnFound(*objects[index]);
  }
  void Restore(int index, const std::vector<int>& saved) {
    objects[index]->HideImmediately();
    strategy->TrySpawnNextWithoutFoundItems(*objects[index], saved);
  }

  LevelStage stage;
  std::vector<IHiddenObject*> objects;
  std::optional<LevelObjectsSpawnStrategyMaxCountOnStart> strategy;
};

TEST_F(SpawnTest, EachFindBringsTheNextCopy) {
  Start({"a", "a", "a", "b", "c", "c"}, 3);
  EXPECT_EQ(GetShown(), "a0 b3 c4 ");
  Find(3);
  EXPECT_EQ(GetShown(), "a0 a1 c4 ");
  Find(0);
  EXPECT_EQ(GetShown(), "a1 a2 c4 ");
}

TEST_F(SpawnTest, ShowsAtLeastOneOfEachPicture) {
  Start({"a", "b", "c", "d"}, 2);
  EXPECT_EQ(GetShown(), "a0 b1 c2 d3 ");
}

TEST_F(SpawnTest, PassesOverWhatWasFoundBefore) {
  Start({"a", "a", "a", "b", "b", "b"}, 2);
  std::vector<int> saved{0, 1, 2};
  Restore(0, saved);
  EXPECT_EQ(GetShown(), "b3 ");
  Restore(1, saved);
  EXPECT_EQ(GetShown(), "b3 b4 ");
  Restore(2, saved);
  EXPECT_EQ(GetShown(), "b3 b4 b5 ");
}

TEST_F(SpawnTest, BringsBackNothingThatWasFound) {
  Start({"a", "a", "a", "b", "b"}, 2);
  objects[1]->ForceFind();
  objects[4]->ForceFind();
  Find(0);
  EXPECT_EQ(GetShown(), "a2 b3 ");
  Find(2);
  EXPECT_EQ(GetShown(), "b3 ");
}

TEST(GameModes, ShowAsManyThingsOfADailyLevelAsItSaysOrAsAllDo) {
  struct Levels final : Implements<daily::IDailyLevelBundleProvider> {
    const daily::DailyLevelBundleData& GetDailyLevelDataBySheetID(std::string_view) const override { return level; }
    OrderedMap<std::string, std::vector<std::string>> GetLevelIDsByBundleID() const override { return {}; }
    daily::DailyLevelBundleData level;
  };
  for (auto [own, common, expected] : std::vector<std::array<int, 3>>{{2, 3, 2}, {0, 3, 3}, {0, 0, 5}}) {
    LevelStage stage;
    Levels levels;
    levels.level.MaxShownObjectsCount = own;
    Table<daily::DailyLevelsGlobalConfigData> all;
    if (common > 0) all.rows["1"].MaxShownObjectsCount = common;
    stage.project.BindInstance(levels).Interfaces();
    stage.project.BindInstance(all).Interfaces();
    stage.StartLevel({"a", "a", "a", "a", "a"});
    const auto things = stage.mediator->GetAllHiddenObjects().GetNotFoundObjects();
    stage.modes.CreateGameModeFor(GameModeType::Daily)
        ->CreateLevelObjectsSpawnStrategy({GameModeType::Daily, "d", 1})
        ->Initialize({things.begin(), things.end()});
    EXPECT_EQ(int(stage.mediator->GetAllHiddenObjects().GetCurrentStaticOrProducedActiveObjects().size()), expected);
  }
}

TEST_F(SpawnTest, ALevelMayBeEmpty) {
  Start({}, 30);
  EXPECT_EQ(GetShown(), "");
}

}  // namespace
}  // namespace game::level
