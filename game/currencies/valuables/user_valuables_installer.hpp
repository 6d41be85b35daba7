#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::currencies {

/// What the player's valuables look like.
class UserValuablesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::currencies
