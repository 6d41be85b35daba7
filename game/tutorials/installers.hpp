#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::tutorials {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

struct TutorialsInstaller final : Installer {
  void Install(Container& container) override;
};

struct FeatureUnlockInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::tutorials
