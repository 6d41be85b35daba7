#include "game/journey/installers.hpp"
#include "game/journey/wardrobe/costume_spell.hpp"
#include "game/journey/wardrobe/wardrobe_tutorial.hpp"

namespace game::journey {

void WardrobeOnMapInstaller::Install(Container& container) {
  container.Bind<WardrobeTutorial>().Self().Interfaces();
  container.Bind<CostumeSpell>().Interfaces();
}

}  // namespace game::journey
