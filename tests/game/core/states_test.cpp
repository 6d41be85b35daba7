#include <fstream>
#include <gtest/gtest.h>

#include "game/core/states/game_state_machine.hpp"
#include "game/core/states/load_game_scene_state.hpp"
#include "game/core/states/load_lobby_scene_state.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"
#include "tests/game/core/core_stage.hpp"

namespace game::core {
namespace {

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

struct GameStateMachineTest : testing::Test {
  GameStateMachineTest() {
    machine.AddState(hall);
    machine.AddState(attic);
  }

  Lines lines;
  Hall hall{"hall", lines};
  Attic attic{"attic", lines};
  GameStateMachine machine;
  IGameStateMachine& states = machine;
};

TEST_F(GameStateMachineTest, LeavesBeforeItEnters) {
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

TEST_F(GameStateMachineTest, GoesOnWhereAStateCannotBeLeft) {
  CapturedLog log;
  states.Enter<Hall>();
  hall.onExit = [] { throw std::runtime_error("the door is stuck"); };
  states.Enter<Attic>();
  EXPECT_TRUE(machine.Is<Attic>());
  EXPECT_EQ(lines.back(), "enter attic");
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

/// What the lobby does once it is open.
struct LobbyEntry final : Implements<lobby::ILobbyWindowsOpenerService, tutorials::IFeatureUnlockTutorialLauncher> {
  using Payload = std::shared_ptr<const LobbySceneStatePayload>;
  Task<bool> TryOpenWindowsInLobby(Payload, Token) override {
    co_await Delay(1);
    throw std::runtime_error("there is no such window");
  }
  Task<> TryShowTutorialFeatureUnlock(Payload, Token) override {
    ++tutorials;
    co_return;
  }
  int tutorials = 0;
  Scope scope;
};

struct LobbyTest : ScenesTest {
  LobbyTest() {
    AddScene("Lobby");
    stage.project.BindInstance(entry).Interfaces();
    state = stage.project.Create<LoadLobbySceneState>();
    state->Enter(std::make_shared<ClassicScreenPayload>());
  }
  LobbyEntry entry;
  std::unique_ptr<LoadLobbySceneState> state;
};

TEST_F(LobbyTest, IsThereWhateverFailsInIt) {
  stage.Pass(2);
  EXPECT_EQ(entry.tutorials, 1);
  EXPECT_FALSE(levels.hasCurtain);
  EXPECT_FALSE(levels.tryAgain);
}

TEST_F(LobbyTest, ANewEntryEndsTheOneBefore) {
  stage.Pass(0.8);
  EXPECT_FALSE(levels.hasCurtain);
  state->Exit();
  state->Enter(std::make_shared<ClassicScreenPayload>());
  stage.Pass(3);
  EXPECT_EQ(entry.tutorials, 1);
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
