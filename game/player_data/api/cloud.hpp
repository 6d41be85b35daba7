#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// Whether the player is signed in, and whether the copy in the cloud was looked at in this run.
struct UserAuthenticationModel {
  Property<bool> IsAuthenticated{true};
  Property<bool> IsResolved;
  BOOST_DESCRIBE_CLASS(UserAuthenticationModel, (), (IsAuthenticated), (), ())
};

/// The game's settings.
struct UIWindowSettings {
  static constexpr std::string_view kName = "UIWindowSettings";
};

/// Keeps the sign-in's state on this device.
struct IUserAuthenticationProvider {
  virtual ~IUserAuthenticationProvider() = default;
  virtual UserAuthenticationModel& GetModel() = 0;
};

/// Lets the player choose between the progress on the device and the one in the cloud, where they differ.
struct IProgressResolver {
  virtual ~IProgressResolver() = default;
  /// Ends once the choice is offered; `onProgressOverridden` is called when it was made. With `onlyDeviceCheck`, only a
  /// copy of another device counts as different.
  virtual Task<> RunResolutionAsync(bool onlyDeviceCheck, std::function<void()> onProgressOverridden = {}) = 0;
};

}  // namespace game::player_data
