#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

class JourneyAssetsLoader final : public Implements<IJourneyAssetsLoader, IAssetsHolder, IDisposable> {
 public:
  JourneyAssetsLoader(IAssetsProvider& assets, ui::IJourneyWindowsLoader& windows,
                      All<IAssetsLoadRequestsContainer> features)
      : _assets(assets), _windows(windows), _features(std::move(features)) {}

  /// The token only ends the wait for the journey's own assets.
  Task<> PreloadAssets(Token token) override;
  void ReleaseAll() override;
  /// With the journey's scene.
  void Dispose() override { ReleaseAll(); }

 private:
  std::vector<LoadRequest> GetRequests() const;

  IAssetsProvider& _assets;
  ui::IJourneyWindowsLoader& _windows;
  All<IAssetsLoadRequestsContainer> _features;

 public:
  Scope scope;
};

}  // namespace game::assets
