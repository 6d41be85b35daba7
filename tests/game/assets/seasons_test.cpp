#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "game/assets/api/content_label.hpp"
#include "game/assets/content/daily_levels_content.hpp"
#include "game/assets/content/journey_content.hpp"
#include "game/assets/seasons/played_seasons_loader.hpp"
#include "game/assets/seasons/remote_content_user_data.hpp"
#include "game/assets/seasons/season_loader.hpp"
#include "game/data/seasons/season_configs_provider.hpp"
#include "tests/game/data/data_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"

namespace game::assets {
namespace {

/// Downloads by saying so.
struct FakeDownloader final : Implements<IContentDownloader> {
  const AssetLoadStatus& GetLoadStatus(std::string_view contentId) override {
    return statuses.try_emplace(std::string(contentId)).first->second;
  }
  Task<> UpdateLoadStatuses(std::vector<ContentEntity> entities, Token) override {
    updated = std::move(entities);
    co_return;
  }
  Task<> LoadContentAssets(std::vector<ContentEntity> entities, OnError, Token) override {
    for (auto& entity : entities) loaded += entity.ContentID + " ";
    co_return;
  }
  const Signal<ContentChangeStatus>& OnContentStatusChanged() const override { return changes; }
  const Signal<ContentLoadingProcess>& LoadingProcess() const override { return progress; }
  std::string TakeLoaded() { return std::exchange(loaded, {}); }

  std::map<std::string, AssetLoadStatus> statuses;
  std::vector<ContentEntity> updated;
  std::string loaded;
  Signal<ContentChangeStatus> changes;
  Signal<ContentLoadingProcess> progress;
  Scope scope;
};

std::string GetKeys(const ContentEntity& content) {
  std::string text;
  for (auto& keys : content.ContentKeys) text += fmt::format("{};", fmt::join(keys.Keys, "+"));
  return text;
}

struct SeasonDownloads : testing::Test {
  SeasonDownloads() {
    BindBystanders(stage.container);
    stage.AddTable<data::SeasonConfig>(R"({"countryside": {"ID": "countryside"}, "desert_city": {"ID": "desert_city"},
                                           "toy_town": {"ID": "toy_town", "ContentStatus": 1}})");
    stage.AddTable<collections::CollectionConfig>(
        R"({"a": {"ID": "a", "SeasonID": "countryside", "ItemSpawnConfig": [{"Item": "shell"}, {"Item": "coin"}, {"Item": "shell"}]}})");
    stage.container.Bind<data::SeasonConfigsProvider>().Interfaces();
    stage.container.BindInstance(downloader).Interfaces();
    stage.container.Bind<ClassicSeasonContentProvider>().Interfaces();
    stage.container.Bind<ClassicSeasonLoader>().Interfaces();
  }
  ISeasonLoader& GetLoader() { return stage.container.Get<ISeasonLoader>(); }

