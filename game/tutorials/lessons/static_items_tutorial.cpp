#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/hud.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"
#include "game/tutorials/lessons/tutorial_events.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::tutorials {
namespace {

/// Lets new players find their first item: all is dark but for this one. Any find will do.
class StaticItemsTutorial final : public LevelLesson {
 public:
  void Inject(const Services& services, ITutorialController& controller, TutorialEvents& events, Screen& screen,
              Input& input, ui::ILoaderService& loader, ui::IWindowsService& windows) {
    LevelLesson::Inject(services);
    _controller = &controller, _events = &events, _screen = &screen, _input = &input;
    _loader = &loader, _windows = &windows;
  }
  bool IsDue() const override { return _controller->NeedStaticItemsTutorial(); }

 private:
  /// The picture stands still until the lesson ends.
  struct Guard {
    ~Guard() { camera.EnableCameraFeatures(); }
    level::ICameraOnLevelControl& camera;
  };

  Task<> Teach() override {
    TutorialEvents::Guard isActive(*_events);
    Task<> hasFound = Next(found);
    co_await While([this] { return _loader->IsActive(); });
    co_await Delay(1.6);  // the player looks around
    const auto* item = GetLevel().GetAllHiddenObjects().FindNearestForCompassOrSearch(
        _screen->GetMainCamera()->GetTransform(), boosters::BoosterType::Search, 0);
    if (hasFound.IsDone() || !item) co_return;

    Guard guard{*GetWorld().Find<level::ICameraOnLevelControl>()};
    auto shown = Show("tutorial_first_item", *item);
    Report("StaticTutor_1");
    co_await Delay(0.5);
    guard.camera.DisableCameraFeatures();
    co_await hasFound;

    Report("StaticItemCollected");
    shown = GetStage().Teach({});
    co_await Delay(1);
    shown = GetStage().Teach({"tutorial_other_items"});
    Report("StaticTutor_2");
    do {
      co_await Until([this] { return _windows->AllClosedAndNotOpening(); });
      co_await Next(_input->touchBegan);
    } while (!_windows->AllClosedAndNotOpening());  // one that was opened meanwhile was touched
    Report("TutorClosed");
    guard.camera.ResetZoom();
  }

  BOOST_DESCRIBE_CLASS(StaticItemsTutorial, (), (), (), ())

  ITutorialController* _controller = nullptr;
  TutorialEvents* _events = nullptr;
  Screen* _screen = nullptr;
  Input* _input = nullptr;
  ui::ILoaderService* _loader = nullptr;
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(StaticItemsTutorial);

}  // namespace
}  // namespace game::tutorials
