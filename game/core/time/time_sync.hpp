#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::core {

/// Sets the trusted clock by the time server.
struct ITimeSyncService {
  virtual ~ITimeSyncService() = default;
  /// Can the trusted clock be believed? If not yet, the server gets a second to answer.
  virtual Task<bool> SynchronizeTimeAsync() = 0;
};

/// The same for the start of the game.
struct ITimeSyncStatusController {
  virtual ~ITimeSyncStatusController() = default;
  /// Ends once it has worked. After a few attempts, each further series is the player's.
  virtual Task<> ForceSync() = 0;
};

/// Tells above everything else that there is no connection.
struct IServerErrorViewController {
  virtual ~IServerErrorViewController() = default;
  /// Ends when the player wants to try again.
  virtual Task<> OpenServersConnectionErrorWindow() = 0;
};

}  // namespace game::core
