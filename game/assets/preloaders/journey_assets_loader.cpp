#include "game/assets/preloaders/journey_assets_loader.hpp"

#include "game/assets/api/requests.hpp"

namespace game::assets {

std::vector<LoadRequest> JourneyAssetsLoader::GetRequests() const {
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kJourney}, AssetType::AudioClip),
      With({Label::kSounds, Label::kCommon}, AssetType::AudioClip),
      With({Label::kSounds, Label::kGame}, AssetType::AudioClip),
      At("UIBoosterView"),
      At("UIBoostersGroupView"),
      At("UIBoostersPanelView"),
      At("UIBoostersHidingGroupView"),
  };
  if (_wrongMarker) requests.push_back(At(_wrongMarker->GetAddress()));
  return requests;
}

Task<> JourneyAssetsLoader::PreloadAssets(Token token) {
  std::vector<Task<>> loads{_windows.Preload(), _assets.PreloadAssetsAsync(*this, GetRequests(), token)};
  if (_characters) {
    loads.push_back(_characters->PreloadCharactersContentAsync());
    loads.push_back(_characters->PreloadCurrentWearedCharacterContentAsync());
  }
  co_await WhenAll(std::move(loads));
}

void JourneyAssetsLoader::ReleaseAll() {
  if (_characters) _characters->ReleaseAssetsAll();
  _assets.ReleaseAll(*this);
  _windows.Release();
}

}  // namespace game::assets
