#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/cloud.hpp"
#include "services/analytics/analytics.hpp"

namespace game::player_data {

/// Analytics count it anyway.
class InAppTimeFromAnalytics final : public Implements<IInAppTime> {
 public:
  explicit InAppTimeFromAnalytics(IAnalytics& analytics) : _analytics(analytics) {}
  int GetSeconds() const override { return int(_analytics.GetIdentity().totalSeconds); }

 private:
  IAnalytics& _analytics;
};

}  // namespace game::player_data
