#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::platform {

/// The player's account with the platform.
class SocialServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::platform
