#include "tests/tour/tour.hpp"

namespace tour {

/// Every template can be copied into a scene: its components find all the services that they ask for.
BARE_TOUR(templates) {
  auto& world = tour.GetGame().GetWorld();
  Object& root = world.GetScenes().front()->GetRoot();
  for (auto& name : world.templates.GetNames()) {
    tour.Say(name);
    world.templates.Instantiate(name, root).Destroy();
    co_await NextFrame();
  }
}

}  // namespace tour