  data::DataStage stage;
  FakeDownloader downloader;
};

TEST_F(SeasonDownloads, KnowWhatBelongsToASeason) {
  EXPECT_TRUE(GetLoader().LoadSeason("countryside", false).IsDone());
  EXPECT_EQ(downloader.TakeLoaded(), "") << "nobody has looked what there is";
  GetLoader().UpdateLoadStatuses().GetResult();
  ASSERT_EQ(downloader.updated.size(), 2u);
  EXPECT_EQ(GetKeys(downloader.updated[0]), "Season_1;shell;coin;");
  EXPECT_EQ(GetKeys(downloader.updated[1]), "Season_3;Game+Item;");

  GetLoader().LoadSeasons({"desert_city", "toy_town", "countryside"}, false).GetResult();
  EXPECT_EQ(downloader.TakeLoaded(), "countryside desert_city ");
  EXPECT_EQ(GetLoader().GetSeasonLoadStatus("toy_town").DownloadSize, -1);

  std::string heard;
  auto subscription = GetLoader().LoadingProcess().Subscribe([&](auto& event) { heard += event.ContentID; });
  downloader.progress.Emit({"JourneyAll", 0.5f});
  downloader.progress.Emit({"countryside", 0.5f});
  EXPECT_EQ(heard, "countryside");
}

TEST_F(SeasonDownloads, BringBackWhatWasPlayed) {
  GetLoader().UpdateLoadStatuses().GetResult();
  Saved<player_data::ClassicModeProgress> progress;
  auto& seasons = progress.data.SeasonsProgress.Seasons;
  seasons = {{level::GameModeType::Classic, "toy_town"}, {level::GameModeType::Classic, "desert_city"}};
  AdditionalDownloadingLoadedSeasons again(GetLoader(), progress);
  again.DownloadingLoadedSeasons().GetResult();
  EXPECT_EQ(downloader.TakeLoaded(), "");
  seasons[1].FoundIndexes = {4};
  again.DownloadingLoadedSeasons().GetResult();
  EXPECT_EQ(downloader.TakeLoaded(), "desert_city ");
  EXPECT_FALSE(again.IsDownloading().Get());
}

TEST(ContentLabel, AreComposed) {
  EXPECT_EQ(ContentLabel::GetSeasonLabel("moon"), "moon");
  for (auto& [region, number] : std::map<std::string, std::string>{{"region_3", "3"}, {"region_3_b", "3"}, {"x", ""}})
    EXPECT_EQ(ContentLabel::GetJourneyRegionLabels(region), (std::vector<std::string>{"JourneyRegion", number}));
}

TEST(DownloadedSeasons, AreSavedAtEachChange) {
  CapturedLog log;
  TemporaryFolder folder;
  DataFolder data(folder.GetPath());
  Preferences preferences(data);
  auto getText = [&] { return preferences.GetText(RemoteContentUserDataProvider::kPreference); };
  for (const char* unreadable : {"", "{", R"({"SeasonModels": 3})"}) {
    preferences.SetText(RemoteContentUserDataProvider::kPreference, unreadable);
    RemoteContentUserDataProvider(preferences).Initialize();
    EXPECT_EQ(getText(), R"({"IsAutoDownload":{"Value":false,"HasValue":true},"SeasonModels":[]})");
  }
  RemoteContentUserDataProvider provider(preferences);
  provider.Initialize();
  provider.GetSeasonsModelContainer().GetSeasonModel("5").IsLoaded = true;
  provider.GetSeasonsModelContainer().IsAutoDownload.Set(true);
  ResumeWaits();
  EXPECT_EQ(getText(), R"({"IsAutoDownload":{"Value":true,"HasValue":true},)"
                       R"("SeasonModels":[{"SeasonNumber":"5","IsLoaded":true}]})");

  RemoteContentUserDataProvider next(preferences);
  next.Initialize();
  EXPECT_TRUE(next.GetSeasonsModelContainer().GetSeasonModel("5").IsLoaded);
}

struct Events final : Implements<level::IGameEvents> {
  const Signal<std::string>& OnSeasonUnlock() const override { return seasonUnlocked; }
  const Signal<level::EpisodeSettings>& OnEpisodeComplete() const override { return episodeCompleted; }
  Signal<std::string> seasonUnlocked;
  Signal<level::EpisodeSettings> episodeCompleted;
};

TEST_F(SeasonDownloads, TheJourneyComesWithTheEpisodeThatOpensIt) {
  struct Features final : Implements<tutorials::IFeatureUnlockProvider> {
    bool IsUnlocked(tutorials::FeatureType) const override { return false; }
    std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override {
      return data::SeasonEpisode{"countryside", 10};
    }
    void TryUnlockAllFeatures() override {}
    void TryUnlockAllFeaturesFromLobby() override {}
  } features;
  Events events;
  Bystanders bystanders;
  stage.AddTable<journey::RegionSheetData>(
      R"({"0": {"RegionID": "region_2"}, "1": {"RegionID": "region_5"}, "2": {"RegionID": "region_9", "Status": 1}})");
  JourneyContentLoader journey(downloader, bystanders.Get<IDownloadErrorHandler>(),
                               stage.container.Get<data::ISheetDataProvider<journey::RegionSheetData>>());
  JourneyContentAutoDownloader automatic(journey, events, stage.container.Get<data::ISeasonConfigsProvider>(), features,
                                         bystanders.Get<ui::INotificationService>());
  automatic.ManualInitialization();
  using enum level::GameModeType;
  for (auto& [episode, isOpen] : std::vector<std::pair<level::EpisodeSettings, bool>>{
           {{Classic, "countryside", 9}, false},
           {{Classic, "countryside", 10}, true},
           {{Classic, "desert_city", 1}, true},
           {{Premium, "city_of_love", 50}, false},
       }) {
    events.episodeCompleted.Emit(episode);
    EXPECT_EQ(downloader.TakeLoaded(), isOpen ? "JourneyAll " : "") << episode.ToString();
  }
  journey.LoadJourneyRegion({"region_9", "region_5", "region_2"}).GetResult();
  EXPECT_EQ(GetKeys(downloader.updated.at(1)), "JourneyRegion+5;");
  EXPECT_EQ(downloader.TakeLoaded(), "region_2 region_5 ");
}

TEST_F(SeasonDownloads, BringTheirDailyLevels) {
  struct Levels final : Implements<daily::IDailyLevelBundleProvider, daily::IDailyLevelConfigProvider> {
    const daily::DailyLevelBundleData& GetDailyLevelDataBySheetID(std::string_view) const override { throw 0; }
    OrderedMap<std::string, std::vector<std::string>> GetLevelIDsByBundleID() const override {
      return {{"D2", {"L1", "L2"}}};
    }
    const daily::DailyLevelConfigData* TryGetDailyLevelConfig(std::string_view) const override { return nullptr; }
    const daily::DailyLevelConfigData* TryGetConfigForSeason(std::string_view season) const override {
      return season == "toy_town" ? &wrong : season == "desert_city" ? &right : nullptr;
    }
    daily::DailyLevelConfigData wrong, right;
  } levels;
  levels.wrong.LevelBundleID = "D1";
  levels.right.LevelBundleID = "D2";
  Events events;
  Saved<player_data::ClassicModeProgress> progress;
  progress.data.SeasonsProgress.Seasons = {{level::GameModeType::Classic, "toy_town"},
                                           {level::GameModeType::Classic, "desert_city"}};
  Bystanders bystanders;
  DailyLevelsContentLoader loader(downloader, levels, bystanders.Get<IDownloadErrorHandler>());
  DailyLevelsDownloadingTriggerHandler handler(loader, events, levels, progress);
  handler.Initialization();
  EXPECT_EQ(downloader.TakeLoaded(), "D2 ") << "a row that names an unknown bundle is left out";
  EXPECT_NE(stage.log.GetText().find("BundleID with ID D1 not found"), std::string::npos);
  events.seasonUnlocked.Emit("desert_city");
  EXPECT_EQ(downloader.TakeLoaded(), "D2 ");
  loader.UpdateLoadStatuses().GetResult();
  EXPECT_EQ(GetKeys(downloader.updated.at(0)), "L1;L2;DailyLevelsAssets+Sounds;");
}

}  // namespace
}  // namespace game::assets
