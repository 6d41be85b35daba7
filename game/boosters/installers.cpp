#include "game/boosters/installers.hpp"

namespace game::boosters {

void Features::Install(Container& container) {
  container.Install<CoinsInstaller>();
  container.Install<BoosterInstaller>();
  container.Install<BoosterRewardedLimitationInstaller>();
}

}  // namespace game::boosters
