#include <gtest/gtest.h>
#include <set>

#include "engine/files/content.hpp"
#include "game/data/seasons/season_configs_provider.hpp"
#include "game/data/seasons/season_versions.hpp"
#include "tests/game/data/data_stage.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::data {
namespace {

using enum level::GameModeType;

/// Rows of one table may belong to different modes.
struct Festival final : SeasonConfigBase {
  static constexpr Sheet kSheet{"Festival", "Festival"};
  level::GameModeType Mode = Event;
  level::GameModeType GetGameMode() const override { return Mode; }
  BOOST_DESCRIBE_CLASS(Festival, (SeasonConfigBase), (Mode), (), ())
};

struct Seasons : testing::Test {
  Seasons() {
    stage.AddTable<Festival>(R"({"snowballs": {}, "lanterns": {"Mode": "Premium"}})");
    stage.AddTable<SeasonConfig>(R"({
      "countryside": {"HtmlColor": "#ff8000", "EpisodesCount": 7},
      "asian_adventure": {"CompleteEpisodeToUnlock": 5},
      "desert_city": {"CompleteEpisodeToUnlock": 6, "ContentStatus": 1},
      "polar_station": {}
    })");
    stage.AddTable<PremiumSeasonConfig>(R"({"city_of_love": {"ProductID": "sw_love"}})");
    stage.container.Decorate<ISheetDataProvider<SeasonConfig>, SeasonConfigProviderDecorator>();
    stage.container.Bind<SeasonConfigsProvider>().Interfaces();
  }
  ISeasonConfigsProvider& Get() { return stage.container.Get<ISeasonConfigsProvider>(); }

  DataStage stage;
};

TEST_F(Seasons, AreFoundByTheirOrder) {
  struct Case {
    level::GameModeType mode;
    std::string id, previous, next;
    int index;
  };
  const Case cases[]{
      {Classic, "countryside", "", "asian_adventure", 0},
      {Classic, "asian_adventure", "countryside", "desert_city", 1},
      {Classic, "desert_city", "", "", 2},
      {Classic, "polar_station", "desert_city", "", 3},
      {Classic, "city_of_love", "", "", -1},
      {Premium, "lanterns", "", "city_of_love", 0},
      {Premium, "city_of_love", "lanterns", "", 1},
      {Event, "snowballs", "", "", 0},
      {Event, "countryside", "", "", -1},
  };
  for (auto& [mode, id, previous, next, index] : cases) {
    EXPECT_EQ(Get().TryGetPreviousSeasonID(mode, id).value_or(""), previous) << id;
    EXPECT_EQ(Get().TryGetNextSeasonID(mode, id).value_or(""), next) << id;
    EXPECT_EQ(Get().GetSeasonIndex(mode, id), index) << id;
  }
}

TEST_F(Seasons, AreFoundByTheirId) {
  EXPECT_EQ(Get().GetSeasonConfig("countryside").GetEpisodesCount(), 7);
  EXPECT_EQ(Get().GetSeasonConfig("countryside").GetColor(), Color::From("#ff8000"));
  EXPECT_EQ(Get().GetSeasonConfig("asian_adventure").GetColor(), Color::From("magenta"));
  EXPECT_EQ(Get().GetSeasonConfig<IPremiumSeasonConfig>("city_of_love").GetProductID(), "sw_love");
  EXPECT_THROW(Get().GetSeasonConfig<IPremiumSeasonConfig>("countryside"), std::invalid_argument);
  EXPECT_THROW(Get().GetSeasonConfig("Countryside"), std::out_of_range);
}

TEST_F(Seasons, OpenWhenRemoteSettingsSaySo) {
  auto opens = [&](int episode) {
    return Get().GetSeasonConfig<IClassicSeasonConfig>("asian_adventure").CanBeUnlocked(episode);
  };
  EXPECT_FALSE(opens(4));
  EXPECT_TRUE(opens(5));
  stage.configuration.values["sw_prod_season_unlock_condition"] =
      R"({"SeasonEpisodes":[{"SeasonID":"asian_adventure","Episode":9},{"SeasonID":"moon","Episode":1},
          {"SeasonID":"asian_adventure","Episode":3}]})";
  stage.RunRemoteFetchedStage();
  EXPECT_FALSE(opens(2));
  EXPECT_TRUE(opens(3));
}

TEST(SeasonsOfTheGame, HaveALevelForEachEpisode) {
  Container container;
  container.BindInstance(std::make_unique<SpreadSheetsDatabase>(GetContentFolder(), "Game")).Interfaces();
  BindSheet<SeasonConfig>(container);
  std::set<std::string> wanted, levels;
  for (auto& [id, season] : container.Get<ISheetDataProvider<SeasonConfig>>().GetSheetData())
    for (int episode = 1; season.IsContentInGame() && episode <= season.EpisodesCount; ++episode)
      wanted.insert(fmt::format("Classic_{}_{}", TryGetSeasonNumber(id).value(), episode));
  for (auto& level : std::filesystem::directory_iterator("content/levels"))
    if (const std::string name = level.path().stem(); name.starts_with("Classic_") && !name.ends_with("_b"))
      levels.insert(name);
  EXPECT_EQ(wanted, levels);
}

TEST(SeasonVersions, GiveSomeLevelsOtherNames) {
  const std::pair<std::string, std::string> cases[]{
      {"Classic_1_3", "Classic_1_3_b"},   {"Internal_House_Classic_1_3", "Internal_House_Classic_1_3_b"},
      {"Classic_3_7", "Classic_3_7"},     {"Internal_House_Classic_2_5", "Internal_House_Classic_2_5"},
      {"Classic_1_3_b", "Classic_1_3_b"},
  };
  for (auto& [key, name] : cases) EXPECT_EQ(DecorateNameWithVersion(key), name);
}

TEST(SeasonVersions, AreChosenWhereTheyAreInTheGame) {
  struct Setting final : Implements<IRemoteModelProvider<SeasonsVersionsRemoteModel>> {
    const SeasonsVersionsRemoteModel& GetModel() const override { return model; }
    SeasonsVersionsRemoteModel model;
  } setting;
  level::LevelStage stage;
  const TemporaryFolder levels;
  Disk::Real().Write(levels / "Classic_1_2_b.xml", "");
  stage.world.templates.AddFolder(levels.GetPath());
  Container container;
  container.BindInstance(stage.world).Self();
  container.BindInstance(stage.modes).Interfaces();
  container.BindInstance(setting).Interfaces();
  container.Install<SeasonsVersionsInstaller>();
  auto getKey = [&](int episode) {
    auto mode = container.Get<level::IGameModesFactory>().CreateGameModeFor(Classic);
    return mode->GetEpisodeAssetKey({Classic, "countryside", episode});
  };
  EXPECT_EQ(getKey(2), "Classic_1_2");
  setting.model.IsEnabled = true;
  EXPECT_EQ(getKey(2), "Classic_1_2_b");
  EXPECT_EQ(getKey(3), "Classic_1_3");
}

TEST(SeasonNumbers, BecomeIds) {
  const std::pair<int, std::string> cases[]{{3, "desert_city"}, {22, "city_of_love"}, {-1, ""}, {99, ""}};
  for (auto& [number, id] : cases) {
    level::EpisodeSettings episode;
    episode.SeasonNumber = number;
    MigratePremium(episode);
    Migrate(episode);
    EXPECT_EQ(episode.SeasonID, id);
    EXPECT_EQ(episode.SeasonNumber, id.empty() ? number : -1);
  }
}

}  // namespace
}  // namespace game::data
