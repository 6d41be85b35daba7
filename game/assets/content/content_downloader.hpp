#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/asset_downloader.hpp"

namespace game::assets {

class ContentDownloader final : public Implements<IContentDownloader> {
 public:
  explicit ContentDownloader(IAssetDownloader& assets) : _assets(assets) {}

  const AssetLoadStatus& GetLoadStatus(std::string_view contentId) override { return *Get(contentId).status; }
  Task<> UpdateLoadStatuses(std::vector<ContentEntity> entities, Token token) override;
  Task<> LoadContentAssets(std::vector<ContentEntity> entities, OnError onError, Token token) override;
  const Signal<ContentChangeStatus>& OnContentStatusChanged() const override { return _onStatusChanged; }
  const Signal<ContentLoadingProcess>& LoadingProcess() const override { return _loadingProcess; }

 private:
  struct Entry {
    std::string id;
    std::shared_ptr<AssetLoadStatus> status;
    Task<> download;  ///< goes on when whoever asked for it has gone
  };

  std::vector<ResourceLocation> Find(const ContentEntity& entity);
  /// Throws for content that nobody has looked at yet.
  Entry& Get(std::string_view contentId);
  Task<> UpdateLoadStatus(ContentEntity entity, Token token);
  Task<> Load(ContentEntity entity, OnError onError, Token token);
  /// Tells the status of every content now, and each change.
  void WatchAll();

  IAssetDownloader& _assets;
  std::vector<Entry> _entries;
  Signal<ContentChangeStatus> _onStatusChanged;
  Signal<ContentLoadingProcess> _loadingProcess;
  Bag _watches;

 public:
  Scope scope;
};

}  // namespace game::assets
