#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::journey {

/// What the wardrobe means to the map. It lives in the journey's scene.
class WardrobeOnMapInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::journey
