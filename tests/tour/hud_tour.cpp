#include "game/daily/api/task_user_model.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/windows/level_goal_window.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game::level;

/// What surrounds a level: its HUD, and the picture under the player's fingers.
TOUR(hud) {
  auto& project = tour.GetGame().GetProject();
  auto& input = tour.GetHost().input;
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await Delay(0.5);
  co_await tour.Picture("level begins");

  Vec2 screen = tour.GetScreen(), middle = screen / 2;
  co_await tour.Drag(middle, middle - Vec2{screen.x * 0.3f, 0}, 0.15f);
  co_await Delay(1);
  co_await tour.Picture("flung to the left");
  co_await tour.Drag(middle - Vec2{screen.x * 0.4f, 0}, middle + Vec2{screen.x * 0.4f, 0}, 0.2f);
  co_await Delay(1);
  input.Add({1, TouchPhase::Began, middle});
  for (float x = 0; x < 0.45f; x += 0.05f) {
    co_await NextFrame();
    input.Add({1, TouchPhase::Moved, middle + Vec2{screen.x * x, 0}});
  }
  co_await tour.Picture("pulled beyond the end");
  input.Add({1, TouchPhase::Ended, middle});
  co_await Delay(1);
  co_await tour.Pinch(middle, 2.5f);
  co_await tour.Picture("zoomed in");
  co_await tour.Pinch(middle, 0.2f);
  co_await Delay(0.5);
  co_await tour.Picture("zoomed out");

  co_await tour.TapAt(screen * Vec2{0.24f, 0.9f});
  co_await Delay(0.4);
  co_await tour.Picture("name of a goal");
  co_await tour.Tap("found");
  co_await Delay(0.4);
  co_await tour.Picture("goals");

  auto& items = project.Get<IGameFactory>().FindMediator()->GetAllHiddenObjects();
  for (int i = 0; i < 5; ++i) {
    items.GetNotFoundObjects().front()->ForceFind();
    co_await Delay(0.4);
    co_await tour.Picture("found");
    co_await Delay(0.8);
  }
  co_await tour.Tap("safeArea/handle");
  co_await Delay(0.5);
  co_await tour.Picture("without goals");
  co_await tour.Tap("safeArea/handle");
  co_await Delay(0.5);

  auto task = std::make_shared<game::daily::TaskUserModel>();
  task->LocalizationKey = "goal_hiddenitems";
  task->Points = 20;
  task->TargetProgress = 15;
  task->LastProgressShown.Set(5);
  auto& windows = project.Get<game::ui::IWindowsService>();
  windows.OpenInCurrentLayer<UIWindowLevelGoal>(
      {{GameModeType::Classic, "countryside", 1},
       {{GoalType::HiddenItems, 12}, {GoalType::InteractiveObjects, 3}, {GoalType::Puzzles, 1}},
       task});
  co_await Delay(1);
  co_await tour.Picture("goal window");
  windows.OpenInHigherLayer<game::ui::UIWindowWarning>(game::ui::WarningType::error_no_internet);
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowLevelGoal");
  co_await Delay(0.5);
  co_await tour.Picture("its goals once more");
}

}  // namespace tour
