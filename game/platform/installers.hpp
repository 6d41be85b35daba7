#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::platform {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// What the player can be proud of.
struct AchievementsInstaller final : Installer {
  void Install(Container& container) override;
};

/// Sounds, music and vibration.
struct AudioSystemInstaller final : Installer {
  void Install(Container& container) override;
};

/// What the device shows while the player is away, and which seasons they want to hear of.
struct NotificationsInstaller final : Installer {
  void Install(Container& container) override;
};

/// Asks players now and then how they like the game.
struct ReviewInstaller final : Installer {
  void Install(Container& container) override;
};

/// The player's account with the platform.
struct SocialServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// Help for players, and what the help desk gets to see.
struct SupportInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::platform
