#include "game/assets/bundles/asset_downloader.hpp"

#include "engine/assets/assets.hpp"
#include "engine/async/waits.hpp"
#include "game/assets/bundles/failed_download.hpp"

namespace game::assets {
namespace {

std::set<std::string> GetBundles(const std::vector<ResourceLocation>& locations) {
  std::set<std::string> bundles;
  for (auto* location : locations)
    if (!location->bundle.empty()) bundles.insert(location->bundle);
  return bundles;
}

}  // namespace

AssetDownloader::AssetDownloader(const Catalogue& catalogue, IBundles& bundles, Assets& assets)
    : _catalogue(catalogue), _bundles(bundles), _onAssetFailed(assets.failed.Subscribe([this](const AssetError& error) {
        _onException.Emit(std::make_exception_ptr(error));
      })) {}

std::vector<ResourceLocation> AssetDownloader::LoadResourceLocations(const std::vector<std::string>& keys,
                                                                     assets::MergeMode mergeMode, AssetKind type) {
  return _catalogue.Find(keys, type, Merge(mergeMode));
}

std::shared_ptr<AssetLoadStatus> AssetDownloader::Check(const std::vector<ResourceLocation>& locations) const {
  if (locations.empty()) return std::make_shared<AssetLoadStatus>(-1, "No resource locations found");
  std::int64_t missing = 0;
  for (auto& bundle : GetBundles(locations)) missing += _bundles.GetSize(bundle) - _bundles.GetReceivedSize(bundle);
  return std::make_shared<AssetLoadStatus>(missing);
}

IAssetDownloader::StatusTask AssetDownloader::IsAssetsLoaded(std::vector<ResourceLocation> locations, Token token) {
  co_return token.IsFired() ? std::make_shared<AssetLoadStatus>(-1, "Canceled") : Check(locations);
}

IAssetDownloader::StatusTask AssetDownloader::LoadAndCacheBundles(std::vector<ResourceLocation> locations,
                                                                  Progress progress, OnError onError, Token token) {
  auto status = Check(locations);
  if (status->LoadStatus.Get() == AssetLoadStatus::Status::Loaded) co_return status;
  std::string problem;
  try {
    if (locations.empty()) throw std::runtime_error(status->ErrorMessage);
    const auto bundles = GetBundles(locations);
    std::int64_t size = 0;
    for (auto& bundle : bundles) size += _bundles.GetSize(bundle);

    Task<> download = Download(bundles);
    for (float share = 0; !download.IsDone() && !token.IsFired(); co_await NextFrame()) {
      std::int64_t received = 0;
      for (auto& bundle : bundles) received += _bundles.GetReceivedSize(bundle);
      share = std::clamp(float(double(received) / double(size)), share, 1.0f);
      if (progress) progress(share);
    }
    if (download.IsDone()) download.GetResult();
  } catch (const std::exception& error) {
    problem = error.what();
    const auto exception = std::current_exception();
    if (onError) onError(TryGetDownloadError(exception).value_or(DownloadError::UnknownError));
    _onException.Emit(exception);
  }
  status = Check(locations);
  status->ErrorMessage = problem;
  co_return status;
}

Task<> AssetDownloader::Download(std::set<std::string> bundles) {
  for (auto& bundle : bundles) co_await _bundles.Download(bundle);
}

}  // namespace game::assets
