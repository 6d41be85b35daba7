#include "game/daily/installers.hpp"
#include "game/daily/reset/rewards_timer_service.hpp"
#include "game/data/api/bind_remote_model.hpp"

namespace game::daily {

void RewardsTimerServicesInstaller::Install(Container& container) {
  data::BindRemoteModel<RewardsTimerRemoteModel>(container);
  container.Bind<RewardsTimerService>().Interfaces();
}

}  // namespace game::daily
