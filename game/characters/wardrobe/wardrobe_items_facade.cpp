#include "game/characters/wardrobe/wardrobe_items_facade.hpp"

#include "engine/records/random.hpp"
#include "game/player_data/api/avatar.hpp"

namespace game::characters {

CharacterPart WardrobeItemsFacade::GetCharacterPart(std::string_view itemId) const {
  const auto* item = FindItem(_items, itemId);
  return item ? item->characterPart : CharacterPart::None;
}

journey::AbilityType WardrobeItemsFacade::GetAbilityType(std::string_view itemId) const {
  const auto* item = FindItem(_items, itemId);
  return item ? item->abilityType : journey::AbilityType::None;
}

std::vector<std::string> WardrobeItemsFacade::GetItems(std::string_view costumeId) const {
  const auto& costumes = _costumes.GetSheetData();
  const auto found = costumes.find(costumeId);
  return found == costumes.end() ? std::vector<std::string>() : found->second.GetItems();
}

std::vector<std::string> WardrobeItemsFacade::GetRandomCharacterItems(const std::vector<std::string>& tags) const {
  const std::string tag = fmt::format("{}", fmt::join(tags, "_"));
  const auto fits = [&](const WardrobeItemData& item) {
    return tag.empty() ? item.available : std::ranges::find(item.tags, tag) != item.tags.end();
  };
  std::vector<std::string> character;
  for (auto& first : player_data::AvatarModel().Parts) {
    std::vector<std::string> ids;
    for (auto& [key, item] : _items.GetSheetData())
      if (item.characterPart == first.Type && fits(item)) ids.push_back(item.id);
    character.push_back(ids.empty() ? first.Id : Random::Shared().Pick(ids));
  }
  return character;
}

std::vector<std::string> WardrobeItemsFacade::GetRandomCharacter(const std::vector<std::string>& tags) const {
  std::vector<std::vector<std::string>> characters;
  for (auto& [id, costume] : _costumes.GetSheetData())
    if (std::ranges::find_first_of(costume.Tags, tags) != costume.Tags.end()) characters.push_back(costume.GetItems());
  return characters.empty() ? GetRandomCharacterItems({}) : Random::Shared().Pick(characters);
}

void IWardrobeItemsFacade::ChangeRandom(player_data::AvatarModel& avatar,
                                        const std::array<float, 3>& probabilities) const {
  const auto pieces = GetRandomCharacterItems();
  for (std::size_t i = 0; i < pieces.size(); ++i)
    if (Random::Shared().Share() < probabilities[i]) avatar.Change(pieces[i], GetCharacterPart(pieces[i]));
}

}  // namespace game::characters
