#include "game/player_data/api/avatar.hpp"

namespace game::player_data {

void AvatarModel::Change(std::string itemId, characters::CharacterPart part) {
  for (auto& item : Parts) {
    if (item.Type != part) continue;
    item.Id = itemId;
    _partChanged.Emit(WardrobeItem(item));
  }
  Unlock(std::move(itemId));
}

void AvatarModel::Change(const std::vector<WardrobeItem>& items) {
  for (auto& item : std::vector(items)) Change(item.Id, item.Type);
}

void AvatarModel::Unlock(std::string itemId) {
  if (std::ranges::find(AvailableParts, itemId) != AvailableParts.end()) return;
  AvailableParts.push_back(itemId);
  _unlocked.Emit(itemId);
}

}  // namespace game::player_data
