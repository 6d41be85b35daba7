#include "game/journey/avatar/avatar_facade.hpp"
#include "game/journey/avatar/toss_items.hpp"
#include "game/journey/installers.hpp"

namespace game::journey {

void AvatarInstaller::Install(Container& container) {
  container.Bind<TossItemsService>().Interfaces();
  container.Bind<HandingIn>().Self();
  container.Bind<AvatarFacade>().Interfaces();
}

}  // namespace game::journey
