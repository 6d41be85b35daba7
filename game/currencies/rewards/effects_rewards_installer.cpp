#include "game/currencies/rewards/effects_rewards_installer.hpp"

#include "game/currencies/rewards/effects_rewards_service.hpp"

namespace game::currencies {

void EffectsRewardsInstaller::Install(Container& container) { container.Bind<EffectsRewardsService>().Interfaces(); }

}  // namespace game::currencies
