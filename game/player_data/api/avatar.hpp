#pragma once
#include "engine/async/signal.hpp"
#include "engine/records/fields.hpp"
#include "game/characters/api/character_part.hpp"

namespace game::player_data {

/// A piece of the wardrobe, and where it is worn.
struct WardrobeItem {
  std::string Id;
  characters::CharacterPart Type = characters::CharacterPart::None;

  BOOST_DESCRIBE_CLASS(WardrobeItem, (), (Id, Type), (), ())
};

/// What the player's character wears, and what else it could.
struct AvatarModel {
  bool WasSelected = false;
  /// One item for each part.
  std::vector<WardrobeItem> Parts{{"face_GirlWithIceCream", characters::CharacterPart::Face},
                                  {"costume_GirlWithIceCream", characters::CharacterPart::Costume},
                                  {"item_GirlWithIceCream", characters::CharacterPart::Item}};
  std::vector<std::string> AvailableParts{"face_GirlWithIceCream", "costume_GirlWithIceCream", "item_GirlWithIceCream",
                                          "face_LollipopGuy",      "costume_LollipopGuy",      "item_LollipopGuy"};

  /// Puts it on; the player owns it from then on.
  void Change(std::string itemId, characters::CharacterPart part);
  void Change(const std::vector<WardrobeItem>& items);
  /// Gives it to the player, who may have it already.
  void Unlock(std::string itemId);

  const Signal<WardrobeItem>& OnChangePart() const { return _partChanged; }
  /// The id of the new item.
  const Signal<std::string>& OnUnlock() const { return _unlocked; }

  BOOST_DESCRIBE_CLASS(AvatarModel, (), (WasSelected, Parts, AvailableParts), (), ())

 private:
  Signal<WardrobeItem> _partChanged;
  Signal<std::string> _unlocked;
};

struct AvatarData {
  AvatarModel Avatar;
  BOOST_DESCRIBE_CLASS(AvatarData, (), (Avatar), (), ())
};

}  // namespace game::player_data
