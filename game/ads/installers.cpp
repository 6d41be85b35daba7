#include "game/ads/installers.hpp"

#include "game/ads/rewarded/rewarded_ad_service.hpp"

namespace game::ads {

void Features::Install(Container& container) {
  container.Install<AdsInstaller>();
  container.Bind<RewardedAdService>().Interfaces();
  container.Install<NoAdsServiceInstaller>();
}

}  // namespace game::ads
