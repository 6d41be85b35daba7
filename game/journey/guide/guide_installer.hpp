#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// What somebody new is shown on the map, and the ads that wait for it. They live in the journey's scene.
class GuideInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::journey
