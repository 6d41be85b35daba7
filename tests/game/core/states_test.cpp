#include <fstream>
#include <gtest/gtest.h>

#include "engine/input/input.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/core/states/load_game_scene_state.hpp"
#include "game/core/states/load_journey_scene_state.hpp"
#include "game/core/states/load_lobby_scene_state.hpp"
#include "game/daily/api/task_user_model.hpp"
#include "game/events/api/event_level_config.hpp"
#include "game/level/api/game_mode.hpp"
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

/// A level factory, and the level that it builds, if it has one.
struct Levels : Implements<level::IGameFactory, level::IEpisodeSettingsSetter, level::IEpisodeAssetsWarmUpService,
                           level::ILevelMediator, assets::IGameAssetsLoader, ui::IErrorWindowOpenerService> {
  level::ILevelMediator* FindMediator() override { return this; }
  level::IHudFacade* FindHud() override { return nullptr; }
  level::EpisodeSettings GetOpenedEpisodeSettings() const override { return {}; }
  Task<> WarmUpEpisodePrefab(level::EpisodeSettings) override { co_return; }
  Task<Ref<level::Episode>> Build(std::string call) {
    calls.push_back(std::move(call));
    if (episode) co_return episode;
    co_await Delay(5);
    if (isGivenUp) throw Cancelled();
    throw std::runtime_error("there is no such level");
  }
  Task<Ref<level::Episode>> CreateEpisode(level::EpisodeSettings) override { return Build("level"); }
  Task<Ref<level::Episode>> CreateEventModeEpisode(level::EpisodeSettings, int items, int interactive) override {
    return Build(fmt::format("event level of {} and {}", items, interactive));
  }
  Task<Ref<level::Episode>> CreateDailyModeEpisode(level::EpisodeSettings, int items) override {
    return Build(fmt::format("daily level of {}", items));
  }
  void CreateCurtain() override { hasCurtain = true; }
  void DestroyCurtain() override { hasCurtain = false; }
  Task<Sprite> LoadItemSprite(data::HiddenObjectConfig) override { co_return Sprite(); }
  void Cleanup() override {}
  void SetEpisodeSettings(level::EpisodeSettings) override {}
  Task<> WarmupEpisodeAssets(std::string, int) override { co_return; }
  void TryReleasePrevious() override {}
  void TryReleaseAll() override {}
  Task<> PreloadAssets(level::EpisodeSettings) override {
    calls.emplace_back("preload");
    co_return;
  }
  void ReleaseAll() override { calls.emplace_back("release"); }

  void StartLevel(level::Episode&, std::shared_ptr<daily::TaskUserModel> fromTask) override {
    calls.emplace_back(fromTask ? "start for a task" : "start");
  }
  const level::EpisodeSettings& GetEpisodeSettings() const override { return episode->EpisodeSettings; }
  bool HasLevel() const override { return true; }
  level::ILevelAllHiddenObjects& GetAllHiddenObjects() const override { throw std::logic_error("there are none"); }
  player_data::ModeProgress* GetModeProgress() const override { return nullptr; }
  std::unique_ptr<level::GameMode> CreateGameMode() const override { return nullptr; }
  level::ILevelInPlay* GetLevelInPlay() const override { return nullptr; }
  bool IsInternalLocationOpened() const override { return false; }
  void CompleteLevel() override {}
  Task<> OnBoosterClicked(boosters::BoosterType, Token) override { co_return; }
  void OnBoosterTimeFinished(boosters::BoosterType) override {}

  bool TryOpenNoInternetWindow(bool) override { return false; }
  void OpenGeneralErrorWindow(std::function<void()> onBack) override { tryAgain = onBack; }
  void OpenServersConnectionErrorWindow(std::function<void()>) override {}

  Ref<level::Episode> episode;
  Lines calls;
  bool isGivenUp = false, hasCurtain = false;
  std::function<void()> tryAgain;
  Scope scope;
};

