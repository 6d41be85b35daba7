#include "game/assets/api/preloaders.hpp"

#include "engine/assets/assets.hpp"
#include "engine/files/content.hpp"
#include "engine/input/back_key.hpp"
#include "engine/input/input.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/loop/main_queue.hpp"
#include "engine/render/renderer.hpp"
#include "engine/scene/world.hpp"
#include "engine/sound/sound_device.hpp"
#include "game/assets/api/requests.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/core/api/game_launch.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "services/local/installer.hpp"
#include "tests/engine/async/async_test.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/support/captured_log.hpp"

namespace game::assets {
namespace {

/// Shows something in the lobby that otherwise only levels have.
struct Feature final : Implements<IAssetsLoadRequestsContainer> {
  void AddLobbyRequests(std::vector<LoadRequest>& requests) const override { requests.push_back(At("LevelHud")); }
};

/// The real services and the real content.
class PreloadersTest : public AsyncTest {
 protected:
  PreloadersTest() {
    world.templates.AddFolder(GetContentFolder() / "templates");
    world.templates.AddFolder(GetContentFolder() / "levels");
    project.BindInstance(world).Self();
    project.BindInstance(screen).Self();
    project.BindInstance(renderer).Self();
    project.BindInstance(feature).Interfaces();
    project.BindInstance(outsideWorld).Self();
    project.BindInstance(touches).Self();
    project.BindInstance(queue).Self();
    project.BindInstance(input).Self();
    project.BindInstance(backKey).Self();
    project.BindInstance(sound).Self();
    project.Install<LocalServicesInstaller>(LocalGame{});
  }
  static void Frame() {
    Texture::FinishLoading();
    StepFrame();
    Pump();
  }
  static void Finish(const Task<>& task) {
    while (!task.IsDone()) Frame();
    task.GetResult();
  }

  WholeGame game;
  Container& project = game.project;
  World world{project, World::Hooks{}};
  Screen screen;
  Renderer renderer{world, screen};
  TouchLock touches;
  MainQueue queue;
  Input input;
  BackKey backKey;
  Feature feature;
  SoundDevice sound;  // sounds can only be read with one
  LocalWorld outsideWorld{game.profile.data, {}};
};

TEST_F(PreloadersTest, EverySceneFindsItsAssetsAndLetsThemGo) {
  CapturedLog log;
  auto& level = project.Get<IGameAssetsLoader>();
  auto& lobby = project.Get<ILobbyAssetsLoader>();
  auto& assets = project.Get<Assets>();
  const AssetRequest hud{{"LevelHud"}}, button{{"PrimaryButton"}};

  Finish(project.Get<ICommonAssetsLoader>().LoadAssets());
  Finish(lobby.PreloadAssets(std::make_shared<core::ClassicScreenPayload>()));
  for (int i = 0; i < 1000 && !assets.IsHeld(hud); ++i) Frame();  // what features want follows by itself
  EXPECT_TRUE(assets.IsHeld(hud)) << "a feature wants it";
  lobby.ReleaseAll();
  Finish(level.PreloadAssets({level::GameModeType::Classic, "countryside", 1}));
  EXPECT_TRUE(assets.IsHeld(hud));
  for (auto& entry : log.entries) EXPECT_LT(entry.level, LogLevel::Error) << entry.text;

  level.ReleaseAll();
  for (int i = 0; i < 100; ++i) Frame();
  EXPECT_FALSE(assets.IsHeld(hud));
  EXPECT_TRUE(assets.IsHeld(button)) << "what all scenes need stays";
}

/// Whoever has left the first level before the first find comes back to it, but the start expects them in the lobby.
TEST_F(PreloadersTest, TheFirstLevelHoldsNothingOfTheLobby) {
  auto& assets = project.Get<Assets>();
  const AssetRequest home{{"HomeScreen"}};
  Finish(project.Get<ILobbyAssetsLoader>().PreloadAssets(nullptr));
  EXPECT_TRUE(assets.IsHeld(home));
  Finish(project.Get<core::IGameLaunchBehaviour>().PreloadAssets());
  EXPECT_FALSE(assets.IsHeld(home));
}

}  // namespace
}  // namespace game::assets
