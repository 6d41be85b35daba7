#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/analytics/api/events_tracker.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/tutorials/first_level/lesson_view.hpp"
#include "game/tutorials/first_level/tutorial_events.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::tutorials {
namespace {

/// Lets new players find their first item: all is dark but for this one. Any find will do.
class StaticItemsTutorial final
    : public Extends<Component, level::ILevelPart, level::ILevelStartListener, level::ICorrectItemFoundListener> {
 public:
  void Inject(ITutorialController& controller, TutorialEvents& events, IHandTutorialFactory& hands, Screen& screen,
              Input& input, ui::ILoaderService& loader, ui::IWindowsService& windows,
              Optional<analytics::IEventsTracker> tracker) {
    _controller = &controller, _events = &events, _hands = &hands, _screen = &screen, _input = &input;
    _loader = &loader, _windows = &windows, _tracker = tracker;
  }

  void SetLevelMediator(level::ILevelMediator& mediator) override { _mediator = mediator; }
  void OnLevelStarted() override {
    _teaching = {};
    if (_controller->NeedStaticItemsTutorial()) _teaching = Teach();
  }
  void OnCorrectFound(level::IHiddenObject&) override { _hasFound = true; }

  /// The spot stays on its item while the picture moves.
  void OnLateUpdate() override {
    auto* camera = _screen->GetMainCamera();
    if (!_target || !camera) return;
    Object& spot = _lesson->GetSpot();
    spot.transform.SetPosition(_screen->GetPositionAt(camera->WorldToScreen(_target->GetPositionCenter()), spot));
  }

 private:
  /// What the lesson takes, until it ends.
  struct Guard {
    ~Guard() {
      hands.DestroyHand();
      camera.EnableCameraFeatures();
      lesson.Hide();
    }
    IHandTutorialFactory& hands;
    level::ICameraOnLevelControl& camera;
    LessonView& lesson;
  };

  Task<> Teach() {
    _hasFound = false;
    TutorialEvents::Guard isActive(*_events);
    co_await While([this] { return _loader->IsActive(); });
    co_await Delay(1.6);  // the player looks around
    _target = _mediator->GetAllHiddenObjects().FindNearestForCompassOrSearch(_screen->GetMainCamera()->GetTransform(),
                                                                             boosters::BoosterType::Search, 0);
    if (_hasFound || !_target) co_return;

    Guard guard{*_hands, *GetWorld().Find<level::ICameraOnLevelControl>(), *_lesson};
    guard.camera.ScrollAndZoomToObject(_target->GetTransform());
    _lesson->Show("tutorial_first_item");
    Report("StaticTutor_1");
    co_await Delay(0.5);
    guard.camera.DisableCameraFeatures();
    if (!_hasFound) _hands->CreateEndlessTapHandAndFollow(*_target, GetObject());
    co_await Until([this] { return _hasFound; });

    Report("StaticItemCollected");
    _hands->DestroyHand();
    Resize(_lesson->GetSpot(), {}, 0.3f).Ease(Ease::InBack);
    _lesson->HideText();
    co_await Delay(1);
    _lesson->Show("tutorial_other_items");
    Report("StaticTutor_2");
    co_await Until([this] { return _windows->AllClosedAndNotOpening(); });
    co_await Next(_input->touchBegan);
    Report("TutorClosed");
    guard.camera.ResetZoom();
  }

  void Report(std::string_view step) {
    if (_tracker) _tracker->ReportTutorialStepCompleted(step);
  }

  Ref<LessonView> _lesson;
  BOOST_DESCRIBE_CLASS(StaticItemsTutorial, (), (), (), (_lesson))

  ITutorialController* _controller = nullptr;
  TutorialEvents* _events = nullptr;
  IHandTutorialFactory* _hands = nullptr;
  Screen* _screen = nullptr;
  Input* _input = nullptr;
  ui::ILoaderService* _loader = nullptr;
  ui::IWindowsService* _windows = nullptr;
  Optional<analytics::IEventsTracker> _tracker;

  Ref<level::ILevelMediator> _mediator;
  Ref<level::IHiddenObject> _target;
  bool _hasFound = false;
  Task<> _teaching;
};
COMPONENT(StaticItemsTutorial);

}  // namespace
}  // namespace game::tutorials
