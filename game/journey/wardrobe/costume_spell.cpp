#include "game/journey/wardrobe/costume_spell.hpp"

#include "engine/async/operators.hpp"

namespace game::journey {

void CostumeSpell::Initialization() {
  // Of several that come at once, the last one.
  _onBought =
      From(_purchases.OnPurchaseCompletedEvent()).Settled(ForFrames(1)).Subscribe([this](const std::string& costume) {
        for (auto& piece : _pieces.GetItems(costume))
          if (_pieces.GetAbilityType(piece) != AbilityType::None)
            _clothes.GetData().Avatar.Change(piece, _pieces.GetCharacterPart(piece));
        _save.RequestSave();
      });
}

}  // namespace game::journey
