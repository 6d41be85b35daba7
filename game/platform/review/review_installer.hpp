#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::platform {

/// Asks players now and then how they like the game.
class ReviewInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::platform
