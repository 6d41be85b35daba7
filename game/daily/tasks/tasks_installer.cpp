#include "game/daily/api/windows.hpp"
#include "game/daily/installers.hpp"
#include "game/daily/tasks/task_ways.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::daily {
namespace {

class TasksEntry final : public lobby::FeatureEntryTo<UIWindowDailyWeeklyTasks> {
 public:
  TasksEntry(const Services& services, const TaskBook& tasks) : FeatureEntryTo(services), _tasks(tasks) {}

  tutorials::FeatureType GetFeature() const override { return tutorials::FeatureType::Task; }
  std::string_view GetTemplate() const override { return "TasksOpenButtonView"; }
  std::string_view GetPlacement() const override { return "msg_tasks_open_request"; }
  const Property<bool>& IsMarked() const override { return _tasks.HasAnyReward(); }

 private:
  const TaskBook& _tasks;
};

}  // namespace

void TasksServicesInstaller::Install(Container& container) {
  data::BindSheet<TaskData>(container);
  data::BindSheet<TaskRewardData>(container);
  player_data::BindUserData<TasksUserModel>(container, "TasksUserData");
  container.Bind<TaskBook>().Self().Interfaces();
  container.Bind<TaskGoToNavigationService>().Self();
  container.Bind<TasksEntry>().As<lobby::FeatureEntry>().Interfaces();
  devtools::BindWindowSample<UIWindowDailyWeeklyTasks>(container);
}

}  // namespace game::daily
