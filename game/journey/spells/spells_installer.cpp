#include "game/journey/installers.hpp"
#include "game/journey/spells/free_staff.hpp"

namespace game::journey {

void SpellsInstaller::Install(Container& container) { container.Bind<FreeStaff>().Interfaces(); }

}  // namespace game::journey
