#pragma once
#include "game/data/api/rewards.hpp"

namespace game::analytics {

/// A daily level that is played.
struct DailyLevelMission {
  std::string BundleID;
  /// In its bundle, from 1.
  int LevelNumber = 0;
  /// From 1.
  int Attempt = 0;
  int TotalItems = 0, CollectedItems = 0;
};

/// Reports what begins anew each day.
struct IDailyEventsTracker {
  virtual ~IDailyEventsTracker() = default;
  virtual void ReportDailyRewardClaimed(const data::Rewards& rewards) = 0;
  virtual void TrackDailyLevelLaunch(const DailyLevelMission& mission) = 0;
  /// Its time has run out, or the player has got more. The option is empty, or names what was paid for that.
  virtual void TrackDailyLevelStep(const DailyLevelMission& mission, std::string_view reviveOption) = 0;
  virtual void TrackDailyLevelFailed(const DailyLevelMission& mission) = 0;
  virtual void TrackDailyLevelAbandoned(const DailyLevelMission& mission, int secondsOnLevel) = 0;
  virtual void TrackDailyLevelCompleted(const DailyLevelMission& mission, int secondsOnLevel) = 0;
  /// `rewardIndex` counts the gifts of the bundle from 0.
  virtual void TrackDailyLevelClaimReward(std::string_view bundleId, int levelNumber, const data::Rewards& rewards,
                                          int rewardIndex, bool isLastReward) = 0;
};

}  // namespace game::analytics
