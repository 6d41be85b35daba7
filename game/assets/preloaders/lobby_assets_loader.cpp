#include "game/assets/preloaders/lobby_assets_loader.hpp"

#include "game/assets/api/requests.hpp"

namespace game::assets {

std::vector<LoadRequest> LobbyAssetsLoader::GetRequests() const {
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kLobby}, AssetType::AudioClip),
      With({Label::kLobby}),
  };
  for (auto* feature : _features) feature->AddLobbyRequests(requests);
  return requests;
}

Task<> LobbyAssetsLoader::PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload>) {
  co_await WhenAll(_previews.PreloadSprites(lobby::Placement::Rect), _assets.PreloadAssetsAsync(*this, GetRequests()),
                   _windows.Preload());
}

void LobbyAssetsLoader::ReleaseAll() {
  _previews.Release(lobby::Placement::Rect);
  _assets.ReleaseAll(*this);
  _windows.Release();
}

}  // namespace game::assets
