#pragma once
#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::characters {

/// How the player stands to a piece, or to a whole costume. Lists begin with the first.
enum class WardrobeItemStatus { None, Equipped, Available, Purchasable, BundleOnly, QuestReward, EventReward };
BOOST_DESCRIBE_ENUM(WardrobeItemStatus, None, Equipped, Available, Purchasable, BundleOnly, QuestReward, EventReward)

/// What one cell of the wardrobe stands for: a piece, or a costume with what is worn where it has none.
struct WardrobeEntry {
  std::string id;
  std::vector<player_data::WardrobeItem> items;
  WardrobeItemStatus status = WardrobeItemStatus::None;
  journey::AbilityType ability = journey::AbilityType::None;
};

/// Lists what the player has, and what there is to get.
class WardrobeStock {
 public:
  WardrobeStock(const data::ISheetDataProvider<WardrobeItemData>& items,
                const data::ISheetDataProvider<WardrobeCostumeData>& costumes,
                player_data::IUserDataProvider<player_data::AvatarData>& avatar)
      : _items(items), _costumes(costumes), _avatar(avatar) {}

  /// The pieces of a part that the player owns, or, for `None`, all costumes.
  std::vector<WardrobeEntry> GetEntries(CharacterPart tab) const;
  /// The worn piece of a part; for `None` the listed costume of which most is worn, but at least two pieces. Or "".
  std::string GetWorn(CharacterPart tab) const;
  WardrobeItemStatus GetStatus(std::string_view itemId) const;
  /// The entry, and what is worn beside it.
  std::vector<std::string> GetOutfit(const WardrobeEntry& entry) const;
  /// Empty where nothing is sold under this id.
  std::string GetProduct(std::string_view costumeId) const;

 private:
  const player_data::AvatarModel& GetAvatar() const { return _avatar.GetData().Avatar; }
  WardrobeEntry Make(std::string id, std::vector<player_data::WardrobeItem> items) const;
  /// The same for a group. What the player owns decides nothing in it.
  WardrobeItemStatus GetStatus(const std::vector<player_data::WardrobeItem>& items) const;

  const data::ISheetDataProvider<WardrobeItemData>& _items;
  const data::ISheetDataProvider<WardrobeCostumeData>& _costumes;
  player_data::IUserDataProvider<player_data::AvatarData>& _avatar;
};

}  // namespace game::characters
