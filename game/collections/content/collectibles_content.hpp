#pragma once
#include "engine/container/message_broker.hpp"
#include "game/assets/api/content.hpp"
#include "game/core/api/initialization.hpp"
#include "game/level/api/messages.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::collections {

/// Downloads the pictures of all items. The lobby loads them into memory and releases them.
class CollectiblesContentLoader final : public Implements<assets::IContentStatusLoader> {
 public:
  CollectiblesContentLoader(assets::IContentDownloader& downloader, assets::IDownloadErrorHandler& errors)
      : _downloader(downloader), _errors(errors) {}

  const assets::AssetLoadStatus& GetLoadStatus() const;
  bool IsLoaded() const;
  Task<> Load(bool handleErrors, Token token = {});
  Task<> UpdateLoadStatuses() override;

 private:
  assets::IContentDownloader& _downloader;
  assets::IDownloadErrorHandler& _errors;

 public:
  Scope scope;
};

/// Asks for them when collections are open, or open with the level that is played, so that they are there when the
/// player comes home. A download that failed is tried again when a level begins or ends.
class CollectiblesAutoDownloader final
    : public MessageReceiver<level::MessageEpisodeStarted, level::MessageEpisodeCompleted> {
 public:
  CollectiblesAutoDownloader(CollectiblesContentLoader& content, MessageBroker& broker,
                             const tutorials::IFeatureUnlockProvider& features)
      : MessageReceiver(broker), _content(content), _features(features) {}

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override { Download(message.EpisodeSettings); }
  void OnReceive(const level::MessageEpisodeCompleted& message) override { Download(message.EpisodeSettings); }
  void Download(const level::EpisodeSettings& level);

  CollectiblesContentLoader& _content;
  const tutorials::IFeatureUnlockProvider& _features;

 public:
  Scope scope;
};

}  // namespace game::collections
