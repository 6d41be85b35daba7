#pragma once
#include "game/assets/api/asset_downloader.hpp"
#include "game/assets/bundles/failed_download.hpp"

namespace game::assets {

/// Tells everybody why downloads fail, whoever asked for them.
class DownloadExceptionHandler final {
 public:
  explicit DownloadExceptionHandler(IAssetDownloader& downloader)
      : _onException(downloader.ExceptionEvent().Subscribe([this](const std::exception_ptr& exception) {
          if (const auto error = TryGetDownloadError(exception)) ManualExceptionInvoke(*error);
        })) {}

  const Signal<DownloadError>& OnError() const { return _failed; }
  /// For a failure that no download had.
  void ManualExceptionInvoke(DownloadError error) { _failed.Emit(error); }

 private:
  Signal<DownloadError> _failed;
  Subscription _onException;
};

}  // namespace game::assets
