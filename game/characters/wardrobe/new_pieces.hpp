#pragma once
#include "game/characters/api/characters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::characters {

/// Marks each piece that the player gets as new, until they have looked at it.
class NewPieces final : public Implements<core::IInitializable<core::PreloaderInitializeState>> {
 public:
  NewPieces(const IWardrobeItemsFacade& items, player_data::IUserDataProvider<player_data::AvatarData>& avatar,
            ui::INotificationService& notices)
      : _items(items), _avatar(avatar), _notices(notices) {}

  void Initialization() override;

 private:
  void Mark(const std::string& itemId);

  const IWardrobeItemsFacade& _items;
  player_data::IUserDataProvider<player_data::AvatarData>& _avatar;
  ui::INotificationService& _notices;
  Subscription _onUnlock;
};

}  // namespace game::characters
