#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::characters {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// The figures themselves.
struct CharactersInstaller final : Installer {
  void Install(Container& container) override;
};

/// The player's clothes: what there is, how they get it and where they put it on.
struct WardrobeInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::characters
