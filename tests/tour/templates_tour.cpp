#include "tests/tour/player.hpp"

namespace tour {

/// Some need more than the lobby: the journey's scene and its download, or a part beside them.
bool BelongsElsewhere(std::string_view name) {
  return name == "Journey" || name == "JourneyHud" || name.starts_with("Map") || name == "BoosterButton" ||
         name.starts_with("UIBooster") || name == "QuestGiver" || name == "PassButton" || name == "RegionGates" ||
         name == "UIWindowJourneyLaunch" || name == "UIWindowJourneyAlmostOver" || name == "DevModeLoginView";
}

/// All others can be copied into the home screen: their components find all the services that they ask for.
TOUR_FROM(templates, "third_level") {
  co_await Player(tour).SeeLobby();
  auto& world = tour.GetGame().GetWorld();
  Object& root = *tour.Find("HomeScreen");
  for (auto& name : world.templates.GetNames()) {
    if (BelongsElsewhere(name)) continue;
    tour.Say(name);
    world.templates.Instantiate(name, root).Destroy();
    co_await NextFrame();
  }
}

}  // namespace tour
