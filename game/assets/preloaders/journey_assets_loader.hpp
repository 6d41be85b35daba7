#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/characters/api/characters.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

class JourneyAssetsLoader final : public Implements<IJourneyAssetsLoader, IAssetsHolder, IDisposable> {
 public:
  JourneyAssetsLoader(IAssetsProvider& assets, ui::IJourneyWindowsLoader& windows,
                      Optional<characters::ICharactersDetailGroupAssetsProvider> characters,
                      Optional<boosters::IWrongMarkerAddressProvider> wrongMarker)
      : _assets(assets), _windows(windows), _characters(characters), _wrongMarker(wrongMarker) {}

  /// The token only ends the wait for the journey's own assets.
  Task<> PreloadAssets(Token token) override;
  void ReleaseAll() override;
  /// With the journey's scene.
  void Dispose() override { ReleaseAll(); }

 private:
  std::vector<LoadRequest> GetRequests() const;

  IAssetsProvider& _assets;
  ui::IJourneyWindowsLoader& _windows;
  Optional<characters::ICharactersDetailGroupAssetsProvider> _characters;
  Optional<boosters::IWrongMarkerAddressProvider> _wrongMarker;

 public:
  Scope scope;
};

}  // namespace game::assets
