#pragma once
#include "game/level/api/episode.hpp"

namespace game::level {

/// What the main camera of the level scene has for whoever builds a level.
struct IEpisodeCamera {
  virtual ~IEpisodeCamera() = default;
  /// Looks at a new level's picture, whose size is that of the first `BoxCollider` below the episode. The player drags
  /// it with what begins on an `IPointerDownListener` there.
  virtual void ShowEpisode(Episode& episode) = 0;
};

/// An area of the level's picture that a finger is on, or isn't.
struct IPointerDownListener {
  virtual ~IPointerDownListener() = default;
  virtual bool IsPointerDown() const = 0;
};

}  // namespace game::level
