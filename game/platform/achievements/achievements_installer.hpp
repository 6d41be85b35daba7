#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::platform {

/// What the player can be proud of.
class AchievementsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::platform
