#pragma once
#include "engine/assets/asset_class.hpp"
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "game/assets/api/content.hpp"

namespace game::assets {

/// Whoever keeps assets loaded. What nobody holds any more goes soon after; what is still shown stays.
struct IAssetsHolder {
  virtual ~IAssetsHolder() = default;
};

/// Which part of some content to load: `Remote` is the download, `Local` puts it into memory, `General` does both.
enum class ContentLoadType { Remote, Local, General };

/// Downloadable content as its holder sees it.
struct ContentModel {
  std::string ID;
  std::vector<ContentKeys> Keys;
  const AssetLoadStatus* Remote = nullptr;
  AssetLoadStatus Local;
  /// Both together.
  AssetLoadStatus General;
};

/// Loads assets for those who hold them, and hands them out by name.
struct IAssetsProvider {
  virtual ~IAssetsProvider() = default;

  /// Ends when all are there; doing it again costs nothing.
  virtual Task<> PreloadAssetsAsync(IAssetsHolder& holder, std::vector<LoadRequest> requests, Token token = {}) = 0;
  /// Blocks until it is there.
  virtual void LoadAsset(IAssetsHolder& holder, const LoadRequest& request) = 0;

  /// T is `Sprite`, `Object` for a template, or a class or interface that one of its components has. Loads nothing:
  /// null, and a line in the log, when it isn't there.
  template <class T>
  T* GetAsset(std::string_view name) {
    return static_cast<T*>(GetAsset(AssetClassOf<T>(), name));
  }
  template <class T>
  bool HasAsset(std::string_view name) const {
    return HasAsset(AssetClassOf<T>(), name);
  }

  virtual void Release(IAssetsHolder& holder, const LoadRequest& request) = 0;
  virtual void ReleaseAll(IAssetsHolder& holder) = 0;
  // Only where every asset that was handed out was given back by a call of these; false if none was released.
  virtual bool TryRelease(IAssetsHolder& holder, const LoadRequest& request) = 0;
  virtual bool TryReleaseAll(IAssetsHolder& holder) = 0;

  virtual Task<std::shared_ptr<ContentModel>> CreateContentModel(std::string contentId,
                                                                 std::vector<ContentKeys> keys) = 0;
  virtual Task<> LoadContentAsync(IAssetsHolder& holder, std::shared_ptr<ContentModel> model, ContentLoadType type,
                                  OnError onError = {}, Token token = {}) = 0;

 protected:
  virtual void* GetAsset(AssetClass type, std::string_view name) = 0;
  virtual bool HasAsset(AssetClass type, std::string_view name) const = 0;
};

}  // namespace game::assets
