#include "game/daily/installers.hpp"

#include "game/daily/assets/daily_assets.hpp"
#include "game/daily/new_day/progress_day.hpp"

namespace game::daily {

void Features::Install(Container& container) {
  container.Install<CalendarInstaller>();
  container.Install<DailyBundlesInstaller>();
  container.Install<WheelInstaller>();
  container.Install<RewardsTimerServicesInstaller>();
  container.Install<TasksServicesInstaller>();
  container.Bind<DailyAssets>().Interfaces();
  container.Bind<ProgressDay>().Interfaces();
}

}  // namespace game::daily
