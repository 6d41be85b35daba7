#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// The copy of the progress in the player's account.
class CloudInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::player_data
