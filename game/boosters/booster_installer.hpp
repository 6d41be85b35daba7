#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::boosters {

struct BoosterInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::boosters
