#include "game/assets/preloaders/lobby_assets_loader.hpp"

#include "game/assets/preloaders/requests.hpp"
#include "game/core/api/lobby_payload.hpp"

namespace game::assets {

std::vector<LoadRequest> LobbyAssetsLoader::GetRequests() const {
  using Address = AddressablesAddresses::Lobby;
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kLobby}, AssetType::AudioClip),
      At("SeasonPanelView"),
      At(Address::kSeasonViewPrefab),
      At(Address::kSeasonUnlockViewPrefab),
      At(Address::kSeasonPlaceholderViewPrefab),
      At(Address::kSeasonLockViewPrefab),
      At(Address::kSeasonPurchaseRequiredView),
      At(Address::kSeasonUnlockForEnergyViewPrefab),
      At(Address::kSeasonLoadingViewPrefab),
      At(Address::kSeasonDownloadRequiredViewPrefab),
      At(Address::kSeasonLockVariantAViewPrefab),
      At(Address::kSeasonTemporaryLockViewPrefab),
      With({Label::kLobby}),
      With({Label::kDailyLevels, Label::kLocal}),
      With({Label::kDailyLevels, Label::kLocal}, AssetType::AudioClip),
      With({Label::kDailyLevels, Label::kLocal}, AssetType::Sprite),
  };
  if (_characters) _characters->AddLoadRequests(requests);
  if (auto event = _event ? _event->CanLaunch() : std::nullopt)
    requests.push_back(At(fmt::format("p_s{}_c_c", *event), AssetType::Sprite));
  return requests;
}

Task<> LobbyAssetsLoader::PreloadAssets(std::shared_ptr<const core::LobbySceneStatePayload> payload) {
  std::vector<Task<>> loads{_previews.PreloadSprites(lobby::Placement::Rect),
                            _assets.PreloadAssetsAsync(*this, GetRequests()), _windows.Preload()};
  if (HasCollections()) loads.push_back(_collections->WarmupLobbyAssets());
  if (_characters) loads.push_back(_characters->PreloadCharactersContentAsync("CoinMarket"));
  if (payload->ForceScreen == lobby::LobbyScreenType::Events)
    if (auto* events = FindContent(tutorials::FeatureType::Events))
      loads.push_back(events->LoadContentAsync(ContentLoadType::Local, false));
  co_await WhenAll(std::move(loads));
}

bool LobbyAssetsLoader::HasCollections() const {
  constexpr auto kFeature = tutorials::FeatureType::Collection;
  if (!_collections || !_features || !_features->IsUnlocked(kFeature)) return false;
  auto* content = FindContent(kFeature);
  return content && content->IsLoadContent(ContentLoadType::Remote);
}

collections::IFeatureContentLoader* LobbyAssetsLoader::FindContent(tutorials::FeatureType feature) const {
  return _contents ? _contents->GetContentLoader(feature) : nullptr;
}

void LobbyAssetsLoader::ReleaseAll() {
  if (_characters) _characters->ReleaseAssetsAll();
  _previews.Release(lobby::Placement::Rect);
  _assets.ReleaseAll(*this);
  if (_collections) _collections->TryReleaseLobby();
  _windows.Release();
}

}  // namespace game::assets
