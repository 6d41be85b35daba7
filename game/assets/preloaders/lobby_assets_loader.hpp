#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::ui {
struct ILoaderService;
}

namespace game::assets {

class LobbyAssetsLoader final : public Implements<ILobbyAssetsLoader, IAssetsHolder> {
 public:
  LobbyAssetsLoader(IAssetsProvider& assets, ui::ILobbyWindowsLoader& windows,
                    lobby::ISeasonPreviewSpriteProvider& previews, ui::ILoaderService& loader,
                    All<IAssetsLoadRequestsContainer> features)
      : _assets(assets), _windows(windows), _previews(previews), _loader(loader), _features(std::move(features)) {}

  Task<> PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload> payload) override;
  void ReleaseAll() override;

 private:
  std::vector<LoadRequest> GetRequests() const;
  /// What lies behind the first picture doesn't hold it up.
  Task<> PreloadFeatures();

  IAssetsProvider& _assets;
  ui::ILobbyWindowsLoader& _windows;
  lobby::ISeasonPreviewSpriteProvider& _previews;
  ui::ILoaderService& _loader;
  All<IAssetsLoadRequestsContainer> _features;

 public:
  Scope scope;
};

}  // namespace game::assets
