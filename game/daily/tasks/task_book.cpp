#include "game/daily/tasks/task_book.hpp"

#include "engine/log/logger.hpp"

namespace game::daily {

constexpr int kDaysInTaskWeek = 7;
const Logger kLogger("Tasks");

// ---- what is saved

void TaskBook::Initialization() {
  Load();
  scope.Add(_clock.IsSynced().Bind([this](bool) { GetWeekEnd(); }));
  scope.Add(_data.OnDataOverride().Subscribe([this] {
    Load();
    _overridden.Emit();
  }));
}

/// A saved task that no row knows stays as it was saved: it may be a newer version's.
void TaskBook::Load() {
  auto& tasks = _data.GetData().Tasks;
  for (auto& [id, row] : _rows.GetSheetData()) {
    if (row.Amount <= 0) {
      kLogger.Error("The task {0} asks for {1}", id, row.Amount);
      continue;
    }
    TaskUserModel& task = tasks[id];
    task.ID = id;
    task.TargetProgress = row.Amount;
    task.Points = row.Points;
    task.TaskType = row.TaskType;
    task.LocalizationKey = fmt::format("task_{}_description", int(row.ActionType));
  }
  UpdateAlerts();
}

std::vector<TaskUserModel*> TaskBook::GetTasks(TaskType type) const {
  std::vector<TaskUserModel*> tasks;
  for (auto& [id, row] : _rows.GetSheetData())
    if (row.TaskType == type && row.Amount > 0)
      if (auto task = _data.GetData().Tasks.find(id); task != _data.GetData().Tasks.end())
        tasks.push_back(&task->second);
  std::ranges::stable_sort(tasks, std::greater(), [](const TaskUserModel* task) {
    return task->IsRewardReceived().Get() ? -1 : float(task->GetProgress().Get()) / float(task->TargetProgress);
  });
  return tasks;
}

// ---- what counts

void TaskBook::OnReceive(const ITaskMessage& message) {
  for (auto action : message.GetTasksActionType()) Count(action, message.GetTaskAmount());
}

void TaskBook::Count(TaskActionType action, int amount) {
  // What comes once a day is gone for who took it just before the tasks opened.
  const bool comesOnceADay =
      action == TaskActionType::DailyRewardReceived || action == TaskActionType::FreePresentReceived;
  if (action == TaskActionType::None || !(IsOpen() || comesOnceADay)) return;
  GetWeekEnd();  // the week begins with the first that counts
  auto& tasks = _data.GetData().Tasks;
  for (auto& [id, row] : _rows.GetSheetData())
    if (auto task = tasks.find(id); row.ActionType == action && task != tasks.end())
      Count(task->second, row, std::abs(amount));
}

void TaskBook::Count(TaskUserModel& task, const TaskData& row, int amount) {
  if (task._isCompleted.Get() || amount == 0) return;
  const int progress = std::min(task._progress.Get() + amount, row.Amount);
  task._progress.Set(progress);
  kLogger.Debug("Task {0} progress increased to {1}", task.ID, progress);
  const bool isCompleted = progress >= row.Amount;
  task._isCompleted.Set(isCompleted);
  const auto& told = row.NotificationThresholds;
  if (IsOpen() && (isCompleted || std::ranges::find(told, progress) != told.end()))
    _broker.Publish(TasksNotificationProgressEvent(task));
  if (!isCompleted) return;
  UpdateAlerts();
  if (row.TaskType == TaskType::Daily) Count(TaskActionType::DailyTasksCompleted, 1);
}

// ---- points and gifts

std::vector<GiftStep> TaskBook::GetSteps(TaskType type) const {
  std::vector<GiftStep> steps;
  for (auto& [id, row] : _gifts.GetSheetData())
    if (row.TaskType == type) steps.push_back({row.PointsSum, row.FillAmount, row.rewards});
  return steps;
}

int TaskBook::GetPoints(TaskType type) const {
  int points = 0;
  for (auto* task : GetTasks(type))
    if (task->IsRewardReceived().Get()) points += task->Points;
  return points;
}

data::Rewards TaskBook::Claim(TaskUserModel& task) {
  if (!task._isCompleted.Get() || task._receivedReward.Get()) return {};
  const int before = GetPoints(task.TaskType);
  task._receivedReward.Set(true);
  data::Rewards rewards;
  for (auto& step : GetSteps(task.TaskType))
    if (before < step.points && step.points <= before + task.Points)
      rewards.insert(rewards.end(), step.rewards.begin(), step.rewards.end());
  if (!rewards.empty()) _receiver.Receive(rewards);
  _saving.RequestSave();
  UpdateAlerts();
  return rewards;
}

void TaskBook::MarkShown(TaskType type) {
  for (auto* task : GetTasks(type)) task->LastProgressShown.Set(task->GetProgress().Get());
  _saving.RequestSave();
}

void TaskBook::UpdateAlerts() {
  for (auto type : {TaskType::Daily, TaskType::Weekly})
    _hasReward[std::size_t(type)].Set(std::ranges::any_of(GetTasks(type), [](const TaskUserModel* task) {
      return task->IsCompleted().Get() && !task->IsRewardReceived().Get();
    }));
  _hasAnyReward.Set(_hasReward[0].Get() || _hasReward[1].Get());
}

// ---- days and weeks

void TaskBook::OnNewDay() {
  DateTime& end = GetWeekEnd();
  const bool isNewWeek = end.IsSet() && _clock.IsCertain().Get() && GetToday(_clock) >= end.Date();
  if (isNewWeek) {
    end = {};
    GetWeekEnd();
  }
  Reset(TaskType::Daily);
  if (isNewWeek) Reset(TaskType::Weekly);
}

void TaskBook::Reset(TaskType type) {
  for (auto* task : GetTasks(type)) {
    task->_progress.Set(0);
    task->_isCompleted.Set(false);
    task->_receivedReward.Set(false);
    task->LastProgressShown.Set(0);
  }
  UpdateAlerts();
  _reset.Emit(type);
}

DateTime& TaskBook::GetWeekEnd() {
  DateTime& end = _data.GetData().WeeklyTasksEndDate;
  if (!_clock.IsCertain().Get() || !IsOpen()) return end;
  const DateTime latest = GetToday(_clock).AddDays(kDaysInTaskWeek);
  if (!end.IsSet() || core::IsFromWrongClock(end, latest)) end = latest;
  return end;
}

int TaskBook::GetDaysLeftInWeek() {
  const DateTime end = GetWeekEnd();
  return end.IsSet() ? std::clamp((end.Date() - GetToday(_clock)).Days(), 1, kDaysInTaskWeek) : kDaysInTaskWeek;
}

}  // namespace game::daily
