#include <gtest/gtest.h>

#include "engine/loop/application.hpp"
#include "game/ads/api/ads.hpp"
#include "game/assets/api/content.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/all_services.hpp"
#include "game/core/api/game_launch.hpp"
#include "game/core/start/first_launch.hpp"
#include "game/core/start/last_start.hpp"
#include "game/core/start/stages.hpp"
#include "game/core/states/debug_settings_state.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/states/preloader_state.hpp"
#include "game/data/remote/remote_balance_service.hpp"
#include "game/data/seasons/season_configs_provider.hpp"
#include "game/devtools/api/debug_settings.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/game/core/core_stage.hpp"
#include "tests/game/data/data_stage.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::core {
namespace {

/// The steps of the start that ask others, as they were called.
struct Neighbours
    : Implements<assets::ICommonAssetsLoader, assets::IContentLoadStatusService, data::IRemoteConfigFetcher,
                 ads::IAdsInitializer, IGameLaunchBehaviour, IFetchable, IManualInitialization> {
  Task<> Note(std::string what) {
    calls.push_back(what);
    if (what == failing) throw std::runtime_error("broken");
    if (what == cancelled) throw Cancelled();
    if (what == silent) co_await Delay(1e9);
  }
  Task<> LoadAssets() override { return Note("common assets"); }
  Task<> UpdateContentLoadStatuses() override { return Note("content"); }
  Task<> FetchAsync() override { return Note("configuration"); }
  Task<> Initialize() override { return Note("ads"); }
  Task<> PreloadAssets() override { return Note("first scene"); }
  void ExecuteStateEnter() override {}
  Task<> Fetch() override { return Note("fetch"); }
  void ManualInitialization() override { calls.push_back("manual"); }

  Lines calls;
  std::string failing, silent, cancelled;
  Scope scope;
};

template <class Stage>
struct Member : Implements<IInitializable<Stage>> {
  explicit Member(Neighbours& n) : neighbours(n) {}
  void Initialization() override {
    neighbours.calls.push_back(std::string(TypeName<Stage>().substr(12)));
    throw std::runtime_error("a stage goes on without its members");
  }
  Neighbours& neighbours;
};

TEST(PreloaderState, GoesThroughItsStepsWhateverTheOthersDo) {
  struct {
    std::string failing, silent, cancelled;
  } cases[]{{"", "", ""},
            {"common assets", "configuration", "first scene"},
            {"configuration", "ads", "fetch"},
            {"fetch", "ads", "configuration"},
            {"", "content", "common assets"}};
  for (auto& [failing, silent, cancelled] : cases) {
    SCOPED_TRACE(failing + "/" + silent + "/" + cancelled);
    CoreStage stage;
    Neighbours neighbours;
    neighbours.failing = failing, neighbours.silent = silent, neighbours.cancelled = cancelled;
    stage.project.BindInstance(neighbours).Self().Interfaces();
    [&]<class... Stage>(Types<Stage...>) {
      (stage.project.Bind<Member<Stage>>().Interfaces(), ...);
    }(Types<PostPreloaderInitializeState, PostRemoteFetchedInitializeState, RemoteFetchedInitializeState,
            PreloaderInitializeState>());

    auto state = stage.project.Create<PreloaderState>();
    state->Enter();
    stage.Pass(20);
    EXPECT_EQ(stage.entered, KeyOf<LoadProgressState>());
    EXPECT_TRUE(stage.isLoaderShown);
    Lines expected{"common assets",
                   "configuration",
                   "RemoteFetchedInitializeState",
                   "PostRemoteFetchedInitializeState",
                   "PreloaderInitializeState",
                   "ads",
                   "common assets",
                   "content",
                   "first scene",
                   "fetch",
                   "manual",
                   "PostPreloaderInitializeState"};
    EXPECT_EQ(neighbours.calls, expected);
  }
}

// ---- remote values

struct Fruit final : data::SheetData {
  static constexpr data::Sheet kSheet{"Fruit", "Fruit"};
  std::string From;
  BOOST_DESCRIBE_CLASS(Fruit, (data::SheetData), (From), (), ())
};

TEST(PreloaderState, AppliesTheNewestReadableValuesAndTables) {
  struct Case {
    std::string remoteVersion, keptVersion, winner;
  };
  const Case cases[]{{"", "", "game"},         {"1.0", "", "server"},    {"1.1", "1.0", "server"},
                     {"1.0", "1.0", "device"}, {"bad", "1.0", "device"}, {"bad", "bad", "game"}};
  auto value = [](const std::string& version, std::string from) {
    if (version.empty() || version == "bad") return version;
    return fmt::format(R"({{"Version":"{}","ProductId":"{}"}})", version, from);
  };
  auto table = [](const std::string& version, std::string from) {
    if (version.empty() || version == "bad") return version;
    return WriteJson(data::BalanceModel{version, fmt::format(R"({{"sheetData":{{"1":{{"From":"{}"}}}}}})", from)});
  };
  for (auto& [remoteVersion, keptVersion, winner] : cases) {
    SCOPED_TRACE(remoteVersion + "/" + keptVersion);
    CoreStage core;
    data::DataStage stage;
    stage.container.BindInstance(core).Interfaces();
    stage.container.BindInstance(core.texts).Interfaces();
    stage.container.Install<data::RemoteBalanceServicesInstaller>();
    stage.AddTable<Fruit>(R"({"1":{"From":"game"}})");
    stage.configuration.values["sw_prod_level_complete_consumable_bundle"] = value(remoteVersion, "server");
    stage.preferences.SetText("games.zelmor.cache.level_complete_consumable_bundle", value(keptVersion, "device"));
    stage.configuration.values["sw_prod_Fruit"] = table(remoteVersion, "server");
    stage.preferences.SetText("games.zelmor.balance.cache.Fruit", table(keptVersion, "device"));

    auto state = stage.container.Create<PreloaderState>();
    state->Enter();
    core.Pass(5);
    EXPECT_EQ(core.entered, KeyOf<LoadProgressState>());
    EXPECT_EQ(stage.GetTable<Fruit>().at("1").From, winner);
    EXPECT_EQ(stage.GetModel<data::LevelCompleteIncentivizedRemoteConfig>().ProductId,
              winner == "game" ? "sw_pack_1" : winner);
    const std::string log = stage.log.GetText();
    EXPECT_EQ(log.find("the remote value is ignored") != log.npos, remoteVersion == "bad") << log;
    EXPECT_EQ(log.find("sw_prod_Fruit is no balance") != log.npos, remoteVersion == "bad") << log;
  }
}

// ---- fetchables

struct Download final : Implements<IFetchable> {
  Download(std::vector<Completion<>>& r, bool p) : running(r), isParallel(p) {}
  Task<> Fetch() override { return running.emplace_back().GetTask(); }
  bool IsParallel() const override { return isParallel; }

