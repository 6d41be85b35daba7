#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// What shows the player the rewards that were granted.
class EffectsRewardsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
