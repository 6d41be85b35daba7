#include "game/assets/content/content_downloader.hpp"

namespace game::assets {

using Status = AssetLoadStatus::Status;

std::vector<ResourceLocation> ContentDownloader::Find(const ContentEntity& entity) {
  std::vector<ResourceLocation> all;
  for (auto& keys : entity.ContentKeys)
    for (auto* location : _assets.LoadResourceLocations(keys.Keys, keys.MergeMode)) all.push_back(location);
  return all;
}

// ---- what is there

ContentDownloader::Entry& ContentDownloader::Get(std::string_view contentId) {
  auto found = std::ranges::find(_entries, contentId, &Entry::id);
  if (found == _entries.end()) throw std::out_of_range(fmt::format("nobody has looked for the content {}", contentId));
  return *found;
}

Task<> ContentDownloader::UpdateLoadStatuses(std::vector<ContentEntity> entities, Token token) {
  std::vector<Task<>> updates;
  for (auto& entity : entities)
    if (entity.InGame) updates.push_back(UpdateLoadStatus(std::move(entity), token));
  co_await WhenAll(std::move(updates));
}

Task<> ContentDownloader::UpdateLoadStatus(ContentEntity entity, Token token) {
  auto newest = co_await _assets.IsAssetsLoaded(Find(entity), token);
  auto known = std::ranges::find(_entries, entity.ContentID, &Entry::id);
  if (known == _entries.end()) {
    _entries.push_back({entity.ContentID, newest});
    WatchAll();
  } else if (known->status->LoadStatus.Get() != Status::Loading) {  // a download brings its own result
    auto status = known->status;
    status->Update(*newest);
  }
}

void ContentDownloader::WatchAll() {
  _watches.Clear();
  for (auto& [id, status, download] : std::vector(_entries))
    _watches.Add(status->LoadStatus.Bind([this, id](Status changed) { _onStatusChanged.Emit({id, changed}); }));
}

// ---- downloading

Task<> ContentDownloader::LoadContentAssets(std::vector<ContentEntity> entities, OnError onError, Token token) {
  // What begins after a failure says nothing of its own.
  auto report = std::make_shared<OnError>();
  if (onError)
    *report = [onError, report = std::weak_ptr(report)](DownloadError error) {
      onError(error);
      if (auto shared = report.lock()) *shared = nullptr;
    };
  std::vector<Task<>> loads;
  for (auto& entity : entities) {
    if (Get(entity.ContentID).status->LoadStatus.Get() != Status::NotLoaded) continue;
    Task<> load = Load(entity, *report, token);
    Get(entity.ContentID).download = load;
    loads.push_back(load);
  }
  co_await WhenAll(std::move(loads));
}

Task<> ContentDownloader::Load(ContentEntity entity, OnError onError, Token token) {
  AssetLoadStatus& status = *Get(entity.ContentID).status;
  struct Guard {
    ~Guard() {
      if (status.LoadStatus.Get() == Status::Loading) status.SetStatus(Status::NotLoaded);
    }
    AssetLoadStatus& status;
  } guard{status};
  status.SetStatus(Status::Loading);
  auto tell = [this, &status, id = entity.ContentID](float progress) {
    status.Progress.Set(progress);
    _loadingProcess.Emit({id, progress});
  };
  status.Update(*co_await _assets.LoadAndCacheBundles(Find(entity), tell, std::move(onError), token));
}

}  // namespace game::assets