  std::vector<Completion<>>& running;
  bool isParallel;
  Scope scope;
};

TEST(Fetchables, RunAloneOrFiveAtATime) {
  CoreStage stage;
  std::vector<Completion<>> running;
  std::vector<std::unique_ptr<Download>> downloads;
  for (bool isParallel : {true, true, true, false, true, true, true}) {
    downloads.push_back(std::make_unique<Download>(running, isParallel));
    stage.project.BindInstance(*downloads.back()).Interfaces();
  }
  const Task<> fetch = FetchAndInitialize(&stage.project);
  for (std::size_t expected : {1, 5, 1}) {
    stage.Pass(0.5);
    EXPECT_EQ(running.size(), expected);
    EXPECT_FALSE(fetch.IsDone());
    for (auto& one : std::exchange(running, {}))
      one.Fail(std::make_exception_ptr(std::runtime_error("stops nobody else")));
  }
  stage.Pass(0.5);
  EXPECT_TRUE(fetch.IsDone());
}

// ---- the first launch

struct FirstLaunchTest : testing::Test {
  FirstLaunchTest() {
    BindBystanders(stage.container);
    stage.AddTable<data::SeasonConfig>(R"({"countryside":{},"asian_adventure":{},"desert_city":{"ContentStatus":1}})");
    stage.AddTable<data::PremiumSeasonConfig>(R"({"city_of_love":{}})");
    auto& container = stage.container;
    container.Bind<data::SeasonConfigsProvider>().Interfaces();
    container.BindInstance(stage.data).Self();
    container.BindInstance(application).Self();
    container.BindInstance(clock).Interfaces();
    player_data::InstallProgress(container);
    container.Bind<FirstLaunch>().Self();
    container.Start();
  }
  template <class Model>
  Model& Get() {
    return stage.container.Get<player_data::IUserDataProvider<Model>>().GetData();
  }
  std::string GetSeasons() {
    std::string ids;
    for (auto* progress : std::initializer_list<player_data::ModeProgress*>{&Get<player_data::ClassicModeProgress>(),
                                                                            &Get<player_data::PremiumModeProgress>()})
      for (auto& season : progress->SeasonsProgress.Seasons)
        ids += fmt::format("{}:{} ", season.GetSeasonID(), season.GetRecentEpisodeNumber());
    return ids;
  }
  void Launch() { stage.container.Get<FirstLaunch>().LoadProgressOrInitNew(); }

