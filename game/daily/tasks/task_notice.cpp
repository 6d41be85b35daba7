#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/daily/tasks/task_book.hpp"

namespace game::daily {
namespace {

/// Tells how far a task of today or of this week has come.
class TaskProgressNotificationPanelView final : public ui::PayloadNotificationPanelView<const TaskUserModel*> {
 private:
  void OnInitialize(const TaskUserModel* const& task) override {
    _when->SetLocalizationKey(task->TaskType == TaskType::Weekly ? "task_button_weekly" : "task_button_daily");
    _points->SetText(std::to_string(task->Points));
    _description->SetLocalizationKey(task->LocalizationKey, {}, {task->TargetProgress});
    _progress->SetCount(task->GetProgress().Get(), task->TargetProgress);
  }

  Ref<Text> _points;
  Ref<LocalizedText> _when, _description;
  Ref<ProgressBar> _progress;
  BOOST_DESCRIBE_CLASS(TaskProgressNotificationPanelView, (PayloadNotificationPanelView<const TaskUserModel*>), (), (),
                       (_when, _points, _description, _progress))
};
COMPONENT(TaskProgressNotificationPanelView);

}  // namespace
}  // namespace game::daily
