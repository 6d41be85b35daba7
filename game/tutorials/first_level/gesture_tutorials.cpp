#include "engine/async/time.hpp"
#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/analytics/api/events_tracker.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/first_level/lesson_view.hpp"
#include "game/tutorials/first_level/tutorial_events.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::tutorials {
namespace {

/// Shows how to drag the picture, and later how to come closer, to players who haven't found out by themselves.
class GestureTutorials final : public Extends<Component, level::ILevelStartListener, level::ILevelCompleteListener> {
 public:
  void Inject(player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
              player_data::IUserDataProvider<TutorialsStepsProgress>& steps, player_data::ISaveTriggerProvider& save,
              TutorialEvents& events, Input& input, ui::IQuietMoment& quiet,
              Optional<analytics::IEventsTracker> tracker) {
    _progress = &progress, _steps = &steps, _save = &save, _events = &events, _input = &input, _quiet = &quiet;
    _tracker = tracker;
  }

  void OnLevelStarted() override {
    _teaching = {};
    if (_progress->GetData().RecentEpisodeInSeason(data::TryGetSeasonID(1).value()) == 1) _teaching = Teach();
  }
  void OnLevelComplete() override { _teaching = {}; }

 private:
  struct Gesture {
    std::string_view name;
    double idleSeconds;
    bool TutorialsStepsProgress::* isDone;
    const Signal<>& made;
    Object& hand;
  };

  Task<> Teach() {
    auto& camera = *GetWorld().Find<level::ICameraOnLevelControl>();
    const Gesture swipe{"swipe", 10, &TutorialsStepsProgress::HasSwipeDone, camera.UserSwiped(), *_swipe};
    const Gesture zoom{"zoom", 120, &TutorialsStepsProgress::HasZoomDone, camera.UserZoomed(), *_zoom};
    // Whoever makes a gesture knows it.
    Subscription onSwiped = swipe.made.Subscribe([&] { Remember(swipe); });
    Subscription onZoomed = zoom.made.Subscribe([&] { Remember(zoom); });
    co_await Show(swipe);
    co_await Show(zoom);
  }

  Task<> Show(const Gesture& gesture) {
    auto isDone = [&] { return _steps->GetData().*gesture.isDone; };
    for (double left = gesture.idleSeconds; left > 0; co_await NextFrame()) {
      if (isDone()) co_return;
      if (_quiet->IsFree()) left -= Now().frame;
    }
    const auto turn = co_await _quiet->Wait();
    if (isDone()) co_return;
    struct Guard {
      ~Guard() {
        hand.SetActive(false);
        lesson.Hide();
      }
      Object& hand;
      LessonView& lesson;
    } guard{gesture.hand, *_lesson};
    TutorialEvents::Guard isActive(*_events);
    const bool hasWheel = gesture.name == "zoom" && _input->HasMouse();
    _lesson->Show(fmt::format("tutorial_{}{}", gesture.name, hasWheel ? "_mouse" : ""));
    gesture.hand.SetActive(true);
    co_await Next(_input->touchBegan);
    Remember(gesture);
  }

  void Remember(const Gesture& gesture) {
    if (std::exchange(_steps->GetData().*gesture.isDone, true)) return;
    if (_tracker) _tracker->ReportTutorialStepCompleted(gesture.name);
    _save->RequestSave();
  }

  Ref<LessonView> _lesson;
  Ref<Object> _swipe, _zoom;
  BOOST_DESCRIBE_CLASS(GestureTutorials, (), (), (), (_lesson, _swipe, _zoom))

  player_data::IUserDataProvider<player_data::ClassicModeProgress>* _progress = nullptr;
  player_data::IUserDataProvider<TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  TutorialEvents* _events = nullptr;
  Input* _input = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  Optional<analytics::IEventsTracker> _tracker;
  Task<> _teaching;
};
COMPONENT(GestureTutorials);

}  // namespace
}  // namespace game::tutorials
