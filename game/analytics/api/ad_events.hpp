#pragma once
#include "game/ads/api/ads.hpp"

namespace game::level {
struct EpisodeSettings;
}

namespace game::analytics {

/// Reports which ads the player sees.
struct IAdEventsTracker {
  virtual ~IAdEventsTracker() = default;
  virtual void ReportRVShow(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) = 0;
  virtual void ReportRVWatched(const level::EpisodeSettings& episode, const ads::RewardedAdReason& reason) = 0;
  /// An ad that came by itself, and who brought it.
  virtual void ReportInterShow(std::string_view network) = 0;
  /// Or a break in its place.
  virtual void ReportInterWatched(const level::EpisodeSettings& episode) = 0;
};

}  // namespace game::analytics
