#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::core {

enum class NetworkStatus {
  Pending,  ///< not known yet
  NoConnection,
  WalledGarden,  ///< a network that answers everything with a login page of its own
  Connected
};

/// Can the internet be reached?
struct INetworkStatusProvider {
  virtual ~INetworkStatusProvider() = default;
  virtual const Property<bool>& IsConnected() const = 0;
};

/// The same in more detail.
struct INetworkStatusFacade {
  virtual ~INetworkStatusFacade() = default;
  virtual const Property<NetworkStatus>& GetLastStatus() const = 0;
  /// Every result, also one that is the same as before.
  virtual const Signal<NetworkStatus>& OnCheckFinished() const = 0;
  /// Looks now. The status stays as it was if the token fires first.
  virtual Task<NetworkStatus> CheckConnectionAsync(Token token = {}) = 0;
};

}  // namespace game::core
