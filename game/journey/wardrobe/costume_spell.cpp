#include "game/journey/wardrobe/costume_spell.hpp"

#include "engine/async/timers.hpp"

namespace game::journey {

void CostumeSpell::Initialization() {
  _onWorn = _clothes.GetData().Avatar.OnChangePart().Subscribe([this](const player_data::WardrobeItem& piece) {
    if (piece.Type == characters::CharacterPart::Item)
      _progress.GetData().AbilitiesModel.CurrentAbility.Set(_pieces.GetAbilityType(piece.Id));
  });
  // Of several that come at once, the last one.
  _onBought = _purchases.OnPurchaseCompletedEvent().Subscribe(
      [this](const std::string& costume) { _change = AfterFrames(1, [this, costume] { TakeSpellOf(costume); }); });
}

void CostumeSpell::TakeSpellOf(const std::string& costume) {
  for (auto& piece : _pieces.GetItems(costume))
    if (_pieces.GetAbilityType(piece) != AbilityType::None)
      _clothes.GetData().Avatar.Change(piece, _pieces.GetCharacterPart(piece));
  _save.RequestSave();
}

}  // namespace game::journey
