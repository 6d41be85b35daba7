#pragma once
#include "engine/async/property.hpp"
#include "engine/records/fields.hpp"
#include "game/game.hpp"

namespace game::daily {

enum class TaskType { Daily, Weekly };
BOOST_DESCRIBE_ENUM(TaskType, Daily, Weekly)

/// A task, and how far the player has come with it.
struct TaskUserModel {
  std::string ID;
  Property<int> _progress;
  Property<bool> _isCompleted, _receivedReward;
  /// What the player last saw of it.
  Property<int> LastProgressShown;

  // From the task's row.
  int TargetProgress = 0, Points = 0;
  std::string LocalizationKey;
  daily::TaskType TaskType = daily::TaskType::Daily;

  const Property<int>& GetProgress() const { return _progress; }
  const Property<bool>& IsCompleted() const { return _isCompleted; }
  const Property<bool>& IsRewardReceived() const { return _receivedReward; }

  BOOST_DESCRIBE_CLASS(TaskUserModel, (), (ID, _progress, _isCompleted, _receivedReward, LastProgressShown), (), ())
};

}  // namespace game::daily
