#include "game/assets/content/content_group.hpp"

namespace game::assets {
namespace {

template <class Event>
Subscription PassOn(const Signal<Event>& from, Signal<Event>& to, std::function<bool(const std::string&)> isMeant) {
  return from.Subscribe([&to, isMeant](const Event& event) {
    if (isMeant(event.ContentID)) to.Emit(event);
  });
}

}  // namespace

ContentGroup::ContentGroup(IContentDownloader& downloader, IDownloadErrorHandler& errors,
                           std::function<bool(const std::string&)> isMeant)
    : _downloader(downloader),
      _errors(errors),
      _changes(PassOn(downloader.OnContentStatusChanged(), onStatusChanged, isMeant)),
      _progress(PassOn(downloader.LoadingProcess(), loadingProcess, isMeant)) {}

Task<> ContentGroup::Load(std::vector<ContentEntity> entities, bool handleErrors) const {
  OnError onError;
  if (handleErrors) onError = [&errors = _errors](DownloadError error) { errors.HandleError(error); };
  return _downloader.LoadContentAssets(std::move(entities), std::move(onError));
}

}  // namespace game::assets
