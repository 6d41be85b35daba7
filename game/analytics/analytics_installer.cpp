#include "engine/records/random.hpp"
#include "game/analytics/installers.hpp"
#include "game/analytics/properties/player_status.hpp"
#include "game/analytics/properties/user_properties.hpp"
#include "game/analytics/revenue/ad_revenue_reports.hpp"
#include "game/analytics/tracker/events_tracker.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/pages.hpp"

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
  container.Bind<AdRevenueReports>().Interfaces().Self();
  container.Bind<UserProperties>().Interfaces();
  container.Bind<PlayerStatus>().Interfaces();
  devtools::BindPage(container, "Ad revenue", [&container] {
    auto& revenue = container.Get<AdRevenueReports>();
    std::vector<devtools::Row> rows{{.name = "One more ad", .press = [&revenue] {
                                       const float dollars = Random::Shared().Between(0.1f, 0.7f);
                                       revenue.Count(dollars);
                                       return fmt::format("{:.2f} dollars", dollars);
                                     }}};
    for (auto& [threshold, sum] : revenue.GetSums())
      rows.push_back({fmt::format("{:.2f} of {} dollars", sum, threshold)});
    return rows;
  });
}

}  // namespace game::analytics
