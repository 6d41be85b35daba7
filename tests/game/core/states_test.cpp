#include <fstream>
#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/core/api/game_launch.hpp"
#include "game/core/start/stages.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/core/states/load_game_scene_state.hpp"
#include "game/core/states/load_lobby_scene_state.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/states/preloader_state.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/loader.hpp"
#include "services/crash_reports/crash_reports.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::core {
namespace {

using Lines = std::vector<std::string>;

// ---- the machine

struct Room : Implements<IState> {
  Room(std::string n, Lines& l) : name(std::move(n)), lines(l) {}
  void Enter() override { lines.push_back("enter " + name); }
  void Exit() override {
    lines.push_back("exit " + name);
    if (onExit) onExit();
  }
  std::string name;
  Lines& lines;
  std::function<void()> onExit;
};
struct Hall : Room {
  using Room::Room;
};
struct Attic : Room {
  using Room::Room;
};

TEST(GameStateMachine, LeavesBeforeItEnters) {
  Lines lines;
  Hall hall("hall", lines);
  Attic attic("attic", lines);
  GameStateMachine machine;
  machine.AddState(hall);
  machine.AddState(attic);
  auto& states = static_cast<IGameStateMachine&>(machine);
  states.Enter<Hall>();
  hall.onExit = [&] {
    EXPECT_TRUE(machine.Is<Hall>());
    EXPECT_EQ(machine.GetFutureGameState(), KeyOf<Attic>());
  };
  states.Enter<Attic>();
  states.Enter<Attic>();
  EXPECT_THROW(states.Enter<IBootstrapState>(), std::logic_error);
  EXPECT_TRUE(machine.Is<Attic>());
  EXPECT_EQ(lines, (Lines{"enter hall", "exit hall", "enter attic", "exit attic", "enter attic"}));
}

// ---- what the states stand on

struct CoreStage : UiStage, Implements<IGameStateMachine, ILoadTimerProvider, ICrashReports, ui::ILoaderService> {
  CoreStage() {
    project.BindInstance<CoreStage>(*this).Interfaces();
    project.BindInstance(touches).Self();
    project.BindInstance(world).Self();
    project.BindInstance(messages).Self();
  }
  /// Into which state the game was led, or nothing.
  TypeKey entered = nullptr;
  void Enter(TypeKey state, const std::function<void(IExitableState&)>&) override { entered = state; }

  void StartLoadingTimer() override {}
  void TrackLoadTime(std::string_view) override {}
  void PauseLoadingTimer() override {}
  void StopLoadingTimer() override {}
  void Log(std::string_view) override {}
  void Report(std::exception_ptr) override {}
  void SetValue(std::string_view, std::string_view) override {}

  bool isLoaderShown = false;
  bool IsActive() const override { return isLoaderShown; }
  Task<> RunAsync(Progress progress, ui::TipsGameMode, bool) override {
    isLoaderShown = true;
    return progress.work;
  }
  void DisableLoaderView() override { isLoaderShown = false; }
  void SetupBannerService(ads::IBannerService&) override {}

  void Pass(double seconds) {
    for (double end = Now().real + seconds; Now().real < end;) Frame(0.1);
  }

  MessageBroker messages;
  TouchLock touches;
  CapturedLog log;
};

// ---- the start

/// The steps of the start that ask others, as they were called.
struct Neighbours : Implements<assets::ICommonAssetsLoader, data::IRemoteConfigFetcher, ads::IApplovinMaxAdsInitializer,
                               IGameLaunchBehaviour, IFetchable, IManualInitialization> {
  Task<> Note(std::string what) {
    calls.push_back(what);
    if (what == failing) throw std::runtime_error("broken");
    if (what == silent) co_await Delay(1e9);
  }
  Task<> LoadAssets() override { return Note("common assets"); }
  Task<> FetchAsync() override { return Note("configuration"); }
  Task<> Initialize() override { return Note("ads"); }
  Task<> LoadAdsAsync() override { return Note("load ads"); }
  Task<> PreloadAssets() override { return Note("first scene"); }
  void ExecuteStateEnter() override {}
  Task<> Fetch() override { return Note("fetch"); }
  void ManualInitialization() override { calls.push_back("manual"); }

  Lines calls;
  std::string failing, silent;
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
    std::string failing, silent;
  } cases[]{{"", ""}, {"common assets", "configuration"}, {"configuration", "ads"}, {"fetch", "load ads"}};
  for (auto& [failing, silent] : cases) {
    SCOPED_TRACE(failing + "/" + silent);
    CoreStage stage;
    Neighbours neighbours;
    neighbours.failing = failing, neighbours.silent = silent;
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
    Lines expected{"configuration",
                   "RemoteFetchedInitializeState",
                   "PostRemoteFetchedInitializeState",
                   "PreloaderInitializeState",
                   "common assets",
                   "ads",
                   "load ads",
                   "first scene",
                   "fetch",
                   "manual",
                   "PostPreloaderInitializeState"};
    if (silent == "ads") std::erase(expected, "load ads");
    EXPECT_EQ(neighbours.calls, expected);
  }
}

