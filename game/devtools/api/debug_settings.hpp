#pragma once
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::devtools {

/// Lets a developer change the `core::BuildSettings` before the game starts.
struct IDebugSettingsViewLauncher {
  virtual ~IDebugSettingsViewLauncher() = default;
  /// Ends when they are applied.
  virtual Task<> StartDebugSettings() = 0;
};

}  // namespace game::devtools
