#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/world.hpp"
#include "engine/sound/sound_device.hpp"
#include "game/collections/content/collectibles_content.hpp"
#include "game/collections/extended/mode_switch.hpp"
#include "game/collections/model/collection_claims.hpp"
#include "game/collections/model/collection_items_controller.hpp"
#include "game/collections/stars/collection_stars.hpp"
#include "game/collections/ui/collected_items.hpp"
#include "game/lobby/api/seasons.hpp"
#include "services/local/installer.hpp"
#include "tests/engine/async/async_test.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::collections {
namespace {

using currencies::CurrencyType;

/// The real services and tables, and a player who is at the eighth episode of the first season. Its collection wants
/// five items, and 10 stars.
class CollectionsTest : public AsyncTest {
 protected:
  CollectionsTest() {
    project.BindInstance(world).Self();
    project.BindInstance(screen).Self();
    project.BindInstance(renderer).Self();
    project.BindInstance(quiet).Interfaces();
    project.BindInstance(outsideWorld).Self();
    project.BindInstance(clock).Interfaces();
    project.BindInstance(windows).Interfaces();
    project.Install<LocalServicesInstaller>(LocalGame{});
    auto& classic = Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>().GetData();
    classic.AddSeasonIfNotExists(level::GameModeType::Classic, "asian_adventure");
    classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, "asian_adventure", 2});  // collections are open
    classic.SetRecentEpisodeInSeason(kEpisode);
    Get<CollectionsUnlockService>().TryUnlockEveryLockedCollection();
  }

  template <class T>
  T& Get() {
    return project.Get<T>();
  }
  CollectionModel GetCollection() { return *Get<AllCollectionsModel>().TryGet("countryside"); }
  int GetAmount(CurrencyType type) {
    return Get<currencies::IUserDataValuableStorageAdapter>().GetReactiveProperty(type).Get();
  }
  void GiveStars(int stars) {
    Get<currencies::IUserDataValuableStorageAdapter>().TryChangeAmount(CurrencyType::Star, stars);
  }
  /// Finds so many items, the last one in the sixth episode.
  void SetFound(int count) {
    auto& saved = *GetCollection().GetSaved();
    for (int i = 0; i < count; ++i)
      saved.ItemsUserModel.FoundItems.push_back(GetCollection().GetConfig().ItemSpawnConfig[std::size_t(i)].Item);
    saved.ItemsUserModel.EpisodeNumLastRuleStarted = 6;
    if (count == 5) saved.StarsRulesUserModel.EpisodeNumLastRuleStarted = 6;
  }

  const level::EpisodeSettings kEpisode{level::GameModeType::Classic, "countryside", 8};
  WholeGame game;
  Container& project = game.project;
  World world{project, World::Hooks{}};
  Screen screen;
  Renderer renderer{world, screen};
  SoundDevice sound;
  ui::AlwaysQuiet quiet;
  LocalWorld outsideWorld{game.profile.data, {}};
  core::ManualClock clock;
  NotedWindows windows;
};

struct Case {
  std::string_view what;
  int found = 0, stars = 0;
  bool isCharged = false, isClaimed = false;
  int episode = 8;
  // what the player meets
  std::string_view item;
  int starsInLevel = 0;
  bool canCharge = false, canClaim = false;
};

