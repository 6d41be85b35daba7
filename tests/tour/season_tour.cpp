#include "game/level/api/game_factory.hpp"
#include "game/level/api/level_mediator.hpp"
#include "tests/tour/player.hpp"

namespace tour {

/// A player comes to the end of the first season, and later to that of the last one.
TOUR(season) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await player.Win();
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await player.SeeLevel("countryside_2");
  tour.GetGame().GetProject().Get<game::level::IGameFactory>().FindMediator()->CompleteLevel();
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(0.7);
  co_await tour.Picture("confetti");
  co_await Delay(1.8);
  co_await Delay(2);
  co_await tour.Picture("a new season opens");
  co_await tour.Tap("UIWindowLevelComplete/next");

  for (int episode = 3; episode < 7; ++episode) {
    co_await player.SeeLevel(fmt::format("countryside_{}", episode));
    co_await Delay(1.4);
    co_await tour.Picture(fmt::format("episode {}", episode));
    co_await player.Win();
    co_await tour.Tap("UIWindowLevelComplete/next");
  }
  co_await player.SeeLevel("countryside_7");
  co_await Delay(1.4);
  co_await tour.Picture("its last episode");
  co_await player.FindItems(player.CountMissing());
  co_await tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
  co_await tour.Picture("the season is over");
  co_await tour.Tap("UIWindowLevelComplete/next");
  co_await player.SeeLobby();
  co_await Delay(0.5);
  co_await tour.Picture("on to the next one");
  co_await player.LeafSeasons(-1);
  co_await tour.Picture("the one before");

  co_await player.LeafSeasons(1);
  co_await tour.See("card/play/button");
  co_await tour.Tap("card/play/button");
  for (int episode = 1; episode <= 7; ++episode) {
    co_await player.SeeLevel(fmt::format("asian_adventure_{}", episode));
    co_await Delay(1.4);
    co_await tour.Picture(fmt::format("its episode {}", episode));
    co_await player.Win();
    if (episode < 7) co_await tour.Tap("UIWindowLevelComplete/next");
  }
  co_await tour.Picture("the last season is over");
  co_await tour.Tap("season/home/button");
  co_await player.SeeLobby();
  co_await Delay(0.5);
  co_await tour.Picture("all is played");
}

}  // namespace tour
