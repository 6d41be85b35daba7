#include "game/analytics/analytics_installer.hpp"

#include "game/analytics/tracker/events_tracker.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::analytics {

void AnalyticsInstaller::Install(Container& container) {
  data::BindSheet<AttributionTokensData>(container);
  data::BindSheet<PardelAnalyticsIAPKeyData>(container);
  data::BindRemoteModel<AttributionEventTrackerFlag>(container);
  container.Bind<MissionHistory>().Interfaces().Self();
  container.Bind<Situation>().Self();
  container.Bind<AttributionEvents>().Self();
  container.Bind<EventsTracker>().Interfaces();
}

}  // namespace game::analytics
