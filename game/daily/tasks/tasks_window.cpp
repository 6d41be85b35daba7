#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/layout.hpp"
#include "engine/ui/progress_bar.hpp"
#include "engine/ui/tabs_group.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/daily/new_day/day_countdown.hpp"
#include "game/daily/tasks/task_ways.hpp"
#include "game/ui/api/window.hpp"

namespace game::daily {
namespace {

constexpr float kProgressSeconds = 0.35f, kDoneAlpha = 0.6f;

/// A task. It shows the progress that the player saw last, and goes on from there when it is told to.
class TaskView final : public Component {
 public:
  void Inject(TaskBook& tasks, TaskGoToNavigationService& ways) {
    _tasks = &tasks;
    _ways = &ways;
  }

  void Setup(TaskUserModel& task) {
    _task = &task;
    _points->SetText(std::to_string(task.Points));
    _description->SetLocalizationKey(task.LocalizationKey, {}, {task.TargetProgress});
    scope.Add(_go->Clicked().Subscribe([this] { _ways->NavigateToTask(_tasks->GetRow(*_task).ActionType, *_task); }));
    scope.Add(_claim->Clicked().Subscribe([this] { _claimed.Emit(*_task); }));
    _shown = task.LastProgressShown.Get();
    Show(_shown);
    scope.Add(task.LastProgressShown.Changed().Subscribe([this](int progress) { PlayTo(progress); }));
    scope.Add(task.IsRewardReceived().Changed().Subscribe([this](bool) { Show(_shown); }));
  }
  const Signal<TaskUserModel&>& Claimed() const { return _claimed; }

 private:
  void PlayTo(int progress) {
    _change.Kill();
    _change = Counter(*this, _shown, progress, kProgressSeconds, [this](int value) { Show(value); });
  }

  void Show(int progress) {
    _shown = progress;
    _progress->SetCount(progress, _task->TargetProgress);
    const bool isDone = _task->IsRewardReceived().Get(), isFull = progress >= _task->TargetProgress;
    _claim->GetObject().SetActive(!isDone && isFull);
    _go->GetObject().SetActive(!isDone && !isFull && _ways->CanNavigate(_tasks->GetRow(*_task).ActionType));
    _full->SetActive(!isDone && isFull);
    _done->SetActive(isDone);
    _content->GetOrAdd<CanvasGroup>().SetAlpha(isDone ? kDoneAlpha : 1);
  }

  Ref<Text> _points;
  Ref<LocalizedText> _description;
  Ref<ProgressBar> _progress;
  Ref<Button> _go, _claim;
  Ref<Object> _full, _done, _content;
  BOOST_DESCRIBE_CLASS(TaskView, (), (), (), (_points, _description, _progress, _go, _claim, _full, _done, _content))

  TaskBook* _tasks = nullptr;
  TaskGoToNavigationService* _ways = nullptr;
  TaskUserModel* _task = nullptr;
  int _shown = 0;
  Tween _change;
  Signal<TaskUserModel&> _claimed;
};
COMPONENT(TaskView);

/// The tasks of the day and of the week, each under a tab of its own.
class TasksWindow final : public ui::Window {
 public:
  void Inject(TaskBook& tasks, TaskGoToNavigationService& ways, ui::IWindowsService& windows,
              currencies::IValuableFlights& flights) {
    _tasks = &tasks;
    _ways = &ways;
    _windows = &windows;
    _flights = &flights;
  }

 private:
  void OnOpening() override {
    _tabs->Select(std::string(EnumName(_tasks->lookedAt)));
    ShowTasks();
    scope.Add(_tabs->GetCurrent().Changed().Subscribe([this](const std::string& tab) {
      _tasks->lookedAt = *ParseEnum<TaskType>(tab);
      ShowTasks();
      _tasks->MarkShown(_tasks->lookedAt);
    }));
    const auto follow = [this](TaskType type, Ref<Object> mark) {
      scope.Add(_tasks->HasReward(type).Bind([mark](bool hasReward) { mark->SetActive(hasReward); }));
    };
    follow(TaskType::Daily, _dailyMark);
    follow(TaskType::Weekly, _weeklyMark);
    // The week's countdown has a day less too.
    scope.Add(_tasks->OnTaskTimerReset().Subscribe([this](TaskType) { ShowTasks(); }));
    scope.Add(_ways->OnDailyTasks().Subscribe([this] { _tabs->Select("Daily"); }));
    scope.Add(_tasks->OnTasksModelsOverride().Subscribe([this] { ShowTasks(); }));
  }
  void OnOpenAnimFinished() override { _tasks->MarkShown(_tasks->lookedAt); }

  void ShowTasks() {
    const TaskType type = _tasks->lookedAt;
    _list->DestroyChildrenNow();
    for (auto* task : _tasks->GetTasks(type)) {
      auto& view = GetWorld().templates.Instantiate<TaskView>("TaskView", *_list);
      view.GetObject().SetName(task->ID);
      view.Setup(*task);
      scope.Add(view.Claimed().Subscribe([this, view = Ref(view)](TaskUserModel& task) {
        view->GetObject().SetAsLastSibling();
        Claim(task);
      }));
    }
    FillBoard();
    const bool isWeekly = type == TaskType::Weekly;
    _dailyBar->GetObject().SetActive(!isWeekly);
    _weeklyBar->GetObject().SetActive(isWeekly);
    GetBar().Setup(_tasks->GetSteps(type), _tasks->GetPoints(type));
    _countdown->GetObject().Need<LocalizedText>().SetLocalizationKey(isWeekly ? "weekly_task_timer"
                                                                              : "daily_task_timer");
    _countdown->SetDaysMore(isWeekly ? _tasks->GetDaysLeftInWeek() - 1 : 0);
  }

  /// Few notes are taller than many.
  void FillBoard() {
    constexpr float kTallest = 256;
    const auto notes = _list->GetChildren();
    if (notes.empty()) return;
    const auto& group = _list->Need<VerticalGroup>();
    const float height = _list->GetParent()->transform.GetSize().y - group.padding.top - group.padding.bottom;
    const float room = (height + group.spacing) / float(notes.size()) - group.spacing;
    for (auto& note : notes) {
      const Vec2 size = note->transform.GetSize();
      note->transform.SetSize({size.x, std::clamp(room, size.y, kTallest)});
    }
  }

  GiftBar& GetBar() const { return *(_tasks->lookedAt == TaskType::Weekly ? _weeklyBar : _dailyBar); }

  void Claim(TaskUserModel& task) {
    auto gifts = std::make_shared<currencies::NewGifts>(_tasks->Claim(task), *_flights);
    scope.Start([this, gifts]() -> Task<> {
      co_await GetBar().PlayTo(_tasks->GetPoints(_tasks->lookedAt));
      if (!gifts->rewards.empty()) co_await _windows->Show<currencies::UIWindowDailyLevelReward>({gifts});
    });
  }

  Ref<TabsGroup> _tabs;
  Ref<Object> _dailyMark, _weeklyMark, _list;
  Ref<GiftBar> _dailyBar, _weeklyBar;
  Ref<DayCountdown> _countdown;
  BOOST_DESCRIBE_CLASS(TasksWindow, (Window), (), (),
                       (_tabs, _dailyMark, _weeklyMark, _list, _dailyBar, _weeklyBar, _countdown))

  TaskBook* _tasks = nullptr;
  TaskGoToNavigationService* _ways = nullptr;
  ui::IWindowsService* _windows = nullptr;
  currencies::IValuableFlights* _flights = nullptr;
};
COMPONENT(TasksWindow);

}  // namespace
}  // namespace game::daily
