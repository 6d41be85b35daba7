#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

class LobbyAssetsLoader final : public Implements<ILobbyAssetsLoader, IAssetsHolder> {
 public:
  LobbyAssetsLoader(IAssetsProvider& assets, ui::ILobbyWindowsLoader& windows,
                    lobby::ISeasonPreviewSpriteProvider& previews, All<IAssetsLoadRequestsContainer> features)
      : _assets(assets), _windows(windows), _previews(previews), _features(std::move(features)) {}

  Task<> PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload> payload) override;
  void ReleaseAll() override;

 private:
  std::vector<LoadRequest> GetRequests() const;

  IAssetsProvider& _assets;
  ui::ILobbyWindowsLoader& _windows;
  lobby::ISeasonPreviewSpriteProvider& _previews;
  All<IAssetsLoadRequestsContainer> _features;

 public:
  Scope scope;
};

}  // namespace game::assets
