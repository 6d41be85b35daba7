#pragma once
#include "game/assets/api/content_loaders.hpp"
#include "game/assets/content/content_group.hpp"
#include "game/assets/seasons/season_content.hpp"

namespace game::assets {

class ClassicSeasonLoader final : public Implements<ISeasonLoader> {
 public:
  ClassicSeasonLoader(IContentDownloader& downloader, IClassicSeasonContentProvider& content,
                      IDownloadErrorHandler& errors)
      : _downloader(downloader),
        _content(content),
        _group(downloader, errors, [&content](auto& id) { return content.HasContent(id); }) {}

  Task<> LoadSeason(std::string seasonId, bool handleErrors) override;
  Task<> LoadSeasons(std::vector<std::string> seasonIds, bool handleErrors) override;
  const AssetLoadStatus& GetSeasonLoadStatus(std::string_view seasonId) override;
  const Signal<ContentChangeStatus>& OnSeasonLoadStatusChange() const override { return _group.onStatusChanged; }
  const Signal<ContentLoadingProcess>& LoadingProcess() const override { return _group.loadingProcess; }
  Task<> UpdateLoadStatuses() override;

 private:
  IContentDownloader& _downloader;
  IClassicSeasonContentProvider& _content;
  ContentGroup _group;
  /// Of seasons that are not in the game.
  const AssetLoadStatus _notThere;
};

}  // namespace game::assets
