#include "game/level/installers.hpp"

#include "game/level/factory/episode_assets_warm_up_service.hpp"
#include "game/level/factory/episode_settings_provider.hpp"

namespace game::level {

void Features::Install(Container& container) {
  container.Bind<EpisodeSettingsProvider>().Interfaces();
  container.Bind<EpisodeAssetsWarmUpService>().Interfaces();
  container.Install<GameMessageInstaller>();
  container.Install<GameplayInstaller>();
}

}  // namespace game::level
