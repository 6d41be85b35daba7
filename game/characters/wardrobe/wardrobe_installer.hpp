#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::characters {

/// The player's clothes: what there is, how they get it and where they put it on.
struct WardrobeInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::characters
