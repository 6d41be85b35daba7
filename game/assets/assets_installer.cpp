#include "engine/files/content.hpp"
#include "game/assets/installers.hpp"
#include "game/assets/preloaders/common_assets_loader.hpp"
#include "game/assets/preloaders/game_assets_loader.hpp"
#include "game/assets/preloaders/lobby_assets_loader.hpp"
#include "game/assets/provider/assets_provider.hpp"

namespace game::assets {

void AssetsInstaller::Install(Container& container) {
  container.BindFunction([] { return std::make_unique<Catalogue>(Catalogue::Read(GetContentFolder())); }).Self();
  container.Bind<Assets>().Self();
  container.Bind<AssetsProvider>().Interfaces();
  container.Bind<CommonAssetsLoader>().Interfaces();
  container.Bind<LobbyAssetsLoader>().Interfaces();
  container.Bind<GameAssetsLoader>().Interfaces();
}

}  // namespace game::assets
