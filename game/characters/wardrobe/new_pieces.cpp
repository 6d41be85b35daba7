#include "game/characters/wardrobe/new_pieces.hpp"

namespace game::characters {

void NewPieces::Initialization() {
  auto listen = [this] {
    _onUnlock = _avatar.GetData().Avatar.OnUnlock().Subscribe([this](const std::string& id) { Mark(id); });
  };
  _onOverride = _avatar.OnDataOverride().Subscribe(listen);
  listen();
}

void NewPieces::Mark(const std::string& itemId) {
  const auto& worn = _avatar.GetData().Avatar.Parts;
  if (std::ranges::count(worn, itemId, &player_data::WardrobeItem::Id)) return;
  _notices.RegistrationNotification({{itemId}, {std::string(EnumName(_items.GetCharacterPart(itemId))), "Wardrobe"}});
}

}  // namespace game::characters
