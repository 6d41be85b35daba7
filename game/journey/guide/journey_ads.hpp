#pragma once
#include "engine/async/timers.hpp"
#include "game/ads/api/ads.hpp"
#include "game/journey/api/guide.hpp"

namespace game::journey {

/// Ads may interrupt the player on the map, but not before the guide is over. Ends with the scene.
class JourneyAds final {
 public:
  JourneyAds(IJourneyGuide& guide, ads::IIntersInGameLoopAllowService& interstitials)
      : _guide(guide), _interstitials(interstitials) {}
  ~JourneyAds() { _interstitials.SetAllowed(false); }

  /// Once the guide knows whether it is needed.
  void Begin();

 private:
  IJourneyGuide& _guide;
  ads::IIntersInGameLoopAllowService& _interstitials;
  Subscription _onStep, _timer;
};

}  // namespace game::journey
