#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::platform {

/// The player's account with the platform, and its achievements.
struct ISocialExtended {
  virtual ~ISocialExtended() = default;
  virtual const Property<bool>& IsAuthenticated() const = 0;
  /// Signs in if need be; true if that worked.
  virtual Task<bool> Initialize() = 0;
  virtual void ShowAchievementsUI() = 0;
  virtual void ResetAllAchievements() = 0;
};

/// Starts push messages and the notifications of the device.
struct IPushNotificationsInitializer {
  virtual ~IPushNotificationsInitializer() = default;
  virtual void Initialize() = 0;
};

/// Asks, at the right moment, whether there may be any.
struct IPushNotificationPermissionRequester {
  virtual ~IPushNotificationPermissionRequester() = default;
  virtual void Initialize() = 0;
};

/// Knows this installation of the game; remote values depend on it.
struct IInstallationsProvider {
  virtual ~IInstallationsProvider() = default;
  /// Ends in any case.
  virtual Task<> Initialize() = 0;
};

}  // namespace game::platform
