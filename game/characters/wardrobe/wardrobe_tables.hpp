#pragma once
#include "game/characters/api/character_part.hpp"
#include "game/core/api/ability_type.hpp"
#include "game/data/api/products.hpp"

namespace game::characters {

/// A piece of the wardrobe.
struct WardrobeItemData {
  static constexpr data::Sheet kSheet{"WardrobeItemData", "WardrobeItems"};
  std::string id;
  CharacterPart characterPart = CharacterPart::None;
  /// The sheet with its pictures.
  std::string spriteName;
  /// `available`: the game offers it. `isDefault`: everybody owns it.
  bool available = false, isDefault = false, questReward = false, eventReward = false;
  std::string productId;
  journey::AbilityType abilityType = journey::AbilityType::None;
  /// Layers that it hides while it is worn.
  std::vector<CharacterDetail> disableDetails;
  /// Its pictures are loaded for everything that has one of these names.
  std::vector<std::string> tags;

  BOOST_DESCRIBE_CLASS(WardrobeItemData, (),
                       (id, characterPart, spriteName, available, isDefault, questReward, eventReward, productId,
                        abilityType, disableDetails, tags),
                       (), ())
};

/// Null where the table has no such piece.
inline const WardrobeItemData* FindItem(const data::ISheetDataProvider<WardrobeItemData>& items, std::string_view id) {
  for (auto& [key, item] : items.GetSheetData())
    if (item.id == id) return &item;
  return nullptr;
}

/// A costume, which is also somebody's whole look.
struct WardrobeCostumeData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"WardrobeCostumeData", "WardrobeCostumes"};
  /// Its face, its costume and its item; an empty one leaves what is worn.
  std::vector<std::string> wardrobeItemIds;
  bool available = false;
  std::vector<std::string> Tags;

  std::vector<std::string> GetItems() const {
    auto ids = wardrobeItemIds;
    std::erase(ids, "");
    return ids;
  }
  BOOST_DESCRIBE_CLASS(WardrobeCostumeData, (data::IAPSheetData), (wardrobeItemIds, available, Tags), (), ())
};

/// The layers that a face, a costume or an item replaces.
struct WardrobePart {
  static constexpr data::Sheet kSheet{"WardrobePart", "WardrobeParts"};
  CharacterPart Part = CharacterPart::None;
  std::vector<CharacterDetail> ItemIds;
  BOOST_DESCRIBE_CLASS(WardrobePart, (), (Part, ItemIds), (), ())
};

}  // namespace game::characters
