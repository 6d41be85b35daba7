#include "game/assets/installers.hpp"

#include "game/assets/content/content_load_status_service.hpp"
#include "game/assets/preloaders/journey_assets_loader.hpp"

namespace game::assets {

void Features::Install(Container& container) {
  container.Install<ContentDownloaderInstaller>();
  container.Install<JourneyContentDownloadInstaller>();
  container.Install<DailyLevelLoaderInstaller>();
  container.Bind<ContentLoadStatusService>().Interfaces();
}

void JourneySceneInstaller::Install(Container& container) { container.Bind<JourneyAssetsLoader>().Interfaces(); }

}  // namespace game::assets
