#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::platform {

/// Help for players, and what the help desk gets to see.
class SupportInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::platform
