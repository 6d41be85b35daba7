#include "game/characters/wardrobe/wardrobe_cell.hpp"

#include "engine/scene/component_type.hpp"

namespace game::characters {

COMPONENT(WardrobeCell);

void WardrobeCell::Show(const WardrobeEntry& entry, const std::vector<std::string>& outfit, CharacterPart tab) {
  _card->GetObject().SetActive(true);
  _place->GetObject().SetActive(false);
  auto& figure = *_figure->Get<ICharacterView>();
  figure.SetFrame(tab == CharacterPart::Face   ? CharacterFrame::Portrait
                  : tab == CharacterPart::Item ? CharacterFrame::Item
                                               : CharacterFrame::Figure);
  figure.ChangeConcretes(outfit);

  const bool isOwned = entry.status <= WardrobeItemStatus::Available;
  figure.SetColor(isOwned ? Color() : Color::From("#b8a89c"));
  _worn->SetActive(entry.status == WardrobeItemStatus::Equipped);
  _locked->SetActive(!isOwned);
  _ability->GetObject().SetActive(entry.ability != journey::AbilityType::None);
  if (entry.ability != journey::AbilityType::None) _ability->SetSprite(_pictures->GetAmountSprite(entry.ability));
}

void WardrobeCell::ShowEmpty(CharacterPart tab) {
  _card->GetObject().SetActive(false);
  _place->GetObject().SetActive(true);
  const CharacterPart part = tab == CharacterPart::None ? CharacterPart::Costume : tab;
  _place->SetSprite(FindSprite(fmt::format("wardrobe-places/for-{}", EnumName(part))));
}

}  // namespace game::characters
