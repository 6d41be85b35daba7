#pragma once
#include "game/core/api/episode_settings.hpp"

namespace game::level {

/// The episode whose level is played: after its last episode a season begins again, a classic one with its second.
int GetNextEpisodeNumber(const EpisodeSettings& episode, int totalEpisodes);

}  // namespace game::level
