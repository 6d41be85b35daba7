#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"

namespace game::lobby {
struct ISeasonPreviewSpriteProvider;
}
namespace game::ui {
struct IWindowsAddressesProvider;
}

namespace game::assets {

/// Its assets stay for the whole run.
class CommonAssetsLoader final : public Implements<ICommonAssetsLoader, IAssetsHolder> {
 public:
  CommonAssetsLoader(IAssetsProvider& assets, ui::IWindowsAddressesProvider& windows,
                     lobby::ISeasonPreviewSpriteProvider& previews)
      : _assets(assets), _windows(windows), _previews(previews) {}

  Task<> LoadAssets() override;

 private:
  IAssetsProvider& _assets;
  ui::IWindowsAddressesProvider& _windows;
  lobby::ISeasonPreviewSpriteProvider& _previews;

 public:
  Scope scope;
};

}  // namespace game::assets
