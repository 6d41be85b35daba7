#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::characters {

/// The figures themselves.
struct CharactersInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::characters