/// What the lobby does to open, and once it is.
struct LobbyEntry final : Implements<assets::ILobbyAssetsLoader, lobby::ILobbyWindowsOpenerService,
                                     tutorials::IFeatureUnlockTutorialLauncher> {
  using Payload = std::shared_ptr<const LobbySceneStatePayload>;
  Task<> PreloadAssets(Payload) override {
    co_await NextFrame();
    throw Cancelled();
  }
  void ReleaseAll() override {}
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

class ScenesTest : public testing::Test {
 protected:
  ScenesTest() {
    stage.project.BindInstance(levels).Interfaces();
    stage.project.BindInstance(entry).Interfaces();
    stage.project.BindInstance(current).As<ICurrentGameStateProvider>();
  }
  void AddScene(const std::string& name) {
    std::ofstream(stage.folder / (name + ".xml")) << "<object name=\"" << name << "\"/>";
    stage.world.templates.AddFolder(stage.folder.GetPath());
  }

  CoreStage stage;
  Levels levels;
  LobbyEntry entry;
  GameStateMachine current;
};

TEST_F(ScenesTest, ALevelThatCannotBeBuiltLeadsToTheLobby) {
  for (int attempt = 0; attempt < 3; ++attempt) {
    if (attempt == 1) AddScene("Game");
    levels.isGivenUp = attempt == 2;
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

TEST_F(ScenesTest, StartsEachLevelAsItIsAskedFor) {
  struct Row final : events::IEventLevelConfigSheetData {
    int GetItemsAmount() const override { return 12; }
    int GetInteractiveAmount() const override { return 3; }
  } row;
  AddScene("Game");
  levels.episode = stage.Add("episode").Add<level::Episode>();
  auto state = stage.project.Create<LoadGameSceneState>();
  Hall hall("hall", levels.calls);
  current.AddState<ILoadGameSceneState>(*state);
  current.AddState(hall);
  IGameStateMachine& states = current;

  auto play = [&]<class Payload>(Payload payload, level::GameModeType mode) {
    levels.calls.clear();
    payload.EpisodeSettings = {mode, "countryside", 1};
    payload.WithCurtain = true;
    payload.FromTask = std::make_shared<daily::TaskUserModel>();
    payload.OnLevelStarted = [this] {
      EXPECT_FALSE(levels.hasCurtain || stage.touches.IsLocked());
      levels.calls.emplace_back("play");
    };
    stage.touches.Lock("whoever starts the level");
    states.Enter<ILoadGameSceneState>(std::make_shared<Payload>(payload));
    stage.Pass(1);
    return levels.calls;
  };
  LoadGameSceneStatePayload plain, event;
  event.EventLevelConfigSheetData = &row;
  LoadGameSceneStatePayloadDailyLevel daily;
  daily.ItemsCount = 7;
  using enum level::GameModeType;
  EXPECT_EQ(play(event, Event), (Lines{"preload", "event level of 12 and 3", "start for a task", "play"}));
  EXPECT_EQ(play(daily, Daily), (Lines{"daily level of 7", "start", "play"})) << "in the same scene";
  EXPECT_EQ(play(plain, Daily), (Lines{"level", "start", "play"}));
  levels.calls.clear();
  states.Enter<Hall>();
  EXPECT_EQ(levels.calls, (Lines{"release", "enter hall"}));
}

TEST_F(ScenesTest, TheJourneyNeedsAllFingers) {
  stage.project.BindInstance(stage.input).Self();
  stage.input.SetMultiTouch(false);
  AddScene("Journey");
  auto state = stage.project.Create<LoadJourneySceneState>();
  state->Enter();
  stage.Pass(0.5);
  EXPECT_EQ(stage.world.GetActiveScene()->GetName(), "Journey");
  EXPECT_TRUE(stage.input.IsMultiTouch());
}

/// The lobby's scene, and what happens in it.
struct Panels final : Implements<lobby::INavigationService, lobby::IClassicSeasonPreviewLobbyAnimationService> {
  void NavigateTo(std::shared_ptr<const LobbySceneStatePayload>) override { calls.emplace_back("navigate"); }
  Task<> ScrollToView(std::string season, bool, Token) override { return Note("scroll to " + season); }
  Task<> PlayLockAnimation(std::string season, Token) override { return Note("lock " + season); }
  Task<> PlayLockThenUnlockAnimation(std::string locked, std::string unlocked, Token) override {
    return Note("lock " + locked + ", unlock " + unlocked);
  }
  Task<> Note(std::string call) {
    calls.push_back(std::move(call));
    co_return;
  }
  Lines calls;
  Scope scope;
};

TEST_F(ScenesTest, TheLobbyShowsWhatHasChangedInItsSeasons) {
  AddScene("Lobby");
  Panels panels;
  stage.project.BindInstance(panels).Interfaces();
  auto entered = stage.messages.Receive<IMessagePlacement>().Subscribe(
      [&](const IMessagePlacement& message) { panels.calls.push_back(message.GetPlacement()); });
  auto state = stage.project.Create<LoadLobbySceneState>();
  struct Case {
    std::string unlocked, locked;
    Lines animations;
  };
  const Case cases[]{{"", "", {}},
                     {"asia", "", {}},
                     {"", "village", {"scroll to village", "lock village"}},
                     {"asia", "village", {"lock village, unlock asia"}}};
  for (auto& [unlocked, locked, animations] : cases) {
    Lines expected{"msg_lobby_entered", "navigate"};
    expected.insert(expected.end(), animations.begin(), animations.end());
    state->Enter(std::make_shared<ClassicScreenPayload>(unlocked, locked));
    stage.Pass(1);
    EXPECT_EQ(std::exchange(panels.calls, {}), expected);
    state->Exit();
  }
}

struct LobbyTest : ScenesTest {
  LobbyTest() {
    AddScene("Lobby");
    state = stage.project.Create<LoadLobbySceneState>();
    state->Enter(std::make_shared<ClassicScreenPayload>());
  }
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
