#include "game/ads/no_ads/no_ads_service_installer.hpp"

#include "game/ads/no_ads/ads_access_model_provider.hpp"
#include "game/ads/no_ads/no_ads_rewards.hpp"

namespace game::ads {

void NoAdsServiceInstaller::Install(Container& container) {
  container.Bind<AdsAccessModelProvider>().Interfaces();
  container.Bind<NoAdsReward>().Interfaces();
  container.Bind<TemporaryNoAdsReward>().Interfaces();
}

}  // namespace game::ads
