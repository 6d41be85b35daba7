#include "game/tutorials/installers.hpp"

#include "game/tutorials/one_time_events/one_time_events_provider.hpp"

namespace game::tutorials {

void Features::Install(Container& container) {
  container.Install<TutorialsInstaller>();
  container.Install<FeatureUnlockInstaller>();
  container.Bind<OneTimeEventsProvider>().Interfaces();
}

}  // namespace game::tutorials