TEST_F(CollectionsTest, GoTheirWayFromTheFirstItemToTheReward) {
  const Case cases[]{
      {.what = "begun", .item = "item01-01"},
      {.what = "too early for the next one", .found = 2, .episode = 7},
      {.what = "two episodes later", .found = 2, .item = "item01-03"},
      {.what = "all are found: stars come", .found = 5, .starsInLevel = 4},
      {.what = "but not in the same episode", .found = 5, .episode = 6},
      {.what = "some stars are missing", .found = 5, .stars = 9, .starsInLevel = 4},
      {.what = "it can be charged", .found = 5, .stars = 10, .starsInLevel = 4, .canCharge = true},
      {.what = "an item is missing", .found = 4, .stars = 10, .item = "item01-05"},
      {.what = "charged", .found = 5, .stars = 10, .isCharged = true, .canClaim = true},
      {.what = "claimed", .found = 5, .stars = 10, .isCharged = true, .isClaimed = true},
      {.what = "the season is played again", .found = 3, .episode = 15, .item = "item01-04"},
  };
  for (auto& one : cases) {
    SCOPED_TRACE(one.what);
    auto& saved = *GetCollection().GetSaved();
    saved.ItemsUserModel = {};
    saved.StarsRulesUserModel = {};
    SetFound(one.found);
    saved.IsCharged.Set(one.isCharged);
    saved.IsClaimed.Set(one.isClaimed);
    GiveStars(one.stars - GetAmount(CurrencyType::Star));

    const level::EpisodeSettings episode{level::GameModeType::Classic, "countryside", one.episode};
    const auto placement = Get<CollectionItemsController>().TryGetItemToSpawn(episode);
    EXPECT_EQ(placement ? placement->ItemID : "", one.item);
    EXPECT_EQ(Get<CollectionStars>().TryGetMaxCount(CurrencyType::Star, episode), one.starsInLevel);
    EXPECT_EQ(GetCollection().CanBeCharged(), one.canCharge);
    EXPECT_EQ(GetCollection().CanBeClaimed(), one.canClaim);
  }
}

TEST_F(CollectionsTest, KeepAnItemInItsPlaceUntilItIsFound) {
  auto& items = Get<CollectionItemsController>();
  const auto placement = items.TryGetItemToSpawn(kEpisode);
  ASSERT_TRUE(placement);
  EXPECT_EQ(items.TryGetItemToSpawn(kEpisode), placement) << "the loader and the level get the same";
  for (int taps = 0; taps < 2; ++taps) Get<MessageBroker>().Publish(level::MessageCollectionItemFound{"item01-01"});
  EXPECT_EQ(GetCollection().GetFoundCount(), 0) << "nobody listens yet";
  items.Initialize();
  for (int taps = 0; taps < 2; ++taps) Get<MessageBroker>().Publish(level::MessageCollectionItemFound{"item01-01"});
  EXPECT_EQ(GetCollection().GetFoundCount(), 1);
  EXPECT_EQ(GetCollection().GetSaved()->ItemsUserModel.FoundItems.size(), 1u);
  EXPECT_TRUE(GetCollection().WithAlert()) << "until the player has seen it";
  items.SetLastItemShownInWindowCollection("countryside");
  EXPECT_FALSE(GetCollection().WithAlert());
}

TEST_F(CollectionsTest, GiveItemsForVideosNowAndThen) {
  auto& items = Get<CollectionItemsController>();
  EXPECT_FALSE(items.CanCollectWithRv("item01-01")) << "too soon";
  clock.now = clock.now.AddDays(2);
  EXPECT_TRUE(items.CanCollectWithRv("item01-01"));
  EXPECT_FALSE(items.CanCollectWithRv("item01-02")) << "it isn't its turn";
  for (auto* item : {"item01-01", "item01-02"}) {
    items.CollectItemWithRv(item);
    EXPECT_FALSE(items.CanCollectWithRv("item01-03"));
    clock.now = clock.now.AddDays(2);
  }
  EXPECT_FALSE(items.CanCollectWithRv("item01-03")) << "two were enough";
}

TEST_F(CollectionsTest, TakeStarsAndGiveRewardsOnce) {
  SetFound(5);
  GiveStars(25);
  const int coins = GetAmount(CurrencyType::Coin);
  auto& claims = Get<CollectionClaims>();
  EXPECT_FALSE(claims.TryClaim("countryside")) << "it isn't charged";
  EXPECT_TRUE(Get<CollectionStars>().TryCharge("countryside"));
  EXPECT_FALSE(Get<CollectionStars>().TryCharge("countryside")) << "a second tap";
  EXPECT_EQ(GetAmount(CurrencyType::Star), 15);
  EXPECT_TRUE(claims.TryClaim("countryside"));
  EXPECT_FALSE(claims.TryClaim("countryside"));
  EXPECT_FALSE(claims.TryClaim("countryside", true)) << "bought later";
  EXPECT_EQ(GetAmount(CurrencyType::Coin), coins + 150);
}

