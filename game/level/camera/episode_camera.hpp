#pragma once
#include "game/level/api/episode.hpp"

namespace game::level {

/// What the main camera of the level scene has for whoever builds a level.
struct IEpisodeCamera {
  virtual ~IEpisodeCamera() = default;
  /// Looks at a new level's picture, whose size is that of the first `BoxCollider` below the episode.
  virtual void ShowEpisode(Episode& episode) = 0;
};

}  // namespace game::level
