#pragma once
#include "engine/files/content.hpp"
#include "engine/input/back_key.hpp"
#include "engine/loop/main_queue.hpp"
#include "engine/sound/sound_device.hpp"
#include "engine/sound/vibrator.hpp"
#include "game/composition/common_installer.hpp"
#include "services/local/installer.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/game/player_data/profile.hpp"

namespace game {

/// The whole game but for its scenes, on the player's device.
struct GameOnStage : UiStage {
  explicit GameOnStage(player_data::Profile& device) : outsideWorld(device.data, {}) {
    world.templates.AddFolder(GetContentFolder() / "templates");
    project.BindInstance(device.data).Self();
    project.BindInstance(device.preferences).Self();
    project.BindInstance(application).Self();
    project.BindInstance(world).Self();
    project.BindInstance(lock).Self();
    project.BindInstance(queue).Self();
    project.BindInstance(backKey).Self();
    project.BindInstance(sound).Self();
    project.BindInstance(vibrator).Self();
    project.BindInstance(outsideWorld).Self();
    project.Install<services::LocalServicesInstaller>(services::LocalGame{});
    Install(GetProjectSteps(), project);
  }
  ~GameOnStage() { project.End(); }

  template <class T>
  T& Get() {
    return project.Get<T>();
  }
  void Pass(double seconds) {
    for (; seconds > 0; seconds -= 0.1) {
      Frame(0.1);
      project.LateTick();
    }
  }

  Application application;
  MainQueue queue;
  BackKey backKey;
  SoundDevice sound;
  Vibrator vibrator;
  services::LocalWorld outsideWorld;
};

}  // namespace game
