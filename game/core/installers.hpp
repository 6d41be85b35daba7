#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::core {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// What starts the game and leads it from state to state.
struct BootstrapServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// The way of all messages, and the heartbeat.
struct MessageInstaller final : Installer {
  void Install(Container& container) override;
};

/// The trusted clock and the device's, and what keeps them in step.
struct TimeServiceInstaller final : Installer {
  void Install(Container& container) override;
};

/// The check for versions of the game that are too old.
struct VersionControlInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::core
