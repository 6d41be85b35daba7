#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::platform {

/// What the device shows while the player is away, and which seasons they want to hear of.
class NotificationsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::platform
