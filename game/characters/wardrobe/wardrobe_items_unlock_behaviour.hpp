#pragma once
#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/initialization.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::characters {

/// Gives developers all pieces, if they want them.
class WardrobeItemsUnlockBehaviour final : public Implements<core::IInitializable<core::PostPreloaderInitializeState>> {
 public:
  WardrobeItemsUnlockBehaviour(const data::ISheetDataProvider<WardrobeItemData>& items,
                               player_data::IUserDataProvider<player_data::AvatarData>& avatar,
                               const core::BuildSettings& settings)
      : _items(items), _avatar(avatar), _settings(settings) {}

  void Initialization() override {
    if (!_settings.AllWardrobeItemAvailable) return;
    for (auto& [key, item] : _items.GetSheetData())
      if (item.available) _avatar.GetData().Avatar.Unlock(item.id);
  }

 private:
  const data::ISheetDataProvider<WardrobeItemData>& _items;
  player_data::IUserDataProvider<player_data::AvatarData>& _avatar;
  const core::BuildSettings& _settings;
};

}  // namespace game::characters
