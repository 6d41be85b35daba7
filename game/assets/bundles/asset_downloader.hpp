#pragma once
#include <set>

#include "engine/container/implements.hpp"
#include "game/assets/api/asset_downloader.hpp"
#include "game/assets/bundles/bundles.hpp"

namespace engine {
class Assets;
}

namespace game::assets {

class AssetDownloader final : public Implements<IAssetDownloader> {
 public:
  AssetDownloader(const Catalogue& catalogue, IBundles& bundles, Assets& assets);

  const Signal<std::exception_ptr>& ExceptionEvent() const override { return _onException; }
  std::vector<ResourceLocation> LoadResourceLocations(const std::vector<std::string>& keys, assets::MergeMode mergeMode,
                                                      AssetKind type) override;
  StatusTask IsAssetsLoaded(std::vector<ResourceLocation> locations, Token token) override;
  StatusTask LoadAndCacheBundles(std::vector<ResourceLocation> locations, Progress progress, OnError onError,
                                 Token token) override;

 private:
  std::shared_ptr<AssetLoadStatus> Check(const std::vector<ResourceLocation>& locations) const;
  Task<> Download(std::set<std::string> bundles);

  const Catalogue& _catalogue;
  IBundles& _bundles;
  Signal<std::exception_ptr> _onException;
  Subscription _onAssetFailed;

 public:
  Scope scope;
};

}  // namespace game::assets
