#include "services/attribution/local_attribution.hpp"

#include "engine/async/waits.hpp"

namespace services {

void LocalAttribution::Track(const AttributionEvent& event) {
  _world.Record("attribution", event.token,
                {{"callback", event.callbackParameters}, {"partner", event.partnerParameters}});
}

void LocalAttribution::TrackAdRevenue(const AdRevenue& revenue) {
  _world.Record("attribution", "ad revenue",
                {{"source", revenue.source},
                 {"revenue", revenue.revenue},
                 {"currency", revenue.currency},
                 {"network", revenue.network},
                 {"unit", revenue.unit},
                 {"placement", revenue.placement}});
}

engine::Task<std::string> LocalAttribution::GetAdvertisingId() {
  co_await engine::DelayReal(0);
  co_return _consent.AllowsIds() ? _world.GetSettings().device.advertisingId : "";
}

}  // namespace services