/// Once all levels are played, the green button goes by it.
TEST_F(CollectionsTest, LeadToTheirSeasonWhileSomethingIsMissing) {
  auto& classic = Get<player_data::IUserDataProvider<player_data::ClassicModeProgress>>().GetData();
  for (auto* season : {"asian_adventure", "desert_city"}) {
    classic.AddSeasonIfNotExists(level::GameModeType::Classic, season);
    classic.SetRecentEpisodeInSeason({level::GameModeType::Classic, season, 8});
  }
  const auto& seasons = Get<lobby::IClassicSeasonCompletionProvider>();
  SetFound(5);
  GiveStars(9);
  EXPECT_EQ(seasons.GetSeasonToPlay(), "countryside") << "a star";
  GiveStars(1);
  EXPECT_EQ(seasons.GetSeasonToPlay(), "asian_adventure") << "the other only waits to be charged";
}

// ---- the extended mode

TEST_F(CollectionsTest, ComeInNewSetsAgainAndAgain) {
  auto& saved = Get<player_data::IUserDataProvider<CollectionsExtUserModelFacade>>().GetData();
  auto& all = Get<AllCollectionsModel>();
  auto& reward = Get<CollectionsMetaReward>();
  // Who has yet to begin gets the mode that is switched on, which nobody has switched off here.
  Get<player_data::IUserDataProvider<CollectionsUserModel>>().GetData().collections = {};
  Get<CollectionsModeSwitch>().ManualInitialization();
  ASSERT_TRUE(saved.IsModeApplied);
  EXPECT_TRUE(saved.IsIntroductionWindowShown) << "there is nothing to tell a new player";
  std::set<std::string> seen;
  for (int set = 1; set <= 5; ++set) {
    SCOPED_TRACE(set);
    EXPECT_EQ(saved.CurrentSpawn, set);
    ASSERT_EQ(all.GetModels().size(), 2u) << "one of each season";
    for (auto& collection : all.GetModels()) {
      seen.insert(collection.GetConfig().ID);
      EXPECT_FALSE(Get<ICollectionConfigsProvider>().GetBaseRewards(collection.GetConfig()).empty());
      for (auto& rule : collection.GetConfig().ItemSpawnConfig)
        collection.GetSaved()->ItemsUserModel.FoundItems.push_back(rule.Item);
    }
    EXPECT_FALSE(reward.GetRewards().empty());
    // One is charged only, when the time is over: it pays all the same.
    const std::string first = all.GetModels().front().GetConfig().ID;
    GiveStars(all.TryGet(first)->GetConfig().StarsToCharge);
    EXPECT_TRUE(Get<CollectionStars>().TryCharge(first));
    const int coins = GetAmount(CurrencyType::Coin);
    if (set == 2) {  // began while the clock was wrong
      auto& progress = Get<player_data::IUserDataProvider<CollectionsUserModel>>().GetData();
      progress.CollectionsMetaRewardUserModel.StartedAt = clock.now.AddDays(900);
      reward.Tick();
    }
    clock.now = clock.now.AddDays(31);
    reward.Tick();
    reward.Tick();
    EXPECT_GT(GetAmount(CurrencyType::Coin), coins);
    EXPECT_FALSE(all.TryGet(first)) << "it has had its turn";
  }
  EXPECT_GE(seen.size(), 4u) << "the groups take turns";
}

// ---- tables

/// Nothing names a row, a picture or a text in vain.
TEST_F(CollectionsTest, HaveAllThatTheirTablesName) {
  const CapturedLog log;
  auto& saved = Get<player_data::IUserDataProvider<CollectionsExtUserModelFacade>>().GetData();
  const auto texts = FromJson<std::map<std::string, std::string>>(
      Disk::Real().Read(GetContentFolder() / "texts/en/collections.json").value());
  const auto check = [&] {
    for (auto& [id, collection] : Get<ICollectionConfigsProvider>().GetCollectionsByIds()) {
      EXPECT_TRUE(texts.contains(collection.CollectionName)) << collection.CollectionName;
      EXPECT_FALSE(collection.ChargersSpawnConfig.empty()) << id;
      EXPECT_TRUE(Get<ICollectionConfigsProvider>().GetRewardById(collection.PremiumRewardID)) << id;
      for (auto& rule : collection.ItemSpawnConfig) {
        EXPECT_TRUE(texts.contains(rule.Item)) << rule.Item;
        bool hasPicture = false;
        for (auto* folder : {"", "server/collectibles_2", "server/collectibles_3", "server/collectibles_more"})
          hasPicture |= std::filesystem::exists(GetContentFolder() / folder / "collectibles" /
                                                fmt::format("big_{}.tex", rule.Item));
        EXPECT_TRUE(hasPicture) << rule.Item;
      }
    }
  };
  EXPECT_EQ(Get<ICollectionConfigsProvider>().GetCollectionsByIds().size(), 3u);
  check();
  saved.IsModeApplied = true;
  for (auto& [number, row] : Get<data::ISheetDataProvider<CollectionExtGroupContent>>().GetSheetData())
    saved.ActiveCollectionsExtUserModel.collections[row.CollectionID].ID = row.CollectionID;
  EXPECT_EQ(Get<ICollectionConfigsProvider>().GetCollectionsByIds().size(), 12u);
  check();
  EXPECT_EQ(log.GetText(), "");
}

