#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/hud.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"

namespace game::tutorials {
namespace {

/// Shows how to drag the picture, and later how to come closer, to players who haven't found out by themselves.
class GestureTutorials final : public LevelLesson {
 public:
  void Inject(const Services& services, player_data::IUserDataProvider<TutorialsStepsProgress>& steps,
              player_data::ISaveTriggerProvider& save, Input& input) {
    LevelLesson::Inject(services);
    _steps = &steps, _save = &save, _input = &input;
  }
  bool IsDue() const override {
    return IsClassic(1, 1) && !(_steps->GetData().HasSwipeDone && _steps->GetData().HasZoomDone);
  }

 private:
  struct Gesture {
    std::string_view name;
    double idleSeconds;
    bool TutorialsStepsProgress::* isDone;
    const Signal<>& made;
    Object& hand;
  };

  Task<> Teach() override {
    auto& camera = *GetWorld().Find<level::ICameraOnLevelControl>();
    const Gesture swipe{"swipe", 10, &TutorialsStepsProgress::HasSwipeDone, camera.UserSwiped(), *_swipe};
    const Gesture zoom{"zoom", 120, &TutorialsStepsProgress::HasZoomDone, camera.UserZoomed(), *_zoom};
    // Whoever makes a gesture knows it.
    Subscription onSwiped = swipe.made.Subscribe([&] { Remember(swipe); });
    Subscription onZoomed = zoom.made.Subscribe([&] { Remember(zoom); });
    co_await ShowHow(swipe);
    co_await ShowHow(zoom);
  }

  Task<> ShowHow(const Gesture& gesture) {
    auto isDone = [&] { return _steps->GetData().*gesture.isDone; };
    for (double left = gesture.idleSeconds; left > 0 && !IsHurried(); co_await NextFrame()) {
      if (isDone()) co_return;
      if (GetQuiet().IsFree()) left -= Now().frame;
    }
    const auto turn = co_await GetQuiet().Wait();
    if (isDone()) co_return;
    struct Guard {
      ~Guard() { hand.SetActive(false); }
      Object& hand;
    } guard{gesture.hand};
    const auto shown = GetStage().Teach({fmt::format("tutorial_{}", gesture.name)});
    gesture.hand.SetActive(true);
    co_await Next(_input->touchBegan);
    Remember(gesture);
  }

  void Remember(const Gesture& gesture) {
    if (std::exchange(_steps->GetData().*gesture.isDone, true)) return;
    Report(gesture.name);
    _save->RequestSave();
  }

  Ref<Object> _swipe, _zoom;
  BOOST_DESCRIBE_CLASS(GestureTutorials, (), (), (), (_swipe, _zoom))

  player_data::IUserDataProvider<TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  Input* _input = nullptr;
};
COMPONENT(GestureTutorials);

}  // namespace
}  // namespace game::tutorials
