#include "game/core/api/game_state_machine.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

/// The player closes the game while it still loads the first level, a little later each time.
TOUR(quit) {
  const auto isLevelLoading = [&] {
    auto& state = tour.GetGame().GetProject().Get<game::core::ICurrentGameStateProvider>();
    return state.Is<game::core::ILoadGameSceneState>();
  };
  for (const int frames : {1, 2, 4, 8}) {
    co_await tour.Wait("the first level loads", isLevelLoading);
    co_await Frames(frames);
    co_await tour.Restart();
  }
  co_await tour.See("Classic_1_1");
}

}  // namespace tour
