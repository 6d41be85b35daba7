#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/api/daily_renewal.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/daily/api/task_user_model.hpp"
#include "game/daily/gifts/gift_bar.hpp"
#include "game/data/api/sheets.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::daily {

struct TaskData final : data::SheetData {
  static constexpr data::Sheet kSheet{"TaskData", "Tasks"};
  daily::TaskType TaskType = daily::TaskType::Daily;
  TaskActionType ActionType = TaskActionType::None;
  int Amount = 0;
  /// The player is told when the progress comes to one of these.
  std::vector<int> NotificationThresholds;
  int Points = 0;
  BOOST_DESCRIBE_CLASS(TaskData, (data::SheetData), (TaskType, ActionType, Amount, NotificationThresholds, Points), (),
                       ())
};

/// What the points of the day's or the week's tasks lead to, by rising points.
struct TaskRewardData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"TaskRewardData", "TasksReward"};
  daily::TaskType TaskType = daily::TaskType::Daily;
  int PointsSum = 0;
  /// Its place on the bar, from 0 to 1.
  float FillAmount = 0;
  BOOST_DESCRIBE_CLASS(TaskRewardData, (data::RewardableSheetData), (TaskType, PointsSum, FillAmount), (), ())
};

struct TasksUserModel {
  OrderedMap<std::string, TaskUserModel> Tasks;
  DateTime WeeklyTasksEndDate;
  BOOST_DESCRIBE_CLASS(TasksUserModel, (), (Tasks, WeeklyTasksEndDate), (), ())
};

/// A task has come to where the player is told of it.
struct TasksNotificationProgressEvent final : Implements<ui::INotificationMessage> {
  explicit TasksNotificationProgressEvent(const TaskUserModel& task) : Task(&task) {}
  std::string_view GetNotificationPanel() const override { return "TaskProgressNotificationPanelView"; }
  std::any GetPayload() const override { return Task; }
  /// Nobody is told of half a task that is complete by now, nor of one whose reward was taken or that has begun anew.
  std::function<bool()> GetIsNews() const override {
    return [task = Task, progress = Task->GetProgress().Get(), wasCompleted = Task->IsCompleted().Get()] {
      return task->GetProgress().Get() >= progress && task->IsCompleted().Get() == wasCompleted &&
             !task->IsRewardReceived().Get();
    };
  }

  const TaskUserModel* Task;
};

/// The tasks of the day and of the week. It counts what the player does, and what that leads to.
class TaskBook final : public Extends<MessageReceiver<ITaskMessage>, IDailyRenewal,
                                      core::IInitializable<core::PreloaderInitializeState>> {
 public:
  TaskBook(data::ISheetDataProvider<TaskData>& rows, data::ISheetDataProvider<TaskRewardData>& gifts,
           player_data::IUserDataProvider<TasksUserModel>& data, player_data::ISaveTriggerProvider& saving,
           const core::IServerTimeProvider& clock, const tutorials::IFeatureUnlockProvider& features,
           currencies::IRewardReceiver& receiver, MessageBroker& broker)
      : Extends(broker),
        _rows(rows),
        _gifts(gifts),
        _data(data),
        _saving(saving),
        _clock(clock),
        _features(features),
        _receiver(receiver),
        _broker(broker) {}

  void Initialization() override;
  void OnNewDay() override;

  /// Those that can be claimed first, then the most advanced; claimed ones last.
  std::vector<TaskUserModel*> GetTasks(TaskType type) const;
  const TaskData& GetRow(const TaskUserModel& task) const { return _rows.GetSheetData().at(task.ID); }
  std::vector<GiftStep> GetSteps(TaskType type) const;
  /// Of the tasks that were claimed.
  int GetPoints(TaskType type) const;
  /// Until the weekly tasks end, today included; at least 1.
  int GetDaysLeftInWeek();

  /// Its points count from now on. Returns the gifts that they lead to, which the player has then.
  data::Rewards Claim(TaskUserModel& task);
  /// The player has seen how far the tasks are.
  void MarkShown(TaskType type);

  /// Which tasks the player has looked at last.
  TaskType lookedAt = TaskType::Daily;

  /// Whether a task can be claimed.
  const Property<bool>& HasReward(TaskType type) const { return _hasReward[std::size_t(type)]; }
  const Property<bool>& HasAnyReward() const { return _hasAnyReward; }
  /// These tasks have begun anew.
  const Signal<TaskType>& OnTaskTimerReset() const { return _reset; }
  /// All of them are another player's.
  const Signal<>& OnTasksModelsOverride() const { return _overridden; }

 private:
  bool IsOpen() const { return _features.IsUnlocked(tutorials::FeatureType::Task); }
  void OnReceive(const ITaskMessage& message) override;
  void Count(TaskActionType action, int amount);
  void Count(TaskUserModel& task, const TaskData& row, int amount);
  void Load();
  void Reset(TaskType type);
  /// Not set before the tasks are open.
  DateTime& GetWeekEnd();
  void UpdateAlerts();

  data::ISheetDataProvider<TaskData>& _rows;
  data::ISheetDataProvider<TaskRewardData>& _gifts;
  player_data::IUserDataProvider<TasksUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  const tutorials::IFeatureUnlockProvider& _features;
  currencies::IRewardReceiver& _receiver;
  MessageBroker& _broker;

  std::array<Property<bool>, 2> _hasReward;
  Property<bool> _hasAnyReward;
  Signal<TaskType> _reset;
  Signal<> _overridden;

 public:
  Scope scope;
};

}  // namespace game::daily
