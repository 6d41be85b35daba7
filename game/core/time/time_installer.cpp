#include "game/core/api/time_user_model.hpp"
#include "game/core/installers.hpp"
#include "game/core/time/local_time_provider.hpp"
#include "game/core/time/network_time_fetcher.hpp"
#include "game/core/time/server_error_view_controller.hpp"
#include "game/core/time/server_time_countdown.hpp"
#include "game/core/time/time_sync_status_controller.hpp"
#include "game/core/time/trusted_clock.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::core {

void TimeServiceInstaller::Install(Container& container) {
  player_data::BindUserData<TimeUserModel>(container, "TimeUserData");
  container.Bind<LocalTimeProvider>().Interfaces();
  container.Bind<NetworkTimeFetcher>().Self();
  container.Bind<TrustedClock>().Interfaces();
  container.Bind<ServerErrorViewController>().Interfaces();
  container.Bind<TimeSyncStatusController>().Interfaces();
  container.Bind<ServerTimeCountdown>().Interfaces();
}

}  // namespace game::core
