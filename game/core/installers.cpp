#include "game/core/installers.hpp"

#include "game/core/start/support_initializer.hpp"
#include "game/core/time/game_time_service.hpp"
#include "game/core/timers/timer_service.hpp"

namespace game::core {

void Features::Install(Container& container) {
  container.Install<TimeServiceInstaller>();
  container.Bind<TimerService>().Interfaces();
  container.Install<MessageInstaller>();
  container.Bind<SupportInitializer>().Self();
  container.Bind<GameTimeService>().Interfaces();
  container.Install<VersionControlInstaller>();
}

}  // namespace game::core
