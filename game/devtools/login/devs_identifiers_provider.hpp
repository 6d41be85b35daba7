#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace engine {
class Preferences;
}
namespace game::analytics {
struct IAccountEventsTracker;
}
namespace services {
class IDevice;
}

namespace game::devtools {

class Developers;

/// Takes the developer features away from all devices.
struct DevsIdentifiersRemoteModel {
  static constexpr std::string_view kKey = "devs_identifiers";
  std::string Version = "0.0.1";
  bool ForceDisable = false;
  BOOST_DESCRIBE_CLASS(DevsIdentifiersRemoteModel, (), (Version, ForceDisable), (), ())
};

/// Makes this device a developer's, or a player's again. It counts from the next start.
class DevsIdentifiersProvider final : public Implements<core::IInitializable<core::PostRemoteFetchedInitializeState>> {
 public:
  DevsIdentifiersProvider(const Developers& developers, Preferences& preferences, IDevice& device,
                          data::IRemoteModelProvider<DevsIdentifiersRemoteModel>& remote,
                          analytics::IAccountEventsTracker& tracker)
      : _developers(developers), _preferences(preferences), _device(device), _remote(remote), _tracker(tracker) {}

  void Initialization() override;

  bool IsDeveloper() const;
  /// False if it was so already.
  bool TrySetDevModeEnable(bool isEnabled);
  /// A valid password changes what the device is.
  Task<bool> PasswordIsValid(std::string password);
  /// Whether a password may be typed at all.
  bool HasAccess() const { return _hasAccess; }

 private:
  const Developers& _developers;
  Preferences& _preferences;
  IDevice& _device;
  data::IRemoteModelProvider<DevsIdentifiersRemoteModel>& _remote;
  analytics::IAccountEventsTracker& _tracker;
  bool _hasAccess = true;

 public:
  Scope scope;
};

}  // namespace game::devtools
