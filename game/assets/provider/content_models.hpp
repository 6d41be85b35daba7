#pragma once
#include "engine/assets/assets.hpp"
#include "engine/container/container.hpp"
#include "game/assets/api/assets_provider.hpp"

namespace game::assets {

/// Makes content models, and keeps them true.
class ContentModels {
 public:
  ContentModels(Assets& assets, Lazy<IContentDownloader> downloader) : _assets(assets), _downloader(downloader) {}

  Task<std::shared_ptr<ContentModel>> Create(std::string contentId, std::vector<ContentKeys> keys);
  Task<> Load(const void* holder, std::shared_ptr<ContentModel> model, ContentLoadType type, OnError onError,
              Token token);
  /// After assets were released.
  void Update();

 private:
  Task<> LoadLocal(const void* holder, std::shared_ptr<ContentModel> model, Token token);
  void UpdateLocal(ContentModel& model) const;

  Assets& _assets;
  Lazy<IContentDownloader> _downloader;
  std::vector<std::weak_ptr<ContentModel>> _models;

 public:
  Scope scope;
};

}  // namespace game::assets
