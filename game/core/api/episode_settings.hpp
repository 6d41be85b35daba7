#pragma once
#include "engine/records/fields.hpp"
#include "game/game.hpp"

namespace game::level {

/// The ways to play a level.
enum class GameModeType { Classic, Event, Premium, Daily };
BOOST_DESCRIBE_ENUM(GameModeType, Classic, Event, Premium, Daily)

/// Whoever leaves a level of it goes on there later.
constexpr bool KeepsProgress(GameModeType mode) {
  return mode == GameModeType::Classic || mode == GameModeType::Premium;
}
/// The player is up against a clock.
constexpr bool HasClock(GameModeType mode) { return mode == GameModeType::Daily || mode == GameModeType::Event; }

/// Names one level.
struct EpisodeSettings {
  EpisodeSettings() = default;
  EpisodeSettings(level::GameModeType gameModeType, std::string seasonId, int episodeNumber)
      : GameModeType(gameModeType), EpisodeNumber(episodeNumber), SeasonID(std::move(seasonId)) {}

  level::GameModeType GameModeType = level::GameModeType::Classic;
  /// Only old saved games have another one, which becomes a season id when they are loaded.
  int SeasonNumber = -1;
  /// From 1. Goes on counting when a season is played again.
  int EpisodeNumber = 0;
  std::string SeasonID;

  bool operator==(const EpisodeSettings& other) const {
    return GameModeType == other.GameModeType && SeasonID == other.SeasonID && EpisodeNumber == other.EpisodeNumber;
  }
  /// "countryside_3".
  std::string ToString() const { return fmt::format("{}_{}", SeasonID, EpisodeNumber); }

  BOOST_DESCRIBE_CLASS(EpisodeSettings, (), (GameModeType, SeasonNumber, EpisodeNumber, SeasonID), (), ())
  FIELD_RULES(EpisodeSettings, {"SeasonID", kNotNull})
};

}  // namespace game::level