// ---- scenes

/// A level factory that fails, or takes its time.
struct Levels : Implements<level::IGameFactory, level::IEpisodeSettingsSetter, level::IEpisodeAssetsWarmUpService,
                           ui::IErrorWindowOpenerService> {
  level::ILevelMediator* FindMediator() override { return nullptr; }
  level::IHudFacade* FindHud() override { return nullptr; }
  level::EpisodeSettings GetOpenedEpisodeSettings() const override { return {}; }
  Task<> WarmUpEpisodePrefab(level::EpisodeSettings) override { co_return; }
  Task<Ref<level::Episode>> CreateEpisode(level::EpisodeSettings) override {
    co_await Delay(5);
    throw std::runtime_error("there is no such level");
  }
  Task<Ref<level::Episode>> CreateEventModeEpisode(level::EpisodeSettings e, int, int) override {
    return CreateEpisode(e);
  }
  Task<Ref<level::Episode>> CreateDailyModeEpisode(level::EpisodeSettings e, int) override { return CreateEpisode(e); }
  void CreateCurtain() override { hasCurtain = true; }
  void DestroyCurtain() override { hasCurtain = false; }
  Task<Sprite> LoadItemSprite(data::HiddenObjectConfig) override { co_return Sprite(); }
  void Cleanup() override {}
  void SetEpisodeSettings(level::EpisodeSettings) override {}
  Task<> WarmupEpisodeAssets(std::string, int) override { co_return; }
  void TryReleasePrevious() override {}
  void TryReleaseAll() override {}

  bool TryOpenNoInternetWindow(bool) override { return false; }
  void OpenGeneralErrorWindow(std::function<void()> onBack) override { tryAgain = onBack; }
  void OpenServersConnectionErrorWindow(std::function<void()>) override {}

  bool hasCurtain = false;
  std::function<void()> tryAgain;
  Scope scope;
};

class ScenesTest : public testing::Test {
 protected:
  ScenesTest() {
    stage.project.BindInstance(levels).Interfaces();
    stage.project.BindInstance(current).As<ICurrentGameStateProvider>();
  }
  void AddScene(const std::string& name) {
    std::ofstream(stage.folder / (name + ".xml")) << "<object name=\"" << name << "\"/>";
    stage.world.templates.AddFolder(stage.folder.GetPath());
  }

  CoreStage stage;
  Levels levels;
  GameStateMachine current;
};

TEST_F(ScenesTest, ALevelThatCannotBeBuiltLeadsToTheLobby) {
  for (bool hasScene : {false, true}) {
    if (hasScene) AddScene("Game");
    auto state = stage.project.Create<LoadGameSceneState>();
    stage.touches.Lock("whoever starts the level");
    auto payload = std::make_shared<LoadGameSceneStatePayload>();
    payload->WithCurtain = true;
    state->Enter(payload);
    EXPECT_TRUE(levels.hasCurtain);
    stage.Pass(6);
    EXPECT_EQ(std::exchange(stage.entered, nullptr), KeyOf<ILoadLobbySceneState>());
    EXPECT_FALSE(levels.hasCurtain);
    EXPECT_FALSE(stage.touches.IsLocked());
  }
}

TEST_F(ScenesTest, LeavingALevelEndsItsStart) {
  AddScene("Game");
  auto state = stage.project.Create<LoadGameSceneState>();
  auto payload = std::make_shared<LoadGameSceneStatePayload>();
  payload->WithCurtain = true;
  state->Enter(payload);
  stage.Pass(2);
  state->Exit();
  EXPECT_FALSE(levels.hasCurtain);
  stage.Pass(6);
  EXPECT_EQ(stage.entered, nullptr);
}

TEST_F(ScenesTest, ThePlayerCanTryAgainToOpenTheLobby) {
  auto state = stage.project.Create<LoadLobbySceneState>();
  state->Enter(std::make_shared<ClassicScreenPayload>());
  stage.Pass(1);
  EXPECT_FALSE(levels.hasCurtain);
  ASSERT_TRUE(levels.tryAgain);
  levels.tryAgain();
  EXPECT_EQ(stage.entered, KeyOf<ILoadLobbySceneState>());
}

}  // namespace
}  // namespace game::core
