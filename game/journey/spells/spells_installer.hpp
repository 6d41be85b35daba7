#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// What the spells need in the journey's scene.
struct SpellsInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::journey
