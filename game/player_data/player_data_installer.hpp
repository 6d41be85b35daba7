#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// Loads the progress, which everything after it may use.
class UserDataInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::player_data
