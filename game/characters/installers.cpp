#include "game/characters/installers.hpp"

namespace game::characters {

void Features::Install(Container& container) {
  container.Install<CharactersInstaller>();
  container.Install<WardrobeInstaller>();
}

}  // namespace game::characters
