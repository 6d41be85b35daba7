#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::tutorials {

class FeatureUnlockInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::tutorials
