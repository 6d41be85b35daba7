#pragma once
#include "engine/async/timers.hpp"
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/journey/api/guide.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// Which ads the map may show: a banner always, others not before the guide is over. Ends with the scene.
class JourneyAds final {
 public:
  JourneyAds(IJourneyGuide& guide, player_data::IUserDataProvider<ads::AdsUserModel>& ads,
             Optional<ads::IBannerService> banner, Optional<ads::IIntersInGameLoopAllowService> interstitials)
      : _guide(guide), _ads(ads), _banner(banner), _interstitials(interstitials) {}
  ~JourneyAds();

  /// Once the guide knows whether it is needed.
  void Begin();

 private:
  IJourneyGuide& _guide;
  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  Optional<ads::IBannerService> _banner;
  Optional<ads::IIntersInGameLoopAllowService> _interstitials;
  Subscription _onStep, _timer;
};

}  // namespace game::journey
