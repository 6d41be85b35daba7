#pragma once
#include "engine/assets/catalogue.hpp"
#include "game/assets/api/content.hpp"

namespace game::assets {

/// An asset of the catalogue, wherever it is.
using ResourceLocation = const AssetEntry*;

/// Knows which assets there are, and downloads what they need. A failure is part of the result, never thrown.
struct IAssetDownloader {
  using Progress = std::function<void(float)>;
  using StatusTask = Task<std::shared_ptr<AssetLoadStatus>>;

  virtual ~IAssetDownloader() = default;
  /// Every failure, also of assets that are there but can't be loaded.
  virtual const Signal<std::exception_ptr>& ExceptionEvent() const = 0;

  /// The assets with these addresses or labels.
  virtual std::vector<ResourceLocation> LoadResourceLocations(const std::vector<std::string>& keys,
                                                              assets::MergeMode mergeMode,
                                                              AssetKind type = AssetKind::Any) = 0;
  /// What is missing of them. Where there are none, nothing can be there.
  virtual StatusTask IsAssetsLoaded(std::vector<ResourceLocation> locations, Token token = {}) = 0;
  /// Ends when the download does. `progress` hears each frame how much is there, from 0 to 1.
  virtual StatusTask LoadAndCacheBundles(std::vector<ResourceLocation> locations, Progress progress = {},
                                         OnError onError = {}, Token token = {}) = 0;
};

}  // namespace game::assets
