#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::core {

/// The check for versions of the game that are too old.
class VersionControlInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::core
