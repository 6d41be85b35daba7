#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::shop {

/// What the player subscribes to.
class SubscriptionsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::shop
