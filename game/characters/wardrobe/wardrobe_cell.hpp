#pragma once
#include "engine/async/property.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/characters/wardrobe/wardrobe_stock.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::characters {

/// A place in the wardrobe: somebody who wears what lies there, and how the player stands to it.
class WardrobeCell final : public Component {
 public:
  void Inject(const currencies::IValuablesAssetsProvider& pictures) { _pictures = &pictures; }

  void Show(const WardrobeEntry& entry, const std::vector<std::string>& outfit, CharacterPart tab);
  /// Nothing lies there yet, but what such pieces hang or stand on.
  void ShowEmpty(CharacterPart tab);
  void SetChosen(bool isChosen) { _card->SetSprite(isChosen ? _chosenCard : _plainCard); }
  /// Something new that the player hasn't looked at.
  void SetNew(bool isNew) { _new->SetActive(isNew); }
  const Signal<>& Clicked() const { return _button->Clicked(); }

 private:
  Ref<Image> _card, _ability, _place;
  Ref<Object> _figure, _worn, _locked, _new;
  Ref<Button> _button;
  Sprite _plainCard, _chosenCard;
  BOOST_DESCRIBE_CLASS(WardrobeCell, (), (), (),
                       (_card, _ability, _place, _figure, _worn, _locked, _new, _button, _plainCard, _chosenCard))

  const currencies::IValuablesAssetsProvider* _pictures = nullptr;
};

}  // namespace game::characters
