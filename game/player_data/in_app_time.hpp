#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/cloud.hpp"
#include "services/analytics/analytics.hpp"

namespace game::player_data {

/// Analytics count it anyway.
class InAppTimeViaPardelAnalytics final : public Implements<IInAppTime> {
 public:
  explicit InAppTimeViaPardelAnalytics(IAnalytics& analytics) : _analytics(analytics) {}
  int GetSeconds() const override { return int(_analytics.GetIdentity().totalSeconds); }

 private:
  IAnalytics& _analytics;
};

}  // namespace game::player_data
