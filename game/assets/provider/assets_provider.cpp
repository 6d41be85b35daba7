#include "game/assets/provider/assets_provider.hpp"

#include "engine/log/logger.hpp"

namespace game::assets {
namespace {

const Logger kLogger("AssetsManagementCategory");

AssetRequest ToEngine(const LoadRequest& request) {
  return {request.Keys, AssetKind(request.Type), Merge(request.MergeMode), request.Progress};
}

}  // namespace

// ---- loading

Task<> AssetsProvider::PreloadAssetsAsync(IAssetsHolder& holder, std::vector<LoadRequest> requests, Token token) {
  std::vector<AssetRequest> wanted;
  for (auto& request : requests) wanted.push_back(ToEngine(request));
  try {
    co_await _assets.Preload(&holder, std::move(wanted), token);
  } catch (const Cancelled&) {
    if (!token.IsFired()) throw;
    kLogger.Debug("PreloadAssetsAsync was canceled");
  }
}

void AssetsProvider::LoadAsset(IAssetsHolder& holder, const LoadRequest& request) {
  if (request.Keys.size() != 1 || request.MergeMode != MergeMode::UseFirst)
    kLogger.Error("Can load only single asset. Use PreloadAssetsAsync instead.");
  else
    _assets.Load(&holder, ToEngine(request));
}

// ---- releasing

void AssetsProvider::Release(IAssetsHolder& holder, const LoadRequest& request) {
  _assets.Release(&holder, ToEngine(request));
  _models.Update();
}

void AssetsProvider::ReleaseAll(IAssetsHolder& holder) {
  _assets.ReleaseAll(&holder);
  _models.Update();
}

bool AssetsProvider::TryRelease(IAssetsHolder& holder, const LoadRequest& request) {
  bool isReleased = _assets.TryRelease(&holder, ToEngine(request));
  _models.Update();
  return isReleased;
}

bool AssetsProvider::TryReleaseAll(IAssetsHolder& holder) {
  bool isReleased = _assets.TryReleaseAll(&holder);
  _models.Update();
  return isReleased;
}

// ---- content

Task<std::shared_ptr<ContentModel>> AssetsProvider::CreateContentModel(std::string contentId,
                                                                       std::vector<ContentKeys> keys) {
  return _models.Create(std::move(contentId), std::move(keys));
}

Task<> AssetsProvider::LoadContentAsync(IAssetsHolder& holder, std::shared_ptr<ContentModel> model,
                                        ContentLoadType type, OnError onError, Token token) {
  return _models.Load(&holder, std::move(model), type, std::move(onError), std::move(token));
}

}  // namespace game::assets
