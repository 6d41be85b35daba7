#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/episode_settings.hpp"

namespace game::tutorials {

/// The one-time event of the first find in a close-up.
inline constexpr std::string_view kFirstFindInCloseUp = "CloseUpLesson";

/// Whether the player knows close-ups.
struct ITutorialPuzzlesIsFinishedProvider {
  virtual ~ITutorialPuzzlesIsFinishedProvider() = default;
  /// They have found something in one, or have won a level where they are taught.
  virtual bool WasShown() const = 0;
  virtual bool NeedBeShownOnEpisode(const level::EpisodeSettings& episode) const = 0;
};

/// The player has entered a close-up for the first time, and is shown what to do there.
struct MessageTutorialInternalLocationStarted {};

}  // namespace game::tutorials
