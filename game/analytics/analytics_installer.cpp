#include "game/analytics/analytics_installer.hpp"

#include "game/analytics/properties/player_status.hpp"
#include "game/analytics/properties/user_properties.hpp"
#include "game/analytics/revenue/ad_revenue_reports.hpp"
#include "game/analytics/tracker/events_tracker.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::analytics {

void AnalyticsInstaller::Install(Container& container) {
  data::BindSheet<AttributionTokensData>(container);
  data::BindSheet<PardelAnalyticsIAPKeyData>(container);
  data::BindSheet<AttributionRevenueTokenData>(container);
  data::BindRemoteModel<AttributionEventTrackerFlag>(container);
  data::BindRemoteModel<AdImpressionConfigurationRemoteModel>(container);
  container.Bind<MissionHistory>().Interfaces().Self();
  container.Bind<Situation>().Self();
  container.Bind<AttributionEvents>().Self();
  container.Bind<EventsTracker>().Interfaces();
  container.Bind<AdRevenueReports>().Interfaces();
  container.Bind<UserProperties>().Interfaces();
  container.Bind<PlayerStatus>().Interfaces();
}

}  // namespace game::analytics
