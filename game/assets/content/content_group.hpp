#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/content.hpp"

namespace game::assets {

/// The contents of one feature among all that the downloader knows.
class ContentGroup {
 public:
  /// Those whose id passes `isMeant` belong to it.
  ContentGroup(IContentDownloader& downloader, IDownloadErrorHandler& errors,
               std::function<bool(const std::string&)> isMeant);

  /// With `handleErrors` the player is told of a failure.
  Task<> Load(std::vector<ContentEntity> entities, bool handleErrors) const;

  Signal<ContentChangeStatus> onStatusChanged;
  Signal<ContentLoadingProcess> loadingProcess;

 private:
  IContentDownloader& _downloader;
  IDownloadErrorHandler& _errors;
  Subscription _changes, _progress;
};

}  // namespace game::assets
