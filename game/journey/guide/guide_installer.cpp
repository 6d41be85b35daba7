#include "game/journey/guide/goal_hand.hpp"
#include "game/journey/guide/journey_ads.hpp"
#include "game/journey/guide/journey_guide.hpp"
#include "game/journey/installers.hpp"

namespace game::journey {

void GuideInstaller::Install(Container& container) {
  container.Bind<JourneyGuide>().Self().Interfaces();
  container.Bind<JourneyAds>().Self();
  container.Bind<GoalHand>().Interfaces();
}

}  // namespace game::journey
