#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// The parts of the progress, how it is loaded and when it is saved.
class UserDataInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::player_data
