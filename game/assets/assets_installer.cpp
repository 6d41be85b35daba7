#include "game/assets/assets_installer.hpp"

#include "engine/draw/texture.hpp"
#include "game/assets/provider/assets_provider.hpp"

namespace game::assets {

void AssetsInstaller::Install(Container& container) {
  container.BindFunction([] { return std::make_unique<Catalogue>(Catalogue::Read(GetContentFolder())); }).Self();
  container.Bind<Assets>().Self();
  container.Bind<AssetsProvider>().Interfaces();
}

}  // namespace game::assets
