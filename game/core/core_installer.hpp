#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::core {

/// What starts the game and leads it from state to state.
class BootstrapServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::core
