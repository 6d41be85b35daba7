#include "game/assets/preloaders/common_assets_loader.hpp"

#include "game/assets/api/requests.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/window_loaders.hpp"

namespace game::assets {

Task<> CommonAssetsLoader::LoadAssets() {
  std::vector<LoadRequest> requests{
      At("LoadingOverlay"),
      With({Label::kCommon}),
      With({Label::kAssets, Label::kCommon}, AssetType::DataAsset),
      With({Label::kCommon, Label::kIcons}, AssetType::Sprite),
      With({Label::kSounds, Label::kCommon}, AssetType::AudioClip),
      With({Label::kUI, Label::kCommon}, AssetType::Sprite),
      With({Label::kUI, Label::kCommon}),
      With({"MessageBubbleAssets"}),
      With({"MessageBubbleAssets"}, AssetType::Sprite),
      With({"CoinsNoCircle"}),
      With({"UIWindows"}),
      With({"UIWindows"}, AssetType::DataAsset),
      With({"EventTickets"}, AssetType::Sprite),
      With({"NotificationPanels"}),
      With({"NotificationPanels"}, AssetType::Sprite),
  };
  for (auto& window : _windows.GetCommonWindowsAddresses()) requests.push_back(At(window));
  co_await WhenAll(_assets.PreloadAssetsAsync(*this, std::move(requests)),
                   _previews.PreloadSprites(lobby::Placement::Circular));
}

}  // namespace game::assets
