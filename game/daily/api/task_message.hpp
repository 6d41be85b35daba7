#pragma once
#include "game/game.hpp"

namespace game::daily {

/// What tasks count.
enum class TaskActionType {
  None = -1,
  DailyLevelsStarReceived,
  WoFSpin,
  DailyRewardReceived,
  RewardForAdReceived,
  ClassicItemFound,
  CoinsItemFound,
  ClassicEpisodeCompleted,
  PremiumEpisodeCompleted,
  JourneyQuestItemFound,
  ClassicBoosterUsed,
  JourneyAbilityUsed,
  UniqueDailyEpisodeCompleted,
  DailyTasksCompleted,
  FreePresentReceived,
  CoinsSpent,
  AnyBoosterUsed,
  JourneyQuestCompleted,
  CollectionCharged,
  CoinsStackItemFound
};
BOOST_DESCRIBE_ENUM(TaskActionType, None, DailyLevelsStarReceived, WoFSpin, DailyRewardReceived, RewardForAdReceived,
                    ClassicItemFound, CoinsItemFound, ClassicEpisodeCompleted, PremiumEpisodeCompleted,
                    JourneyQuestItemFound, ClassicBoosterUsed, JourneyAbilityUsed, UniqueDailyEpisodeCompleted,
                    DailyTasksCompleted, FreePresentReceived, CoinsSpent, AnyBoosterUsed, JourneyQuestCompleted,
                    CollectionCharged, CoinsStackItemFound)

/// A message that tasks count, for each of its actions; `None` counts for nothing.
struct ITaskMessage {
  virtual ~ITaskMessage() = default;
  virtual std::vector<TaskActionType> GetTasksActionType() const = 0;
  /// How much it counts for each of them.
  virtual int GetTaskAmount() const { return 1; }
};

}  // namespace game::daily
