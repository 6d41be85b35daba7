#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/cloud.hpp"
#include "services/publisher/publisher.hpp"

namespace game::player_data {

/// The publisher counts it anyway.
class InAppTimeFromAnalytics final : public Implements<IInAppTime> {
 public:
  explicit InAppTimeFromAnalytics(IPublisher& publisher) : _publisher(publisher) {}
  int GetSeconds() const override { return int(_publisher.GetIdentity().totalSeconds); }

 private:
  IPublisher& _publisher;
};

}  // namespace game::player_data
