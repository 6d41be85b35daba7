#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::analytics {

/// Everything that tells the outside how the game is played.
struct AnalyticsInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::analytics
