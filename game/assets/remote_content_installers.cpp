#include "engine/files/content.hpp"
#include "game/assets/bundles/asset_downloader.hpp"
#include "game/assets/bundles/bundle_cache.hpp"
#include "game/assets/bundles/delivered_bundles.hpp"
#include "game/assets/bundles/download_exception_handler.hpp"
#include "game/assets/content/content_downloader.hpp"
#include "game/assets/content/daily_levels_content.hpp"
#include "game/assets/content/event_content.hpp"
#include "game/assets/content/journey_content.hpp"
#include "game/assets/installers.hpp"
#include "game/assets/seasons/played_seasons_loader.hpp"
#include "game/assets/seasons/remote_content_user_data.hpp"
#include "game/assets/seasons/season_loader.hpp"
#include "game/assets/seasons/unlock_season_loader.hpp"
#include "game/assets/server/failure_reporter.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/devtools/api/window_samples.hpp"

namespace game::assets {
namespace {

/// The store delivers the bundles, in builds that are made for that; debug builds ask their own server.
bool AreBundlesDelivered(Container& container) {
  if (!PadFeatureFlag::Read(GetContentFolder()).IsEnabled) return false;
  auto& build = container.Get<core::BuildSettings>();
  return !build.WithDebugFeat || build.IsDebugRunningOnProduction;
}

}  // namespace

void RemoteContentDistributionServicesInstaller::Install(Container& container) {
  container.Bind<DownloadSettings>().Self();
  container.Bind<ServerRouteProvider>().Interfaces();
  // At once, so that levels that were downloaded are there.
  if (AreBundlesDelivered(container)) {
    container.Bind<DeliveredBundles>().Interfaces().Eager();
  } else {
    container.Bind<ServerAccessChecker>().Interfaces();
    container.Bind<BundleCache>().Interfaces().Eager();
  }
  container.Bind<AssetDownloader>().Interfaces();
  container.Bind<DownloadExceptionHandler>().Self();
  container.Bind<DownloadFailureReporter>().Interfaces();

  container.Bind<RemoteContentUserDataProvider>().Interfaces();
  container.Bind<ClassicSeasonLoader>().Interfaces();
  container.Bind<ClassicSeasonContentProvider>().Interfaces();
  container.Bind<AdditionalDownloadingLoadedSeasons>().Interfaces();
  container.Bind<UnlockSeasonLoader>().Interfaces();
}

void ContentDownloaderInstaller::Install(Container& container) {
  container.Bind<ContentDownloader>().Interfaces();
  container.Bind<EventContentLoader>().Interfaces();
  devtools::BindWindowSample<UIWindowDownloadVerification>(container, [] {
    static Property<bool> autoDownload;
    return UIWindowDownloadVerification::Payload{.SeasonName = "season_asian_adventure",
                                                 .SeasonID = "asian_adventure",
                                                 .DownloadSize = 128.5f,
                                                 .OnDownloadSeason = [] {},
                                                 .AutoDownload = &autoDownload};
  });
  devtools::BindWindowSample<UIWindowSeasonPurchaseRequest>(
      container, [] { return UIWindowSeasonPurchaseRequest::Payload{"countryside", "countryside"}; });
}

void JourneyContentDownloadInstaller::Install(Container& container) {
  container.Bind<JourneyContentLoader>().Interfaces();
  container.Bind<JourneyContentAutoDownloader>().Interfaces();
}

void DailyLevelLoaderInstaller::Install(Container& container) {
  container.Bind<DailyLevelsContentLoader>().Interfaces();
  container.Bind<DailyLevelsDownloadingTriggerHandler>().Interfaces();
}

}  // namespace game::assets
