#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// The player's figure on the map, and what it throws. They live in the journey's scene.
class AvatarInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::journey
