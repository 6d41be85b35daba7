#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::analytics {

/// Everything that tells the outside how the game is played.
class AnalyticsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::analytics
