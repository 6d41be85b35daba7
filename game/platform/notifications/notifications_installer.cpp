/*
 * Binds the remote release dates, the notification planner, the permission note and the season
 * hooks, and adds two aids for developers: a sample of the season window and a page that lists the
 * current plan.
 */
#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/platform/installers.hpp"
#include "game/platform/notifications/push_notifications.hpp"
#include "game/platform/notifications/season_releases.hpp"

namespace game::platform {

void NotificationsInstaller::Install(Container& container) {
  data::BindRemoteModel<SeasonsReleaseRemoteModel>(container);
  // Self is needed besides the interfaces, because the page below asks the container for the
  // concrete class.
  container.Bind<PushNotifications>().Self().Interfaces();
  container.Bind<PushNotificationPermissionRequester>().Interfaces();
  container.Bind<SeasonReleaseHooks>().Self().Interfaces();

  devtools::BindWindowSample<UIWindowSeasonReleaseNotification>(
      container, [] { return UIWindowSeasonReleaseNotification::Payload{"polar_station", "season_polar_station"}; });
  devtools::BindPage(container, "Notifications", [&container] {
    std::vector<devtools::Row> rows;
    // The plan is gone once the rows are built, so each row keeps its own copy of the time.
    for (auto& notification : container.Get<PushNotifications>().GetPlan())
      rows.push_back({.name = notification.title + " " + notification.body,
                      .get = [time = notification.time] { return time.ToString("dd.MM.yyyy HH:mm"); }});
    return rows;
  });
}

}  // namespace game::platform
