#include "game/currencies/installers.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/rewards/reward_sprite_provider.hpp"

namespace game::currencies {

void RewardServicesInstaller::Install(Container& container) {
  container.Bind<RewardService>().Interfaces();
  container.Bind<RewardSpriteProvider>().Interfaces();
}

}  // namespace game::currencies
