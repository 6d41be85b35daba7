#pragma once
#include "engine/async/signal.hpp"
#include "game/core/api/episode_settings.hpp"

namespace game::player_data {
struct ModeProgress;
}

namespace game::level {

struct IHiddenObject;

/// Decides which hidden objects can be seen.
struct ILevelObjectsSpawnStrategy {
  virtual ~ILevelObjectsSpawnStrategy() = default;
  virtual void Initialize(std::vector<IHiddenObject*> objects) = 0;
  virtual void TrySpawnNextOnFound(IHiddenObject& found) = 0;
  /// The object was found before the level was left. The indexes are all that were.
  virtual void TrySpawnNextWithoutFoundItems(IHiddenObject& found, const std::vector<int>& savedFoundIndexes) = 0;
};

/// The rules of one mode of play: where its progress is kept, which level comes next, what its assets are called.
struct GameMode {
  virtual ~GameMode() = default;

  /// Null where the mode has none.
  virtual player_data::ModeProgress* GetModeProgress() const = 0;
  virtual std::string GetSeasonName(const EpisodeSettings& episode) const = 0;

  virtual std::string GetEpisodeAssetKey(const EpisodeSettings& episode) const = 0;
  virtual std::string GetInternalLocationName(std::string_view opener, const EpisodeSettings& episode) const = 0;

  virtual bool IsSeasonUnlocked(std::string_view seasonId) const = 0;
  virtual bool IsNextSeasonUnlocked(std::string_view seasonId) const = 0;
  /// When the game starts, the condition may have been met long ago.
  virtual void TryUnlockNextSeasonOnGameEnter() = 0;
  virtual void ChangeProgressOnEpisodeComplete(const EpisodeSettings& episode) = 0;
  /// Nothing after the last one.
  virtual std::optional<EpisodeSettings> NextEpisodeSettingsAfterCompleted(const EpisodeSettings& episode) const = 0;

  virtual std::unique_ptr<ILevelObjectsSpawnStrategy> CreateLevelObjectsSpawnStrategy(
      const EpisodeSettings& episode) const = 0;
};

/// Makes the rules of a mode.
struct IGameModesFactory {
  virtual ~IGameModesFactory() = default;
  virtual std::unique_ptr<GameMode> CreateGameModeFor(GameModeType mode) = 0;
};

/// Tells how the player gets on.
struct IGameEvents {
  virtual ~IGameEvents() = default;
  /// The id of the season.
  virtual const Signal<std::string>& OnSeasonUnlock() const = 0;
  virtual const Signal<EpisodeSettings>& OnEpisodeComplete() const = 0;
};

}  // namespace game::level
