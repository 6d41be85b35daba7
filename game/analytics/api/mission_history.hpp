#pragma once
#include "game/core/api/booster_type.hpp"

namespace game::level {
struct EpisodeSettings;
}

namespace game::analytics {

/// Remembers how the player's levels went; reports are made of it.
struct IMissionHistory {
  virtual ~IMissionHistory() = default;
  virtual void IncrementAttempts(const level::EpisodeSettings& episode) = 0;
  virtual int GetAttempts(const level::EpisodeSettings& episode) const = 0;
  /// Only those on the day of the last one.
  virtual int GetAttemptsOnDay(const level::EpisodeSettings& episode) const = 0;
  /// The close-up's name, if one is open.
  virtual void SetLastLaunchedMission(const level::EpisodeSettings& episode,
                                      std::string_view internalLocation = {}) = 0;
  virtual void OnBoosterUsed(const level::EpisodeSettings& episode, boosters::BoosterType booster) = 0;
  virtual void ForgetBoosters(const level::EpisodeSettings& episode) = 0;
};

}  // namespace game::analytics
