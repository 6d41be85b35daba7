#pragma once
#include "engine/async/task.hpp"
#include "game/assets/api/load_request.hpp"

namespace game::level {

/// Loads what a feature adds to each episode, and lets go of what the next one doesn't need. Everybody gets their own.
struct IWarmupCache {
  virtual ~IWarmupCache() = default;
  virtual Task<> Preload(std::vector<assets::LoadRequest> requests) = 0;
  /// What the last preload didn't ask for. Assets that are in use stay for another try.
  virtual void TryReleaseUnused() = 0;
  virtual void TryReleaseAll() = 0;
};

}  // namespace game::level
