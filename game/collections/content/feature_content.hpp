#pragma once
#include "game/assets/api/content.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/collections/api/collections.hpp"
#include "game/collections/model/unlock_service.hpp"
#include "game/core/api/initialization.hpp"
#include "game/level/api/messages.hpp"

namespace game::collections {

/// Downloads the pictures of all items. The lobby loads them into memory and releases them.
class CollectiblesContentLoader final : public Implements<IFeatureContentLoader, assets::IContentStatusLoader> {
 public:
  CollectiblesContentLoader(assets::IContentDownloader& downloader, assets::IDownloadErrorHandler& errors)
      : _downloader(downloader), _errors(errors) {}

  /// What is on the device can be shown.
  bool IsLoadContent(assets::ContentLoadType) const override;
  Task<> LoadContentAsync(assets::ContentLoadType type, bool handleErrors, Token token = {}) override;
  const assets::AssetLoadStatus& GetLoadStatus() const override;
  void ReleaseAssets() override {}
  Task<> UpdateLoadStatuses() override;

 private:
  assets::IContentDownloader& _downloader;
  assets::IDownloadErrorHandler& _errors;

 public:
  Scope scope;
};

/// Knows the content of collections; events load their own.
class FeatureContentLoaderProvider final : public Implements<IFeatureContentLoaderProvider> {
 public:
  explicit FeatureContentLoaderProvider(CollectiblesContentLoader& collectibles) : _collectibles(collectibles) {}
  IFeatureContentLoader* GetContentLoader(tutorials::FeatureType feature) const override {
    return feature == tutorials::FeatureType::Collection ? &_collectibles : nullptr;
  }

 private:
  CollectiblesContentLoader& _collectibles;
};

/// Downloads what belongs to collections when they are open, or open with the level that is played, so that it is there
/// when the player comes home. A download that failed is tried again when a level begins or ends.
class FeatureAutoDownloader final
    : public MessageReceiver<level::MessageEpisodeStarted, level::MessageEpisodeCompleted> {
 public:
  FeatureAutoDownloader(const IFeatureContentLoaderProvider& loaders, MessageBroker& broker,
                        const tutorials::IFeatureUnlockProvider& features)
      : MessageReceiver(broker), _loaders(loaders), _features(features) {}

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override { Download(message.EpisodeSettings); }
  void OnReceive(const level::MessageEpisodeCompleted& message) override { Download(message.EpisodeSettings); }
  void Download(const level::EpisodeSettings& level);

  const IFeatureContentLoaderProvider& _loaders;
  const tutorials::IFeatureUnlockProvider& _features;

 public:
  Scope scope;
};

}  // namespace game::collections
