#include "game/player_data/installers.hpp"

#include "game/player_data/in_app_time.hpp"
#include "game/player_data/save_failure_notice.hpp"
#include "game/player_data/user_date_time_provider.hpp"

namespace game::player_data {

void Features::Install(Container& container) {
  container.Bind<InAppTimeFromAnalytics>().Interfaces();
  container.Bind<UserDateTimeProvider>().Interfaces();
  container.Bind<SaveFailureNotice>().Interfaces();
}

}  // namespace game::player_data
