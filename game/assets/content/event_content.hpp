#pragma once
#include "game/assets/api/content_loaders.hpp"
#include "game/assets/content/content_group.hpp"
#include "game/data/api/seasons.hpp"

namespace game::assets {

/// What all events share comes with the game; the levels of each are a download.
class EventContentLoader final : public Implements<IEventContentLoader> {
 public:
  EventContentLoader(IContentDownloader& downloader, IDownloadErrorHandler& errors,
                     const data::ISeasonConfigsProvider& seasons)
      : _downloader(downloader), _errors(errors), _seasons(seasons) {}

  Task<> LoadEventContent(std::string eventName, bool handleErrors) override;
  const AssetLoadStatus& GetEventLoadStatus(std::string_view eventName) override {
    return _downloader.GetLoadStatus(eventName);
  }
  Task<> UpdateLoadStatuses() override { return _downloader.UpdateLoadStatuses(GetContents()); }

 private:
  /// One for all runs of an event.
  std::vector<ContentEntity> GetContents() const;

  IContentDownloader& _downloader;
  IDownloadErrorHandler& _errors;
  const data::ISeasonConfigsProvider& _seasons;

 public:
  Scope scope;
};

}  // namespace game::assets
