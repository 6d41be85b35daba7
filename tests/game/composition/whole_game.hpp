#pragma once
#include "game/composition/common_installer.hpp"
#include "tests/game/player_data/profile.hpp"

namespace game {

/// Everything that the game is made of, but not started, and without the outside world.
struct WholeGame {
  WholeGame() {
    project.BindInstance(profile.data).Self();
    project.BindInstance(profile.preferences).Self();
    project.BindInstance(application).Self();
    Install(GetProjectSteps(), project);
  }

  player_data::Profile profile;
  Application application;
  Container project;
};

}  // namespace game
