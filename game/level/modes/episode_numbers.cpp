#include "game/level/modes/episode_numbers.hpp"

#include "game/data/api/seasons.hpp"
#include "game/level/api/episode.hpp"

namespace game::level {

int GetNextEpisodeNumber(const EpisodeSettings& episode, int totalEpisodes) {
  int beyond = episode.EpisodeNumber - totalEpisodes;
  if (beyond <= 0) return episode.EpisodeNumber;
  int first = episode.GameModeType == GameModeType::Classic ? 2 : 1;
  int cycle = totalEpisodes - first + 1;
  if (cycle <= 0) return 1;
  return first + (beyond - 1) % cycle;
}

EpisodeSettings EpisodeSettingsWithNextEpisode(const EpisodeSettings& episode) {
  return {episode.GameModeType, episode.SeasonID, episode.EpisodeNumber + 1};
}

std::string MelodyNameString(const EpisodeSettings& episode) {
  if (episode.GameModeType == GameModeType::Daily)
    return fmt::format("bg_music_daily_{}", std::clamp(episode.EpisodeNumber, 1, 3));
  if (auto number = data::TryGetSeasonNumber(episode.SeasonID)) return fmt::format("bg_music_{}", *number);
  return "bg_music_" + episode.SeasonID;
}

}  // namespace game::level
