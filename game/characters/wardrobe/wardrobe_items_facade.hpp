#pragma once
#include "game/characters/api/characters.hpp"
#include "game/characters/wardrobe/wardrobe_tables.hpp"

namespace game::characters {

class WardrobeItemsFacade final : public Implements<IWardrobeItemsFacade> {
 public:
  WardrobeItemsFacade(const data::ISheetDataProvider<WardrobeItemData>& items,
                      const data::ISheetDataProvider<WardrobeCostumeData>& costumes)
      : _items(items), _costumes(costumes) {}

  CharacterPart GetCharacterPart(std::string_view itemId) const override;
  journey::AbilityType GetAbilityType(std::string_view itemId) const override;
  std::vector<std::string> GetItems(std::string_view costumeId) const override;
  std::vector<std::string> GetRandomCharacterItems(const std::vector<std::string>& tags) const override;
  std::vector<std::string> GetRandomCharacter(const std::vector<std::string>& tags) const override;

 private:
  const data::ISheetDataProvider<WardrobeItemData>& _items;
  const data::ISheetDataProvider<WardrobeCostumeData>& _costumes;
};

}  // namespace game::characters
