#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::level {

/// Binds what tells others how the player gets on in levels.
class GamePersistantComponentsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// Binds what builds levels, and the rules of the modes.
class GameplayInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::level
