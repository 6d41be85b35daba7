#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::daily {

/// What daily levels add to a level.
class DailyGameplayInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// Daily levels, and their list in the lobby.
class DailyBundlesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::daily
