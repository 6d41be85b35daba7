#include "game/characters/installers.hpp"
#include "game/characters/wardrobe/new_pieces.hpp"
#include "game/characters/wardrobe/wardrobe_items_unlock_behaviour.hpp"
#include "game/characters/wardrobe/wardrobe_open_observer.hpp"
#include "game/characters/wardrobe/wardrobe_rewards.hpp"
#include "game/characters/wardrobe/wardrobe_stock.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::characters {

void WardrobeInstaller::Install(Container& container) {
  player_data::BindUserData<player_data::AvatarData>(container, "AvatarUserData");
  container.Bind<WardrobeStock>().Self();
  container.Bind<WardrobeWindowOpenObserver>().Self().Interfaces();
  container.Bind<WardrobeRewards>().Interfaces();
  container.Bind<NewPieces>().Interfaces();
  if (container.Get<core::BuildSettings>().WithDebugFeat) container.Bind<WardrobeItemsUnlockBehaviour>().Interfaces();
  devtools::BindWindowSample<UIWindowWardrobe>(container);
}

}  // namespace game::characters
