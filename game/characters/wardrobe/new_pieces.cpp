#include "game/characters/wardrobe/new_pieces.hpp"

namespace game::characters {

void NewPieces::Initialization() {
  _onUnlock = player_data::Follow(_avatar, [this](auto& data) {
    return data.Avatar.OnUnlock().Subscribe([this](const std::string& id) { Mark(id); });
  });
}

void NewPieces::Mark(const std::string& itemId) {
  const auto& worn = _avatar.GetData().Avatar.Parts;
  if (std::ranges::count(worn, itemId, &player_data::WardrobeItem::Id)) return;
  _notices.RegistrationNotification({{itemId}, {std::string(EnumName(_items.GetCharacterPart(itemId))), "Wardrobe"}});
}

}  // namespace game::characters
