#include "game/collections/installers.hpp"

#include "game/collections/content/collectibles_content.hpp"

namespace game::collections {

void Features::Install(Container& container) {
  container.Install<CollectionsInstaller>();
  container.Bind<CollectiblesAutoDownloader>().Interfaces();
  container.Install<CollectionsExtInstaller>();
}

}  // namespace game::collections
