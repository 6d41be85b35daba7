#include "game/assets/preloaders/lobby_assets_loader.hpp"

#include "engine/async/waits.hpp"
#include "game/assets/api/requests.hpp"
#include "game/ui/api/loader.hpp"

namespace game::assets {

std::vector<LoadRequest> LobbyAssetsLoader::GetRequests() const {
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kLobby}, AssetType::AudioClip),
      With({Label::kLobby}),
  };
  return requests;
}

Task<> LobbyAssetsLoader::PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload>) {
  scope.Start([this] { return PreloadFeatures(); });
  co_await WhenAll(_previews.PreloadSprites(lobby::Placement::Rect), _assets.PreloadAssetsAsync(*this, GetRequests()),
                   _windows.Preload());
}

Task<> LobbyAssetsLoader::PreloadFeatures() {
  co_await While([this] { return _loader.IsActive(); });
  std::vector<LoadRequest> requests;
  for (auto* feature : _features) feature->AddLobbyRequests(requests);
  co_await _assets.PreloadAssetsAsync(*this, std::move(requests));
}

void LobbyAssetsLoader::ReleaseAll() {
  scope.Cancel();
  _previews.Release(lobby::Placement::Rect);
  _assets.ReleaseAll(*this);
  _windows.Release();
}

}  // namespace game::assets
