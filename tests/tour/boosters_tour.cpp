#include "tests/tour/player.hpp"

namespace tour {

/// Somebody who can't find the last things takes help, until there is none left.
TOUR_FROM(boosters, "third_level") {
  Player player(tour);
  co_await player.SeeLobby();
  co_await tour.See("card/play/button");
  co_await Delay(1);  // it slides in
  co_await tour.Tap("card/play/button");
  co_await player.SeeLevel("asian_adventure_1");
  co_await Delay(4);
  co_await tour.Tap("tasks/search");
  co_await Delay(0.9);
  co_await tour.Picture("the lens points at a thing");

  for (int left : {1, 0}) {
    const int missing = player.CountMissing();
    co_await tour.Tap("tasks/magnet");
    co_await Delay(0.7);
    if (left) co_await tour.Picture("the magnet pulls three");
    co_await Delay(1.5);
    tour.Expect(player.CountMissing() == missing - 3, "three more are found");
  }
  co_await tour.Tap("tasks/magnet");
  co_await Delay(0.4);
  co_await tour.Picture("no magnet is left");

  for (int use = 0; use < 4; ++use) {
    co_await tour.Tap("tasks/search");
    co_await Delay(0.8);
  }
  co_await tour.Picture("no lens is left");
  co_await tour.Tap("tasks/search");
  co_await Delay(1);
  co_await tour.Picture("one more for a gem");
}

}  // namespace tour
