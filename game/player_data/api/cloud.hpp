#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// Whether the player is signed in, and whether this run has settled which progress counts: the one on the device or
/// the one in the cloud.
struct UserAuthenticationModel {
  Property<bool> IsAuthenticated{true};
  Property<bool> IsResolved;
  BOOST_DESCRIBE_CLASS(UserAuthenticationModel, (), (IsAuthenticated), (), ())
};

/// Keeps the sign-in's state on this device.
struct IUserAuthenticationProvider {
  virtual ~IUserAuthenticationProvider() = default;
  virtual UserAuthenticationModel& GetModel() = 0;
};

/// How long the player has been in the app, all runs together. Unlike the progress it belongs to the device.
struct IInAppTime {
  virtual ~IInAppTime() = default;
  virtual int GetSeconds() const = 0;
};

/// Lets the player choose between the progress on the device and the one in the cloud, where they differ. Nothing is
/// written to the cloud before that is settled.
struct IProgressResolver {
  virtual ~IProgressResolver() = default;
  /// Ends once the choice is offered, or there is none to make; throws if the cloud can't be read. A player who is
  /// signed out is asked after the sign-in. `onProgressOverridden` is called when the choice was made. With
  /// `onlyDeviceCheck`, a copy of this very progress counts as the same, however old it is.
  virtual Task<> RunResolutionAsync(bool onlyDeviceCheck, std::function<void()> onProgressOverridden = {}) = 0;
};

}  // namespace game::player_data
