#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::core {

enum class VersionFetchStatus { Failed, NotRequired, Rejected, Accepted };

/// Asks the player to update the application where its version is too old.
struct IVersionControl {
  virtual ~IVersionControl() = default;
  /// Ends with the player's answer, at once when no update is due.
  virtual Task<VersionFetchStatus> Fetch() = 0;
};

}  // namespace game::core
