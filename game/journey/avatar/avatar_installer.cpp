#include "game/journey/avatar/avatar_installer.hpp"

#include "game/journey/avatar/avatar_facade.hpp"
#include "game/journey/avatar/toss_items.hpp"

namespace game::journey {

void AvatarInstaller::Install(Container& container) {
  container.Bind<AvatarFacade>().Interfaces();
  container.Bind<TossItemsService>().Interfaces();
}

}  // namespace game::journey