/// Counts how often it was asked for.
struct Pictures final : Implements<assets::IContentDownloader> {
  const assets::AssetLoadStatus& GetLoadStatus(std::string_view) override { return status; }
  Task<> UpdateLoadStatuses(std::vector<assets::ContentEntity>, Token) override { co_return; }
  Task<> LoadContentAssets(std::vector<assets::ContentEntity>, assets::OnError, Token) override {
    ++count;
    co_return;
  }
  const Signal<assets::ContentChangeStatus>& OnContentStatusChanged() const override { return changed; }
  const Signal<assets::ContentLoadingProcess>& LoadingProcess() const override { return arriving; }

  assets::AssetLoadStatus status;
  Signal<assets::ContentChangeStatus> changed;
  Signal<assets::ContentLoadingProcess> arriving;
  int count = 0;
  Scope scope;
};

struct OpenAfterSix final : Implements<tutorials::IFeatureUnlockProvider> {
  bool IsUnlocked(tutorials::FeatureType) const override { return isOpen; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override {
    return data::SeasonEpisode{"countryside", 6};
  }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  bool isOpen = false;
};

TEST(CollectionPictures, ComeWhileTheLevelIsPlayedThatOpensCollections) {
  Pictures pictures;
  MessageBroker broker;
  OpenAfterSix features;
  Bystanders bystanders;
  CollectiblesContentLoader content(pictures, bystanders.Get<assets::IDownloadErrorHandler>());
  CollectiblesAutoDownloader downloader(content, broker, features);
  downloader.Initialize();
  const auto start = [&](level::GameModeType mode, int episode) {
    broker.Publish(level::MessageEpisodeStarted({mode, "countryside", episode}));
    return pictures.count;
  };
  EXPECT_EQ(start(level::GameModeType::Classic, 5), 0);
  EXPECT_EQ(start(level::GameModeType::Premium, 6), 0);
  EXPECT_EQ(start(level::GameModeType::Classic, 6), 1);
  features.isOpen = true;
  EXPECT_EQ(start(level::GameModeType::Classic, 7), 2) << "the first try may have failed";
}

TEST(CollectionItems, AreTheSameInEachSeason) {
  EXPECT_EQ(TryCorrectItemIdToCollection("item01-07", "desert_city"), "item03-07");
  EXPECT_EQ(TryCorrectItemIdToCollection("item01-07", "new_season"), "item01-07") << "it has no number";
}

TEST(CollectionItems, FillAsManyPlacesAsThereAre) {
  UiStage stage;
  std::string places;
  for (int i = 0; i < 120; ++i)
    places += R"(<object><CollectedItem itemImage="image" locker="lock"/>
        <object name="image" active="false"><Image/></object><object name="lock"/></object>)";
  Object& screen = stage.Build("<object><CollectionsScreen/>" + places + "</object>");
  screen.Need<CollectionsScreen>().SetupAll(std::vector<std::string>(150, "ui/star"));
  const auto isFilled = [](auto& place) { return place->FindChild("image")->IsActive(); };
  EXPECT_EQ(std::ranges::count_if(screen.GetChildren(), isFilled), 99);
  EXPECT_FALSE(screen.GetChild(98).FindChild("lock")->IsActive());
  EXPECT_TRUE(screen.GetChild(99).FindChild("lock")->IsActive());
}

}  // namespace
}  // namespace game::collections
