#pragma once
#include "engine/math/vec.hpp"
#include "game/game.hpp"

namespace game::level {
struct EpisodeSettings;
struct IHiddenObject;
}  // namespace game::level

namespace game::analytics {

/// Reports how levels are played, and what the player learns there.
struct ILevelEventsTracker {
  virtual ~ILevelEventsTracker() = default;
  virtual void ReportTutorialStepCompleted(std::string_view tutorial) = 0;
  virtual void ReportEpisodeStarted(const level::EpisodeSettings& episode) = 0;
  virtual void ReportEpisodeCompleted(const level::EpisodeSettings& episode) = 0;
  virtual void ReportEpisodeAbandoned(const level::EpisodeSettings& episode) = 0;
  virtual void ReportInternalLocationAbandoned(const level::EpisodeSettings& episode) = 0;
  /// `time` has passed since the last find.
  virtual void ReportItemFound(const level::EpisodeSettings& episode, const level::IHiddenObject& hiddenObject,
                               double time, bool withHint, int totalFoundOnEpisode) = 0;
  virtual void ReportBoosterUsed(const level::EpisodeSettings& episode, std::string_view boosterName) = 0;
  virtual void ReportSeasonUnlocked(std::string_view seasonId) = 0;
  virtual void ReportSeasonCompletedWhenNextUnlocked(std::string_view seasonId) = 0;
  virtual void ReportAllUniqueEpisodesInSeasonCompleted(std::string_view seasonId) = 0;
};

/// Reports how a level's producers and puzzles are played.
struct IAnalyticsEventsLevelObjects {
  virtual ~IAnalyticsEventsLevelObjects() = default;
  virtual void TrackObjectProducedEmpty(std::string_view name, Vec2 position) = 0;
  virtual void TrackAllObjectsProducerEmpty() = 0;
  virtual void TrackInternalLocationSolved(std::string_view puzzleName) = 0;
};

}  // namespace game::analytics
