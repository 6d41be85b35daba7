#include "game/assets/remote_content_installers.hpp"

#include "engine/draw/texture.hpp"
#include "game/assets/bundles/addressables_wrapper.hpp"
#include "game/assets/bundles/bundle_cache.hpp"
#include "game/assets/bundles/delivered_bundles.hpp"
#include "game/assets/content/content_downloader.hpp"
#include "game/assets/content/daily_levels_content.hpp"
#include "game/assets/content/journey_content.hpp"
#include "game/assets/seasons/played_seasons_loader.hpp"
#include "game/assets/seasons/remote_content_user_data.hpp"
#include "game/assets/seasons/season_loader.hpp"
#include "game/assets/seasons/unlock_season_loader.hpp"
#include "game/assets/server/crash_reporter.hpp"
#include "game/core/api/build_settings.hpp"

namespace game::assets {

void RemoteContentDistributionServicesInstaller::Install(Container& container) {
  container.Bind<AddressableVariables>().Self();
  container.Bind<AddressablesSetupProvider>().Interfaces();
  container.Bind<ServerAccessChecker>().Interfaces();
  container.Bind<BundleCache>().Interfaces().Eager();  // so that levels that were downloaded are there
  container.Bind<AddressablesWrapper>().Interfaces();
  container.Bind<AddressableExceptionHandler>().Interfaces();
  container.Bind<AddressableExceptionCrashReporter>().Interfaces();

  container.Bind<RemoteContentUserDataProvider>().Interfaces();
  container.Bind<ClassicSeasonLoader>().Interfaces();
  container.Bind<ClassicSeasonContentProvider>().Interfaces();
  container.Bind<AdditionalDownloadingLoadedSeasons>().Interfaces();
  container.Bind<UnlockSeasonLoader>().Interfaces();
}

void PADDecoratorInstaller::Install(Container& container) {
  if (!PadFeatureFlag::Read(GetContentFolder()).IsEnabled) return;
  auto& build = container.Get<core::BuildSettings>();
  const bool isDebugBuild = build.WithDebugFeat && !build.IsDebugRunningOnProduction;
  if (!isDebugBuild) container.Bind<DeliveredBundles>().Interfaces().Eager();
}

void ContentDownloaderInstaller::Install(Container& container) { container.Bind<ContentDownloader>().Interfaces(); }

void JourneyContentDownloadInstaller::Install(Container& container) {
  container.Bind<JourneyContentLoader>().Interfaces();
  container.Bind<JourneyContentAutoDownloader>().Interfaces();
}

void DailyLevelLoaderInstaller::Install(Container& container) {
  container.Bind<DailyLevelsContentLoader>().Interfaces();
  container.Bind<DailyLevelsDownloadingTriggerHandler>().Interfaces();
}

}  // namespace game::assets
