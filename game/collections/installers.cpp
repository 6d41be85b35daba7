#include "game/collections/installers.hpp"

#include "game/collections/content/feature_content.hpp"

namespace game::collections {

void Features::Install(Container& container) {
  container.Install<CollectionsInstaller>();
  container.Bind<FeatureContentLoaderProvider>().Interfaces();
  container.Bind<FeatureAutoDownloader>().Interfaces();
  container.Install<CollectionsExtInstaller>();
}

}  // namespace game::collections
