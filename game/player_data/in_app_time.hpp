#pragma once
#include "engine/async/errors.hpp"
#include "engine/container/implements.hpp"
#include "game/player_data/api/cloud.hpp"
#include "services/publisher/publisher.hpp"

namespace game::player_data {

/// The publisher counts it anyway.
class InAppTimeFromAnalytics final : public Implements<IInAppTime> {
 public:
  explicit InAppTimeFromAnalytics(IPublisher& publisher) : _publisher(publisher) {}
  /// As far as it says: saving doesn't depend on it.
  int GetSeconds() const override {
    CallGuarded([this] { _seconds = int(_publisher.GetIdentity().totalSeconds); });
    return _seconds;
  }

 private:
  IPublisher& _publisher;
  mutable int _seconds = 0;
};

}  // namespace game::player_data
