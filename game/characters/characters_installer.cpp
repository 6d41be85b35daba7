#include "game/characters/api/characters.hpp"
#include "game/characters/installers.hpp"
#include "game/characters/views/character_pieces.hpp"
#include "game/characters/wardrobe/wardrobe_items_facade.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"

namespace game::characters {

void CharactersInstaller::Install(Container& container) {
  data::BindSheet<WardrobeItemData>(container);
  data::BindSheet<WardrobeCostumeData>(container);
  data::BindSheet<WardrobePart>(container);
  container.Bind<CharacterPieces>().Self().Interfaces();
  container.Bind<WardrobeItemsFacade>().Interfaces();
  devtools::BindWindowSample<UIWindowWardrobe>(container);
}

}  // namespace game::characters
