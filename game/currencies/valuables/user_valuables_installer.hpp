#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// What the player has, begins with, and what it looks like.
class UserValuablesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
