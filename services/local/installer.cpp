#include "services/local/installer.hpp"

#include "services/achievements/local_achievements.hpp"
#include "services/ads/local_ads.hpp"
#include "services/ads/local_consent.hpp"
#include "services/analytics/local_analytics.hpp"
#include "services/asset_delivery/local_asset_delivery.hpp"
#include "services/attribution/local_attribution.hpp"
#include "services/configuration/local_configuration.hpp"
#include "services/content_server/local_content_server.hpp"
#include "services/content_server/web_content_server.hpp"
#include "services/crash_reports/local_crash_reports.hpp"
#include "services/device/local_device.hpp"
#include "services/identity/local_identity.hpp"
#include "services/local/device_ad_screen.hpp"
#include "services/local/device_prompt.hpp"
#include "services/notifications/local_notifications.hpp"
#include "services/publisher/local_publisher.hpp"
#include "services/push/local_push_messages.hpp"
#include "services/review/local_review.hpp"
#include "services/saved_games/local_saved_games.hpp"
#include "services/store/local_store.hpp"
#include "services/support/local_support.hpp"
#include "services/time/local_time_server.hpp"
#include "services/time/web_time_server.hpp"
#include "services/uploads/local_uploads.hpp"
#include "services/uploads/web_uploads.hpp"

namespace services {

// The installer holds the world and the game by reference, so both must still be alive when this
// runs.
void LocalServicesInstaller::Install(engine::Container& container) {
  container.BindInstance(std::make_unique<LocalDevice>(_world, _game.name, _game.version)).Interfaces();
  container.BindInstance(std::make_unique<LocalContentServer>(_world, _game.contentFolder)).Interfaces();
  container.Decorate<IContentServer, WebContentServer>();
  container.BindInstance(std::make_unique<LocalAssetDelivery>(_world, _game.contentFolder)).Interfaces();
  container.BindInstance(std::make_unique<LocalStore>(_world, _game.getPrice)).Interfaces();
  // Eager, because `LocalWorld::Ask` looks at a plain pointer and not into the container, so
  // asking a question would not build a prompt. While that pointer is null, questions get their
  // first answer unasked.
  container.Bind<DevicePrompt>().Interfaces().Eager();
  container.Bind<DeviceAdScreen>().Interfaces().Eager();
  container.Bind<LocalAchievements>().Interfaces();
  container.Bind<LocalAds>().Interfaces();
  container.Bind<LocalAnalytics>().Interfaces();
  container.Bind<LocalAttribution>().Interfaces();
  container.Bind<LocalConfiguration>().Interfaces();
  container.Bind<LocalConsent>().Interfaces();
  container.Bind<LocalCrashReports>().Interfaces();
  container.Bind<LocalIdentity>().Interfaces();
  container.Bind<LocalNotifications>().Interfaces();
  // Being early matters for money too: the constructor subscribes to `LocalWorld::earned`, and an
  // earning emitted before that would not be noted.
  container.Bind<LocalPublisher>().Interfaces().Eager();  // it counts the time from the start on
  container.Bind<LocalPushMessages>().Interfaces();
  container.Bind<LocalReview>().Interfaces();
  container.Bind<LocalSavedGames>().Interfaces();
  container.Bind<LocalSupport>().Interfaces();
  container.Bind<LocalTimeServer>().Interfaces();
  container.Decorate<ITimeServer, WebTimeServer>();
  container.Bind<LocalUploads>().Interfaces();
  container.Decorate<IUploads, WebUploads>();
}

}  // namespace services
