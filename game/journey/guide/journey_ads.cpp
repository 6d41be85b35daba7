#include "game/journey/guide/journey_ads.hpp"

namespace game::journey {

/// After the guide.
constexpr double kRestSeconds = 5;

void JourneyAds::Begin() {
  _interstitials.SetAllowed(!_guide.IsRunning());
  _onStep = _guide.GetStep().Changed().Subscribe([this](GuideStep step) {
    if (step == GuideStep::Finished) _timer = After(kRestSeconds, [this] { _interstitials.SetAllowed(true); });
  });
}

}  // namespace game::journey
