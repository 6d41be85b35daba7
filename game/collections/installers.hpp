#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::collections {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// Items and stars hidden in levels, and what they are good for.
struct CollectionsInstaller final : Installer {
  void Install(Container& container) override;
};

/// New sets of collections, again and again, for whoever is through with the first ones.
struct CollectionsExtInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::collections
