#include "game/data/api/seasons.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "tests/tour/player.hpp"

namespace tour {

/// Somebody who always taps the green button sees every new level once, in its order.
TOUR(road) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  auto& project = tour.GetGame().GetProject();
  auto seasons = project.Get<game::data::ISeasonConfigsProvider>().GetSeasonConfigs(game::level::GameModeType::Classic);
  std::erase_if(seasons, [](auto* season) { return !season->IsContentInGame(); });
  for (auto* season : seasons) {
    if (season != seasons.front()) {
      co_await tour.Tap("UIWindowLevelComplete/next");
      co_await player.SeeLobby();
      co_await Delay(1);
      co_await tour.Picture("on to the next season");
      co_await tour.Tap("card/play/button");
    }
    for (int episode = 1; episode <= season->GetEpisodesCount(); ++episode) {
      if (episode > 1) co_await tour.Tap("UIWindowLevelComplete/next");
      co_await player.SeeLevel(fmt::format("{}_{}", season->GetID(), episode));
      co_await Delay(0.7);
      co_await tour.Picture(fmt::format("{} {}", season->GetID(), episode));
      co_await player.Win();
      co_await tour.Picture(fmt::format("{} {} is done", season->GetID(), episode));
      if (season == seasons.front() && episode == 3)
        tour.Expect(
            project.Get<game::tutorials::IFeatureUnlockProvider>().IsUnlocked(game::tutorials::FeatureType::Journey),
            "the map is open after the third level");
    }
  }
}

}  // namespace tour
