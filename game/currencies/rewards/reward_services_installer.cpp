#include "game/currencies/rewards/reward_services_installer.hpp"

#include "game/currencies/rewards/reward_service.hpp"

namespace game::currencies {

void RewardServicesInstaller::Install(Container& container) { container.Bind<RewardService>().Interfaces(); }

}  // namespace game::currencies
