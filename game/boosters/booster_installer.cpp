#include "game/boosters/booster_installer.hpp"

#include "game/boosters/hint/circle_hint_factory.hpp"

namespace game::boosters {

void BoosterInstaller::Install(Container& container) { container.Bind<CircleHintFactory>().Interfaces(); }

}  // namespace game::boosters
