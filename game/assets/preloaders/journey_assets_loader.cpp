#include "game/assets/preloaders/journey_assets_loader.hpp"

#include "game/assets/api/requests.hpp"

namespace game::assets {

std::vector<LoadRequest> JourneyAssetsLoader::GetRequests() const {
  std::vector<LoadRequest> requests{
      With({Label::kSounds, Label::kJourney}, AssetType::AudioClip),
      With({Label::kSounds, Label::kCommon}, AssetType::AudioClip),
      With({Label::kSounds, Label::kGame}, AssetType::AudioClip),
      At("UIBoosterView"),
      At("UIBoostersPanelView"),
      With({Label::kAbility}),
      With({Label::kAbility}, AssetType::Sprite),
  };
  for (auto* feature : _features) feature->AddJourneyRequests(requests);
  return requests;
}

Task<> JourneyAssetsLoader::PreloadAssets(Token token) {
  co_await WhenAll(_windows.Preload(), _assets.PreloadAssetsAsync(*this, GetRequests(), token));
}

void JourneyAssetsLoader::ReleaseAll() {
  _assets.ReleaseAll(*this);
  _windows.Release();
}

}  // namespace game::assets
