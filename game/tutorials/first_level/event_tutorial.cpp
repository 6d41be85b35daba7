#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/analytics/api/events_tracker.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/first_level/lesson_view.hpp"
#include "game/tutorials/first_level/tutorial_events.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::tutorials {
namespace {

/// Says once in each live event that its levels are played against the clock, which waits until that was read.
class EventTutorial final : public Extends<Component, level::ILevelPart, level::ILevelStartListener> {
 public:
  void Inject(player_data::IUserDataProvider<TutorialsStepsProgress>& steps, player_data::ISaveTriggerProvider& save,
              TutorialEvents& events, Input& input, ui::IWindowsService& windows, ui::ILoaderService& loader) {
    _steps = &steps, _save = &save, _events = &events, _input = &input, _windows = &windows, _loader = &loader;
  }
  void SetLevelMediator(level::ILevelMediator& level) override { _level = level; }
  void OnLevelStarted() override {
    const auto& episode = _level->GetEpisodeSettings();
    auto& shown = _steps->GetData().TutorialEventMode.ShownEventsFirstEnter;
    if (episode.GameModeType != level::GameModeType::Event || std::ranges::count(shown, episode.SeasonID)) return;
    scope.Start([this, event = episode.SeasonID] { return Teach(event); });
  }

 private:
  Task<> Teach(std::string event) {
    co_await While([this] { return _loader->IsActive() || !_windows->AllClosedAndNotOpening(); });
    struct Guard {
      ~Guard() { lesson.Hide(); }
      LessonView& lesson;
    } guard{*_lesson};
    TutorialEvents::Guard isActive(*_events);
    _steps->GetData().TutorialEventMode.ShownEventsFirstEnter.push_back(event);
    _save->RequestSave();
    _lesson->Show("tut_event_first_enter");
    co_await Delay(1);  // nobody taps it away unread
    co_await Next(_input->touchBegan);
  }

  Ref<LessonView> _lesson;
  BOOST_DESCRIBE_CLASS(EventTutorial, (), (), (), (_lesson))

  player_data::IUserDataProvider<TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  TutorialEvents* _events = nullptr;
  Input* _input = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::ILoaderService* _loader = nullptr;
  Ref<level::ILevelMediator> _level;
};
COMPONENT(EventTutorial);

}  // namespace
}  // namespace game::tutorials
