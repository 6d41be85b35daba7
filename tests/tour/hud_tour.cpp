#include "engine/render/camera.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mediator.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

using namespace game::level;

/// What surrounds a level: its HUD, and the picture under the player's fingers.
BARE_TOUR(hud) {
  auto& game = tour.GetGame();
  auto& project = game.GetProject();
  project.Bind<TestSeasons>().Interfaces();
  co_await game.GetWorld().Load("Game");
  auto& factory = project.Get<IGameFactory>();
  auto& mediator = *factory.FindMediator();
  mediator.StartLevel(*co_await factory.CreateEpisode({GameModeType::Classic, "countryside", 1}));
  co_await Delay(0.5);
  co_await tour.Picture("level begins");

  Vec2 screen = tour.GetScreen(), middle = screen / 2;
  co_await tour.Drag(middle, middle - Vec2{screen.x * 0.3f, 0}, 0.15f);
  co_await Delay(1);
  co_await tour.Picture("flung to the left");
  co_await tour.Drag(middle - Vec2{screen.x * 0.4f, 0}, middle + Vec2{screen.x * 0.4f, 0}, 0.2f);
  co_await Delay(1);
  tour.GetHost().input.Add({1, TouchPhase::Began, middle});
  co_await NextFrame();
  tour.GetHost().input.Add({1, TouchPhase::Moved, middle + Vec2{60, 0}});
  co_await NextFrame();
  tour.GetHost().input.Add({1, TouchPhase::Moved, middle + Vec2{screen.x * 0.45f, 0}});
  co_await Frames(3);
  co_await tour.Picture("pulled beyond the end");
  tour.GetHost().input.Add({1, TouchPhase::Ended, middle + Vec2{screen.x * 0.45f, 0}});
  co_await Delay(1);
  co_await tour.Pinch(middle + Vec2{0, screen.y * 0.1f}, 3);
  co_await tour.Picture("zoomed in");
  co_await tour.Pinch(middle, 0.2f);
  co_await Delay(0.5);
  co_await tour.Picture("zoomed out");

  co_await tour.Tap("GoalView");
  co_await Delay(0.4);
  co_await tour.Picture("name of a goal");

  auto& items = mediator.GetAllHiddenObjects();
  for (int i = 0; i < 5; ++i) {
    items.GetNotFoundObjects().front()->ForceFind();
    co_await Delay(i == 0 ? 0.7 : 0.3);
    co_await tour.Picture("found");
  }
  co_await Delay(1.2);
  co_await tour.Picture("goals slide on");
  co_await Delay(1);
  co_await tour.Picture("five found");
}

}  // namespace tour