  data::DataStage stage;
  Application application;
  ManualClock clock;
};

TEST_F(FirstLaunchTest, IsNotedOnce) {
  const DateTime start = clock.GetLocalTime();
  int saves = 0;
  auto counter = stage.container.Get<player_data::ISaveTriggerObserver>().OnSaveRequested().Subscribe([&] { ++saves; });
  stage.settings.ShouldUnlockAllSeasons = true;
  for (int launch = 0; launch < 2; ++launch) {
    Launch();
    for (int frame = 0; frame < 2; ++frame) stage.container.LateTick();
    EXPECT_EQ(saves, 1);
    EXPECT_TRUE(Get<player_data::MetaUserModel>().IsFirstGameLaunch);
    EXPECT_EQ(Get<player_data::MetaUserModel>().FirstEnterGameTime, start.ToUnixSeconds());
    EXPECT_EQ(GetSeasons(), "countryside:1 asian_adventure:1 city_of_love:1 ");
    clock.now = clock.now.AddDays(1);
  }
}

TEST_F(FirstLaunchTest, OpensAllSeasonsForDevelopersAtAnyTime) {
  Launch();
  EXPECT_EQ(GetSeasons(), "countryside:1 ");
  stage.settings.ShouldUnlockAllSeasons = true;
  Launch();
  EXPECT_EQ(GetSeasons(), "countryside:1 ");
  Get<player_data::ClassicModeProgress>().IncrementRecentEpisodeInSeason("countryside");
  stage.settings.IsDeveloper = true;
  Launch();
  EXPECT_EQ(GetSeasons(), "countryside:2 asian_adventure:1 city_of_love:1 ");
}

// ---- developers

struct Developer final : Implements<devtools::IDebugSettingsViewLauncher> {
  Task<> StartDebugSettings() override { return choice.GetTask(); }
  Completion<> choice;
};
struct Setuper final : Implements<IGameStateSetuper> {
  void SetupMainStates() override { ++setups; }
  int setups = 0;
};

TEST(DebugSettingsState, WaitsForTheDevelopersChoice) {
  for (bool hasView : {true, false}) {
    CoreStage stage;
    Developer developer;
    Setuper setuper;
    if (hasView) stage.project.BindInstance(developer).Interfaces();
    stage.project.BindInstance(setuper).Interfaces();
    auto state = stage.project.Create<DebugSettingsState>();
    state->Enter();
    stage.Pass(5);
    EXPECT_EQ(setuper.setups, hasView ? 0 : 1);
    developer.choice.Set();
    stage.Pass(0.1);
    EXPECT_EQ(setuper.setups, 1);
    EXPECT_EQ(stage.entered, KeyOf<IBootstrapState>());
  }
}

TEST(AllServices, AreThoseOfTheRunningGame) {
  EXPECT_EQ(AllServices::Single<MessageBroker>(), nullptr);
  {
    CoreStage stage;
    const AllServices services(stage.project);
    EXPECT_EQ(AllServices::Single<MessageBroker>(), &stage.messages);
    EXPECT_EQ(AllServices::Single<BuildSettings>(), nullptr);
  }
  EXPECT_EQ(AllServices::Single<MessageBroker>(), nullptr);
}

TEST(LastStart, HasCrashedUnlessItCameToAScreenOrWasPutAway) {
  CoreStage stage;
  TemporaryFolder folder;
  DataFolder data(folder.GetPath());
  Preferences preferences(data);
  Application application;
  const auto start = [&] { return std::make_unique<LastStart>(preferences, application, stage); };
  const auto crash = [&](auto running) {
    try {
      const auto ending = std::move(running);
      throw std::runtime_error("crash");
    } catch (const std::exception&) {
    }
  };
  auto game = start();
  EXPECT_FALSE(game->HasCrashed());
  crash(std::move(game));
  game = start();
  EXPECT_TRUE(game->HasCrashed());
  stage.stopped.Emit();
  crash(std::move(game));
  game = start();
  EXPECT_FALSE(game->HasCrashed()) << "it crashed later";
  application.SetVisible(false);
  crash(std::move(game));
  EXPECT_FALSE(start()->HasCrashed());
}

}  // namespace
}  // namespace game::core
