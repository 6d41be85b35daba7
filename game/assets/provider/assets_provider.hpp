#pragma once
#include "engine/assets/assets.hpp"
#include "game/assets/provider/content_models.hpp"

namespace game::assets {

class AssetsProvider final : public Implements<IAssetsProvider> {
 public:
  AssetsProvider(Assets& assets, Lazy<IContentDownloader> downloader) : _assets(assets), _models(assets, downloader) {}

  Task<> PreloadAssetsAsync(IAssetsHolder& holder, std::vector<LoadRequest> requests, Token token) override;
  void LoadAsset(IAssetsHolder& holder, const LoadRequest& request) override;

  void Release(IAssetsHolder& holder, const LoadRequest& request) override;
  void ReleaseAll(IAssetsHolder& holder) override;
  bool TryRelease(IAssetsHolder& holder, const LoadRequest& request) override;
  bool TryReleaseAll(IAssetsHolder& holder) override;

  Task<std::shared_ptr<ContentModel>> CreateContentModel(std::string contentId, std::vector<ContentKeys> keys) override;
  Task<> LoadContentAsync(IAssetsHolder& holder, std::shared_ptr<ContentModel> model, ContentLoadType type,
                          OnError onError, Token token) override;

 protected:
  void* GetAsset(AssetClass type, std::string_view name) override { return _assets.Get(type, name); }
  bool HasAsset(AssetClass type, std::string_view name) const override { return _assets.Has(type, name); }

 private:
  Assets& _assets;
  ContentModels _models;

 public:
  Scope scope;
};

}  // namespace game::assets
