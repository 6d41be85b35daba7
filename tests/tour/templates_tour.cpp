#include "tests/tour/player.hpp"

namespace tour {

/// Every template can be copied into the lobby: its components find all the services that they ask for.
TOUR_FROM(templates, "third_level") {
  co_await Player(tour).SeeLobby();
  auto& world = tour.GetGame().GetWorld();
  Object& root = tour.Find("HomeScreen")->GetScene().GetRoot();
  for (auto& name : world.templates.GetNames()) {
    tour.Say(name);
    world.templates.Instantiate(name, root).Destroy();
    co_await NextFrame();
  }
}

}  // namespace tour
