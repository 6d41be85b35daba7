#pragma once
#include "game/data/api/rewards.hpp"

namespace game::analytics {

/// A level of a live event that is played.
struct EventMission {
  std::string EventID;
  int Episode = 0;
  /// How often the event's levels have begun anew, and how often the player has begun this one today, both from 1.
  int Occurrence = 0, Attempt = 0;
};

/// How it went.
struct EventMissionResult {
  int ScoreEarned = 0, FoundItems = 0, TotalItems = 0, SpendSeconds = 0;
  /// The stage of gifts that the player was on the way to.
  int RewardStage = 0;
  /// The tier of the box that it has opened; 0 if there is none.
  int ChallengeCompleted = 0;
};

/// Reports how live events are played.
struct ILiveEventsTracker {
  virtual ~ILiveEventsTracker() = default;
  /// The player looks at it.
  virtual void TrackEventEnter(std::string_view eventId) = 0;
  virtual void TrackEventEpisodeLaunch(std::string_view eventId) = 0;
  virtual void TrackEventEpisodeStart(const EventMission& mission) = 0;
  virtual void TrackEventEpisodeAbandoned(const EventMission& mission) = 0;
  virtual void TrackEventEpisodeComplete(const EventMission& mission, const EventMissionResult& result) = 0;
  /// The way to an event's gifts begins with its first level.
  virtual void TrackEventPassStart(std::string_view eventId, bool hasPass) = 0;
  /// A stage of it was reached. `stage` is the next one.
  virtual void TrackEventPassStep(const EventMission& mission, int stage, int score, bool hasPass,
                                  const data::Rewards& rewards) = 0;
  /// It was the last one.
  virtual void TrackEventPassCompleted(const EventMission& mission, int stage, int score, bool hasPass,
                                       const data::Rewards& rewards) = 0;
};

}  // namespace game::analytics
