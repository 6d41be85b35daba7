#include "game/journey/wardrobe/costume_spell.hpp"

#include "engine/async/operators.hpp"
#include "game/journey/api/abilities.hpp"

namespace game::journey {

void CostumeSpell::Initialization() {
  // Of several that come at once, the last one.
  _onBought =
      From(_purchases.OnPurchaseCompletedEvent()).Settled(ForFrames(1)).Subscribe([this](const std::string& costume) {
        auto* spells = _world.Find<IAbilityService>();
        for (auto& piece : _pieces.GetItems(costume))
          if (spells && _pieces.GetCharacterPart(piece) == characters::CharacterPart::Item)
            spells->OnEquipAbility(_pieces.GetAbilityType(piece));
      });
}

}  // namespace game::journey
