#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::core {

enum class SyncResult { Success, NetworkError, Desynchronized };

/// Sets the trusted clock by the time server.
struct ITimeSyncService {
  virtual ~ITimeSyncService() = default;
  /// One attempt, within a second. It asks nobody while the device's clock and the trusted one agree.
  virtual Task<SyncResult> SynchronizeTimeAsync() = 0;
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
